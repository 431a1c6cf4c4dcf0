import { PEvent } from '../../../core/PEvent.ts'
import { OutArtEvent } from './OutArtEvent.ts'

/** The chef wants to taste something. */
export class OutCookEvent extends OutArtEvent {
  override event = PEvent.OutCook as const
}
