import { DataManager } from '../../data/DataManager.ts'
import { Act } from '../../sim/Act.ts'
import type { BoradLogic } from '../BoradLogic.ts'

export const data = (): DataManager => DataManager.getInstance()

/**
 * One concern of the board's controller: it answers the buttons and panels of its kind, as long as the board is open. A panel
 * that it opens has its answers in a slot of its own, and they go with the panel.
 */
export abstract class Concern extends Act {
  constructor(protected readonly logic: BoradLogic) {
    super()
  }

  /** The board opens. */
  Init(): void {}

  /** The main screen is there; from now on its buttons answer. */
  InitMainUIListrner(): void {}
}
