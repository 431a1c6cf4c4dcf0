import { PEvent } from '../../core/PEvent.ts'
import { OutSunnyEvent } from './OutSunnyEvent.ts'

/** Snow does not keep the pet from doing what it does in the sun. */
export class OutSnowEvent extends OutSunnyEvent {
  override event = PEvent.OutSnow
}
