import { AnimationType } from '../../../animation/petKeys.ts'
import { Constant } from '../../../core/Constant.ts'
import { PetStatue } from '../../../core/enums.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { EggData } from '../../../data/EggData.ts'
import { above } from '../../../sim/above.ts'
import { rooms } from './NeedFoodEvent.ts'
import { RestingEvent } from './RestingEvent.ts'

/** The pet is ashamed of its fur. */
export class NeedBathEvent extends RestingEvent {
  override event = PEvent.NeedBath

  protected override isNeeded(): boolean {
    return EggData.petInfo.shower < Constant.BATH_MIN
  }

  protected override showNeed(place: Place): void {
    if (!rooms.includes(place)) return
    if (place === Place.Toilet) this.bgManager.showClickFingerOnce('gotoBathClick')
    this.bgManager.ShowPetStatue(PetStatue.NEEDBRUSH)
    this.loop(this.petManager, AnimationType.Shy)
  }

  protected override showRemedy(): void {
    above.board().showClickFingerOnce('cesuoClick')
  }
}
