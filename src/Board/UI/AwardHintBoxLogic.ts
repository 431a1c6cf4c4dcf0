import { DataManager } from '../../data/DataManager.ts'
import type { PhotoData } from '../../data/records.ts'
import type { Label } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** Sells the hint of a moment that the album still keeps secret. */
export class AwardHintBoxLogic extends BasePanelLogic {
  private info!: PhotoData
  private needGold = 0

  override Init(): void {
    super.Init()
    const close = this._box.get('close')
    this.bindBtn(this._box.get('goldBtn'), this.onGoldClick)
    this.bindBtn(close, this.onCloseClick, { face: close.get('closeBtn') })
  }

  ShowWithData(record: PhotoData): void {
    this.info = record
    this.Refresh()
    this.fitPad(this._box.get('bg'))
    TrackingManager.getInstance().OnEventStartPlay('打开宠物解锁')
    this.Show()
  }

  Refresh(): void {
    this.needGold = 15
    this._box.get<Label>('goldText').text = this.needGold
  }

  private onGoldClick(): void {
    this.fire('BUTTON_SOUND')
    const data = DataManager.getInstance()
    if (!data.setGold(-this.needGold, '钻石恢复')) {
      this.fire('SHOW_NO_GOLD')
      return
    }
    data.setAwardHint(this.info.id)
    this.fire('AWARD_HINT_UPDATE', this.info.id)
    this.onCloseClick()
  }

  private onCloseClick(): void {
    this.fire('CLOSE_SOUND')
    this.fire('AWARD_HINT_BOX_CLOSE')
  }
}
