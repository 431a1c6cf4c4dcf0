import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { above } from '../../../sim/above.ts'
import { EventBase } from '../../../sim/EventBase.ts'

/** The pet goes to its bedroom. The board goes on there, and the light puts the pet to bed. */
export class GotoSleepEvent extends EventBase {
  override event = PEvent.GotoSleep

  override startEvent(): void {
    super.startEvent()
    this.hold('bedside', () => above.board().hideSleepuiBox())
    this.bgManager.showPlace(Place.Sleep)
    above.board().hideDoorBtn()
    this.bgManager.hideBeizi()
    this.finishEvent()
  }
}
