import { BedtimeEvent } from '../sleep/BedtimeEvent.ts'

/** The pet is at home and nothing keeps it from its bed. These events come and go without being reported. */
export abstract class RestingEvent extends BedtimeEvent {
  override startEvent(): void {
    this.begin()
  }
}
