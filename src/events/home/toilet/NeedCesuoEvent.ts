import { AnimationType } from '../../../animation/petKeys.ts'
import { PetStatue } from '../../../core/enums.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { above } from '../../../sim/above.ts'
import { NeedFoodEvent, rooms } from '../needs/NeedFoodEvent.ts'

/** The pet has to go, and thinks of nothing else until it is taken there. */
export class NeedCesuoEvent extends NeedFoodEvent {
  override event = PEvent.NeedCesuo

  protected override isNeeded(): boolean {
    return true
  }

  protected override showNeed(place: Place): void {
    if (rooms.includes(place)) this.bgManager.ShowPetStatue(PetStatue.NEEDSHIT)
    if (place === Place.Toilet) this.bgManager.showClickFingerOnce('gotocesuoClick')
    if (place === Place.Kitchen || rooms.includes(place)) this.holdOn()
  }

  private holdOn(): void {
    const isInKitchen = this.bgManager.IsAtPlace(Place.Kitchen)
    this.loop(this.petManager, isInKitchen ? AnimationType.ToiletMidRight : AnimationType.ToiletShake)
  }

  protected override showRemedy(): void {
    above.board().showClickFingerOnce('cesuoClick')
  }

  override stopEvent(): void {
    if (this.callStop) return
    super.stopEvent()
    above.board().HideOnlineBox()
  }

  // --- this is no time for anything else ------------------------------------------------------------------------------

  override InitInsideListener(): void {
    this.attend('stroking', { PET_MOUSE_DOWN: this.PetMouseDown, PET_MOUSE_UP: this.PetMouseDown })
  }

  PetMouseDown(): void {
    const place = this.bgManager.getCurPlace()
    if (place === Place.Toilet) this.bgManager.showClickFingerOnce('gotocesuoClick')
    else above.board().showShakeCesuoBox()
    const cry = place === Place.Kitchen ? AnimationType.CryMidRight : AnimationType.Cry
    this.play(this.petManager, cry, this.holdOn)
  }

  override onLightClick(): void {
    above.board().showShakeCesuoBox()
    this.play(this.petManager, AnimationType.SayNoShake, this.holdOn)
  }
}
