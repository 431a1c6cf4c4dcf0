import { AnimationType } from '../../../animation/petKeys.ts'
import { Constant } from '../../../core/Constant.ts'
import { PEvent } from '../../../core/PEvent.ts'
import type { Place } from '../../../core/Place.ts'
import { EggData } from '../../../data/EggData.ts'
import { above } from '../../../sim/above.ts'
import { rooms } from './NeedFoodEvent.ts'
import { RestingEvent } from './RestingEvent.ts'

/** The pet is sad until it has been stroked enough. */
export class UnHappyEvent extends RestingEvent {
  override event = PEvent.Unhappy

  protected override isNeeded(): boolean {
    return EggData.petInfo.mood < Constant.MOOD_MIN
  }

  protected override showNeed(place: Place): void {
    if (rooms.includes(place)) this.loop(this.petManager, AnimationType.Cry)
  }

  protected override showRemedy(): void {
    above.board().showTouchFingerOnce()
  }
}
