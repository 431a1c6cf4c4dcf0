import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** Tells what a pet needs before it can propose. */
export class JiezhiHintBoxLogic extends BasePanelLogic {
  override Init(): void {
    super.Init()
    const ok = this._box.get('okBtn')
    this.bindBtn(ok, this.onOkClick, { face: ok.get('okSprite') })
  }

  override Show(): void {
    this.fitPad(this._box.get('bg'))
    super.Show()
    TrackingManager.getInstance().OnEventStartPlay('打开戒指提示')
  }

  private onOkClick(): void {
    this.answer('JIEZHIBOX_HIDE')
  }
}
