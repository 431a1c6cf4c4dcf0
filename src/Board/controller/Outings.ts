import { AdNGoldSelectBoxType } from '../../core/AdNGoldSelectBoxType.ts'
import { Constant } from '../../core/Constant.ts'
import { EEvent } from '../../core/EEvent.ts'
import { fire } from '../../core/fire.ts'
import type { ItemInfo } from '../../core/ItemInfo.ts'
import { PEvent } from '../../core/PEvent.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import type { ItemData, PlaceData } from '../../data/records.ts'
import { whenAwake } from '../../events/idioms/wakefulness.ts'
import { board, Concern, data } from './Concern.ts'

/** The event of each adventure place, by the place's id: beach island, farm, pet park. */
const hubs: Readonly<Record<number, PEvent>> = { 0: PEvent.OnShatan, 1: PEvent.OnNongchang, 2: PEvent.OnPetCity }

/** Trips to the adventure places. The pet has to be well and awake, a visit has to be left, and a toy may come along. */
export class Outings extends Concern {
  /** The pass bought last, until the places have been looked at. */
  private unlockItem: ItemData | null = null

  override InitMainUIListrner(): void {
    this.attend('outings', {
      [EEvent.FIELD_CLICK]: this.onFieldBtnClick,
      [EEvent.UNLOCK_MAOXIAN_PLACE]: this.onUnlockPlace,
    })
  }

  onUnlockPlace(pass: ItemData): void {
    this.unlockItem = pass
    data().AddMenuEventDot(Constant.ISLAND)
    board().onUnlockPlace()
  }

  onFieldBtnClick(): void {
    board().CloseIslandBox()
    this.attend('places', {
      [EEvent.PLACE_PANEL_QM_CLICK]: () => board().InitAndShowPlaceQm(),
      [EEvent.PLACE_ITEM_CLICK]: this.onPlaceItemClick,
      [EEvent.PLACE_PANEL_CLOSE_CLICK]: this.onPlacePanelClose,
    })
    board().InitAndShowPlacePanel(this.unlockItem)
    if (this.unlockItem) {
      board().InitAndShowJiesuoBox()
      board().finishUnlockPlace()
      this.unlockItem = null
    }
    data().RemoveMenuEventDot(Constant.ISLAND)
  }

  onPlacePanelClose(): void {
    this.free('places')
    board().HidePlacePanel()
  }

  /** By its position in the table of places. */
  visitPlace(position: number): void {
    const place = LocalDataReader.getInstance().getPlaceDataById(position)
    if (place) this.onPlaceItemClick(place)
  }

  onPlaceItemClick(place: PlaceData): void {
    const hub = hubs[place.id]
    if (!data().IsBoughtPlace(place)) {
      fire(EEvent.SHOW_TOAST, place.hint)
    } else if (hub === undefined) {
      fire(EEvent.SHOW_TOAST, '还没开放哦！')
    } else if (this.logic.petEvents.IsException()) {
      this.onPlacePanelClose()
      this.logic.town.closeMenu()
    } else {
      whenAwake(this, AdNGoldSelectBoxType.MaoxianPlaceBtn, '睡眠补充', () => this.leaveFor(hub))
    }
  }

  /** The pet is awake. */
  private leaveFor(hub: PEvent): void {
    if (!data().CanGotoPlace()) {
      this.offerVisit(hub)
      return
    }
    this.onPlacePanelClose()
    if (data().getToyInfo().length > 0) this.chooseToy(hub)
    else this.gotoMaoxianPlace(hub, null)
  }

  /** No visit is left; there is one more for an ad or for jewels. */
  private offerVisit(hub: PEvent): void {
    const { AdNGold_OK_PLACE_FINISH, CLOSE_ADNGOLDSELECTBOX_BOX_CLICK } = EEvent
    const thank = () => {
      data().AdAddPlaceTimes()
      this.once(CLOSE_ADNGOLDSELECTBOX_BOX_CLICK, () => this.leaveFor(hub))
      board().ShowAdNGoldSelectBoxLogic(AdNGoldSelectBoxType.FullPlaceTime)
    }
    this.once(AdNGold_OK_PLACE_FINISH, thank)
    this.once(CLOSE_ADNGOLDSELECTBOX_BOX_CLICK, () => this.free(AdNGold_OK_PLACE_FINISH))
    board().ShowAdNGoldSelectBoxLogic(AdNGoldSelectBoxType.GotoPlaceBtn)
  }

  /** A toy or a ring may come along. The pet goes without one too. */
  private chooseToy(hub: PEvent): void {
    const leaveWith = (toy: ItemInfo | null) => {
      this.free('toys')
      board().CloseToyPanel()
      this.gotoMaoxianPlace(hub, toy)
    }
    this.attend('toys', {
      [EEvent.TOYPANEL_ITEM_CLICK]: leaveWith,
      [EEvent.TOYPANEL_CLOSE_CLICK]: () => leaveWith(null),
    })
    board().InitAndShowToyPanel()
  }

  private gotoMaoxianPlace(hub: PEvent, toy: ItemInfo | null): void {
    this.logic.town.closeMenu()
    this.logic.petEvents.showEventWithData(hub, toy)
  }
}
