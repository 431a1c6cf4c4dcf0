import { fire } from '../../core/fire.ts'
import { DataManager } from '../../data/DataManager.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** Asks whether the pet may go on a journey, and tells what it costs. */
export class TravelBoxLogic extends BasePanelLogic {
  override Init(): void {
    super.Init()
    const ok = this._box.get('okBtn')
    this.bindBtn(ok, this.onOkClick, { face: ok.get('okSprite') })
    this.bindClose(this._box.get('close'), this.onCloseClick)
  }

  override Show(): void {
    const fee = DataManager.getInstance().getTravelMoney()
    this.write('countText', `x ${fee}`)
    this.write('moneyText', fee)
    this.fitPad(this._box.get('bg'))
    super.Show()
    fire('BANNER_SHOW')
    TrackingManager.getInstance().OnEventStartPlay('打开旅游')
  }

  private onOkClick(): void {
    this.answer('TRAVEL_BOX_YES_CLICK')
  }

  private onCloseClick(): void {
    fire('BANNER_HIDE')
    fire('CLOSE_SOUND')
    fire('TARVEL_BOX_NO_CLICK')
  }

  override onDestroy(): void {
    fire('BANNER_HIDE')
  }
}
