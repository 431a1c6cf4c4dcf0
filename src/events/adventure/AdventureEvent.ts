import { fire } from '../../core/fire.ts'
import { PEvent } from '../../core/PEvent.ts'
import { EventBase } from '../../sim/EventBase.ts'

/** Analytics hear when something starts on the farm. The other places are only told to the game. */
const reported: readonly PEvent[] = [PEvent.OnNongchang, PEvent.OnNongchangCenter]

/** Something that happens alike at each of the adventure places. */
export abstract class AdventureEvent extends EventBase {
  override startEvent(): void {
    if (reported.includes(this.event)) super.startEvent()
    else fire('PET_EVENT_START', this.event)
  }
}
