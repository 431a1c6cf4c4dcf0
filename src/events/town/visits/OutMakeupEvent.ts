import { PEvent } from '../../../core/PEvent.ts'
import { OutArtEvent } from './OutArtEvent.ts'

/** The make-up artist wants to see some colour. */
export class OutMakeupEvent extends OutArtEvent {
  override event = PEvent.OutMakeup as const
}
