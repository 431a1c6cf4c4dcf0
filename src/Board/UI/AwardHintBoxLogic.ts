import { fire } from '../../core/fire.ts'
import type { PhotoData } from '../../data/records.ts'
import { buyPhotoHint } from '../../data/rules/deals.ts'
import { prices } from '../../data/rules/prices.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** Sells the hint of a moment that the album still keeps secret. */
export class AwardHintBoxLogic extends BasePanelLogic {
  private info!: PhotoData

  override Init(): void {
    super.Init()
    this.bindBtn(this._box.get('goldBtn'), this.onGoldClick)
    this.bindClose(this._box.get('close'), this.onCloseClick)
  }

  ShowWithData(record: PhotoData): void {
    this.info = record
    this.Refresh()
    this.fitPad(this._box.get('bg'))
    TrackingManager.getInstance().OnEventStartPlay('打开宠物解锁')
    this.Show()
  }

  Refresh(): void {
    this.write('goldText', prices.photoHint.amount)
  }

  private onGoldClick(): void {
    fire('BUTTON_SOUND')
    if (!buyPhotoHint(this.info)) {
      fire('SHOW_NO_GOLD')
      return
    }
    fire('AWARD_HINT_UPDATE', this.info.id)
    this.onCloseClick()
  }

  private onCloseClick(): void {
    this.answer('AWARD_HINT_BOX_CLOSE')
  }
}
