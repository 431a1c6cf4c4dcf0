import { AnimationType } from '../../animation/petKeys.ts'
import { PEvent } from '../../core/PEvent.ts'
import { OutSunnyEvent, type Pastime } from './OutSunnyEvent.ts'

/** The pet has an umbrella, as long as the wind lets it. */
export class OutRainEvent extends OutSunnyEvent {
  override event = PEvent.OutRain
  protected override readonly pastime: Pastime = {
    key: AnimationType.OutRain,
    clip: { layer: 'front', path: 'mainui2/ImageAnimation/OutRain.ani' },
  }
}
