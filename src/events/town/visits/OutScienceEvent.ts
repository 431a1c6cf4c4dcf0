import { PEvent } from '../../../core/PEvent.ts'
import { OutArtEvent } from './OutArtEvent.ts'

/** The professor wants to see an experiment. */
export class OutScienceEvent extends OutArtEvent {
  override event = PEvent.OutScience as const
}
