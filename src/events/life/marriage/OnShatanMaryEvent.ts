import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { OnNongchangMaryEvent } from './OnNongchangMaryEvent.ts'

/** The proposal on the island. Only the farm's is announced. */
export class OnShatanMaryEvent extends OnNongchangMaryEvent {
  override event = PEvent.OnShatanMary
  protected override readonly place = Place.ShatanCenter

  override startEvent(): void {
    this.propose()
  }
}
