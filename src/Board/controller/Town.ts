import { AdNGoldSelectBoxType } from '../../core/AdNGoldSelectBoxType.ts'
import { PEvent } from '../../core/PEvent.ts'
import { above } from '../../sim/above.ts'
import { payCoins } from '../../sim/idioms/payment.ts'
import { whenAwake } from '../../sim/idioms/wakefulness.ts'
import { Concern, data } from './Concern.ts'
import { isLessonDue } from './choices.ts'

/** Where the home menu and the town menu send the pet, and the journey by car. */
export class Town extends Concern {
  override InitMainUIListrner(): void {
    this.attend('menus', {
      CLEAN_CLICK: this.onCleanBtnClick,
      BACKSIDE_CLICK: this.onBackSideBtnClick,
      CLOTHES_CLICK: this.onClothesBtnClick,
      SCHOOL_CLICK: this.onSchoolClick,
      SHOP_CLICK: this.onShopClick,
      GAME_CLICK: this.onGameClick,
      PART_CLICK: this.onPartClick,
      CLUB_CLICK: this.onClubClick,
      RESTURANT_CLICK: this.onResturantClick,
      TRAVEL_CLICK: this.onTravelBtnClick,
    })
  }

  /** Closes the outings menu and the main menu. */
  closeMenu(): void {
    above.board().CloseIslandBox()
    this.logic.needs.onMenuClose()
  }

  // --- in the house -----------------------------------------------------------------------------------------------------

  onClothesBtnClick(): void {
    this.goInside(PEvent.GotoClothes)
  }

  onBackSideBtnClick(): void {
    this.goInside(PEvent.GotoBackSide)
  }

  onCleanBtnClick(): void {
    this.goInside(PEvent.Clean)
  }

  private goInside(kind: PEvent): void {
    this.closeMenu()
    above.board().onCloseRoomMenu()
    this.logic.petEvents.showUnlessIll(kind)
  }

  // --- in town ------------------------------------------------------------------------------------------------------------

  onShopClick(): void {
    this.goToTown(PEvent.GotoMarket)
  }

  onSchoolClick(): void {
    this.goToTown(PEvent.GotoSchool)
  }

  onPartClick(): void {
    this.goToTown(isLessonDue(PEvent.TuPart) ? PEvent.TuPart : PEvent.GotoPart)
  }

  onGameClick(): void {
    this.goToTown(isLessonDue(PEvent.TuGame) ? PEvent.TuGame : PEvent.GotoGame)
  }

  /** An ill pet may eat. */
  onResturantClick(): void {
    this.closeTownMenu()
    this.logic.petEvents.showEvent(PEvent.GoToRestaurant)
  }

  onClubClick(): void {
    if (this.logic.petEvents.IsException()) this.closeTownMenu()
    else whenAwake(this, AdNGoldSelectBoxType.ClubBtn, '相亲睡眠补充', () => this.goToTown(this.club))
  }

  private get club(): PEvent {
    return isLessonDue(PEvent.TuClub) ? PEvent.TuClub : PEvent.GotoClub
  }

  private goToTown(kind: PEvent): void {
    this.closeTownMenu()
    this.logic.petEvents.showUnlessIll(kind)
  }

  private closeTownMenu(): void {
    above.board().HideOutMenu()
    this.closeMenu()
  }

  // --- the journey --------------------------------------------------------------------------------------------------------

  onTravelBtnClick(): void {
    this.attend('travel', {
      TRAVEL_BOX_YES_CLICK: this.onTravelYesClick,
      TARVEL_BOX_NO_CLICK: this.onTravelNoClick,
    })
    above.board().InitAndShowTravelBox()
  }

  onTravelNoClick(): void {
    this.free('travel')
    above.board().CloseTravelBox()
  }

  onTravelYesClick(): void {
    this.onTravelNoClick()
    if (this.logic.petEvents.IsException()) this.closeMenu()
    else payCoins(this, data().getTravelMoney(), '旅游', this.leaveOnJourney)
  }

  private leaveOnJourney(): void {
    this.closeMenu()
    this.logic.petEvents.showEvent(PEvent.GotoTravel)
  }
}
