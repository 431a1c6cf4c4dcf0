import { PianoCoinLogic } from './PianoCoinLogic.ts'

/** A coin in a box of its own: several rows of them lie between two levels. The box stays when the coin is taken. */
export class PianoCoinBoxLogic extends PianoCoinLogic {
  protected override readonly event = 'PIANO_COIN_CLICK'
  protected override readonly bobTime = 1000
}
