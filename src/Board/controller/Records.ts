import { EEvent } from '../../core/EEvent.ts'
import type { ClothingData, PhotoData } from '../../data/records.ts'
import { photoAward } from '../../data/rules/awards.ts'
import { giveAward } from '../../events/idioms/award.ts'
import { board, Concern, data } from './Concern.ts'

/** The menu of what is remembered: generations, family and friends; and the awards of the album. */
export class Records extends Concern {
  override InitMainUIListrner(): void {
    this.attend('records', {
      [EEvent.FRIEND_CLICK]: this.onFriendClick,
      [EEvent.FAMILY_CLICK]: this.onFamilyBtnClick,
      [EEvent.HISTORY_CLICK]: this.onHisBtnClick,
      [EEvent.TEST_CLICK]: this.onTestClick,
      [EEvent.AWARD_CLICK]: this.onAwardClick,
      [EEvent.AWARD_CLOTH_GET_CLICK]: this.onAwardClothClick,
    })
  }

  onTestClick(): void {
    board().CloseHisBox()
    board().InitAndShowTestPanelBox()
  }

  onHisBtnClick(): void {
    board().CloseHisBox()
    board().InitAndShowDaiPanelBox()
  }

  onFamilyBtnClick(): void {
    board().CloseHisBox()
    board().InitAndShowFamilyBox()
  }

  onFriendClick(): void {
    board().CloseHisBox()
    this.attend('friends', {
      [EEvent.FRIEND_QM_CLICK]: () => board().InitAndShowFriendQm(),
      [EEvent.FRIEND_PANEL_CLOSE_CLICK]: this.onFriendClose,
    })
    board().InitAndShowFriendPanel()
  }

  onFriendClose(): void {
    this.free('friends')
    board().HideFriendPanel()
  }

  /** The award of a photo. */
  onAwardClick(photo: PhotoData): void {
    if (data().IsGetAward(photo.id)) return
    data().setAwardPhoto(photo)
    giveAward(this, photoAward(photo), () => board().RefreshAwardBox(photo))
  }

  /** The outfit of a full page. */
  onAwardClothClick(outfit: ClothingData): void {
    if (outfit.type === 'thing' && !data().IsBoughtThingsById(outfit.id)) data().BuyThing(outfit, false, '相册')
    if (outfit.type === 'clothes' && !data().IsBoughtClothesById(outfit.id)) data().BuyClothes(outfit, false, '相册')
  }
}
