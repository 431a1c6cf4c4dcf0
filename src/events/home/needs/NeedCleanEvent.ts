import { AnimationType } from '../../../animation/petKeys.ts'
import { PetStatue } from '../../../core/enums.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { above } from '../../../sim/above.ts'
import { RestingEvent } from './RestingEvent.ts'

/** The home is dirty, and the pet minds. */
export class NeedCleanEvent extends RestingEvent {
  override event = PEvent.NeedClean

  protected override isNeeded(): boolean {
    return this.bgManager.CheckDirtyHome()
  }

  protected override showNeed(place: Place): void {
    if (place === Place.Home) this.bgManager.ShowPetStatue(PetStatue.NEEDCLEAN)
    this.loop(this.petManager, AnimationType.Cry)
  }

  override stopEvent(): void {
    if (this.callStop) return
    super.stopEvent()
    above.board().HideOnlineBox()
  }

  /** The bubble over it says what it wants. */
  protected override showRemedy(): void {}
}
