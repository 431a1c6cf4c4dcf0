import { AnimationType } from '../../../animation/petKeys.ts'
import { Constant } from '../../../core/Constant.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { EggData } from '../../../data/EggData.ts'
import { above } from '../../../sim/above.ts'
import { rooms } from './NeedFoodEvent.ts'
import { RestingEvent } from './RestingEvent.ts'

/** The pet can hardly keep its eyes open. */
export class NeedSleepEvent extends RestingEvent {
  override event = PEvent.NeedSleep

  protected override isNeeded(): boolean {
    return EggData.petInfo.sleep < Constant.SLEEP_MIN
  }

  protected override showNeed(place: Place): void {
    if (place === Place.Sleep) this.bgManager.showClickFinger('lightClick')
    if (rooms.includes(place)) this.loop(this.petManager, AnimationType.Sleepy)
  }

  protected override showRemedy(): void {
    above.board().showClickFingerOnce('sleepClick')
  }
}
