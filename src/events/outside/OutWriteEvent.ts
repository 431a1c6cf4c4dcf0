import { AnimationType } from '../../animation/petKeys.ts'
import { PEvent } from '../../core/PEvent.ts'
import { OutSunnyEvent, type Pastime } from './OutSunnyEvent.ts'

/** The pet writes letters and sends them off with a balloon. */
export class OutWriteEvent extends OutSunnyEvent {
  override event = PEvent.OutWrite
  protected override readonly pastime: Pastime = {
    key: AnimationType.OutWrite,
    clip: { layer: 'back', path: 'mainui2/ImageAnimation/OutWrite.ani' },
  }
}
