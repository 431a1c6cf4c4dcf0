import type { ClothingData, PhotoData } from '../../data/records.ts'
import { photoAward } from '../../data/rules/awards.ts'
import { above } from '../../sim/above.ts'
import { giveAward } from '../../sim/idioms/award.ts'
import { Concern, data } from './Concern.ts'

/** The menu of what is remembered: generations, family and friends; and the awards of the album. */
export class Records extends Concern {
  override InitMainUIListrner(): void {
    this.attend('records', {
      FRIEND_CLICK: this.onFriendClick,
      FAMILY_CLICK: this.onFamilyBtnClick,
      HISTORY_CLICK: this.onHisBtnClick,
      TEST_CLICK: this.onTestClick,
      AWARD_CLICK: this.onAwardClick,
      AWARD_CLOTH_GET_CLICK: this.onAwardClothClick,
    })
  }

  onTestClick(): void {
    above.board().CloseHisBox()
    above.board().InitAndShowTestPanelBox()
  }

  onHisBtnClick(): void {
    above.board().CloseHisBox()
    above.board().InitAndShowDaiPanelBox()
  }

  onFamilyBtnClick(): void {
    above.board().CloseHisBox()
    above.board().InitAndShowFamilyBox()
  }

  onFriendClick(): void {
    above.board().CloseHisBox()
    this.attend('friends', {
      FRIEND_QM_CLICK: () => above.board().InitAndShowFriendQm(),
      FRIEND_PANEL_CLOSE_CLICK: this.onFriendClose,
    })
    above.board().InitAndShowFriendPanel()
  }

  onFriendClose(): void {
    this.free('friends')
    above.board().HideFriendPanel()
  }

  /** The award of a photo. */
  onAwardClick(photo: PhotoData): void {
    if (data().IsGetAward(photo.id)) return
    data().setAwardPhoto(photo)
    giveAward(this, photoAward(photo), () => above.board().RefreshAwardBox(photo))
  }

  /** The outfit of a full page. */
  onAwardClothClick(outfit: ClothingData): void {
    if (outfit.type === 'thing' && !data().IsBoughtThingsById(outfit.id)) data().BuyThing(outfit, false, '相册')
    if (outfit.type === 'clothes' && !data().IsBoughtClothesById(outfit.id)) data().BuyClothes(outfit, false, '相册')
  }
}
