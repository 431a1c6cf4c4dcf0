import { PEvent } from '../../../core/PEvent.ts'
import { OutArtEvent } from './OutArtEvent.ts'

/** The coach wants to see a goal. */
export class OutSportEvent extends OutArtEvent {
  override event = PEvent.OutSport as const
}
