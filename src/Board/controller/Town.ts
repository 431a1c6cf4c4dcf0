import { AdNGoldSelectBoxType } from '../../core/AdNGoldSelectBoxType.ts'
import { EEvent } from '../../core/EEvent.ts'
import { PEvent } from '../../core/PEvent.ts'
import { payCoins } from '../../events/idioms/payment.ts'
import { whenAwake } from '../../events/idioms/wakefulness.ts'
import { board, Concern, data } from './Concern.ts'
import { isLessonDue } from './choices.ts'

/** Where the home menu and the town menu send the pet, and the journey by car. */
export class Town extends Concern {
  override InitMainUIListrner(): void {
    this.attend('menus', {
      [EEvent.CLEAN_CLICK]: this.onCleanBtnClick,
      [EEvent.BACKSIDE_CLICK]: this.onBackSideBtnClick,
      [EEvent.CLOTHES_CLICK]: this.onClothesBtnClick,
      [EEvent.SCHOOL_CLICK]: this.onSchoolClick,
      [EEvent.SHOP_CLICK]: this.onShopClick,
      [EEvent.GAME_CLICK]: this.onGameClick,
      [EEvent.PART_CLICK]: this.onPartClick,
      [EEvent.CLUB_CLICK]: this.onClubClick,
      [EEvent.RESTURANT_CLICK]: this.onResturantClick,
      [EEvent.TRAVEL_CLICK]: this.onTravelBtnClick,
    })
  }

  /** Closes the outings menu and the main menu. */
  closeMenu(): void {
    board().CloseIslandBox()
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
    board().onCloseRoomMenu()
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
    board().HideOutMenu()
    this.closeMenu()
  }

  // --- the journey --------------------------------------------------------------------------------------------------------

  onTravelBtnClick(): void {
    this.attend('travel', {
      [EEvent.TRAVEL_BOX_YES_CLICK]: this.onTravelYesClick,
      [EEvent.TARVEL_BOX_NO_CLICK]: this.onTravelNoClick,
    })
    board().InitAndShowTravelBox()
  }

  onTravelNoClick(): void {
    this.free('travel')
    board().CloseTravelBox()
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
