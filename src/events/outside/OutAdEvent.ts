import { AnimationType } from '../../animation/petKeys.ts'
import { PEvent } from '../../core/PEvent.ts'
import { OutSunnyEvent, type Pastime } from './OutSunnyEvent.ts'

/** Leaflets blow about, and the pet chases one. */
export class OutAdEvent extends OutSunnyEvent {
  override event = PEvent.OutAd
  protected override readonly pastime: Pastime = {
    key: AnimationType.OutAd,
    clip: { layer: 'front', path: 'mainui2/ImageAnimation/OutAd.ani', stays: true },
  }
}
