import { DataManager } from '../../data/DataManager.ts'
import type { Label } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** Asks whether the pet may go on a journey, and tells what it costs. */
export class TravelBoxLogic extends BasePanelLogic {
  override Init(): void {
    super.Init()
    const ok = this._box.get('okBtn')
    const close = this._box.get('close')
    this.bindBtn(ok, this.onOkClick, { face: ok.get('okSprite') })
    this.bindBtn(close, this.onCloseClick, { face: close.get('closeBtn') })
  }

  override Show(): void {
    const fee = DataManager.getInstance().getTravelMoney()
    this._box.get<Label>('countText').text = `x ${fee}`
    this._box.get<Label>('moneyText').text = fee
    this.fitPad(this._box.get('bg'))
    super.Show()
    this.fire('BANNER_SHOW')
    TrackingManager.getInstance().OnEventStartPlay('打开旅游')
  }

  private onOkClick(): void {
    this.fire('BUTTON_SOUND')
    this.fire('TRAVEL_BOX_YES_CLICK')
  }

  private onCloseClick(): void {
    this.fire('BANNER_HIDE')
    this.fire('CLOSE_SOUND')
    this.fire('TARVEL_BOX_NO_CLICK')
  }

  override onDestroy(): void {
    this.fire('BANNER_HIDE')
  }
}
