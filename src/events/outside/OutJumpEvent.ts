import { AnimationType } from '../../animation/petKeys.ts'
import { PEvent } from '../../core/PEvent.ts'
import { OutSunnyEvent, type Pastime } from './OutSunnyEvent.ts'

/** The pet jumps after something that hops about. */
export class OutJumpEvent extends OutSunnyEvent {
  override event = PEvent.OutJump
  protected override readonly pastime: Pastime = {
    key: AnimationType.OutJump,
    clip: { layer: 'back', path: 'mainui2/ImageAnimation/OutJump.ani' },
  }
}
