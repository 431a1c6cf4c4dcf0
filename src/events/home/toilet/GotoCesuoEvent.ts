import { AnimationType } from '../../../animation/petKeys.ts'
import { fire } from '../../../core/fire.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { EggData } from '../../../data/EggData.ts'
import { above } from '../../../sim/above.ts'
import { EventBase } from '../../../sim/EventBase.ts'

/** Below this the pet cannot stand still any more. */
const URGENT = 10

/** The pet goes to the corridor with the two doors. The board goes on there; "cesuo" points at the toilet's door. */
export class GotoCesuoEvent extends EventBase {
  override event = PEvent.GotoCesuo
  declare lastEventData: 'cesuo' | null

  override startEvent(): void {
    super.startEvent()
    this.hold('gauges', () => fire('ANIMATION_EVENT_FINISH'))
    this.bgManager.showPlace(Place.Toilet)
    above.board().hideDoorBtn()
    const isUrgent = EggData.petInfo.cesuo < URGENT
    this.loop(this.petManager, isUrgent ? AnimationType.ToiletShake : AnimationType.Normal)
    if (this.lastEventData === 'cesuo') this.bgManager.showClickFingerOnce('gotocesuoClick')
    this.finishEvent()
  }
}
