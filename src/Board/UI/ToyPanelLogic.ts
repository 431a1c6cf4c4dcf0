import { DataManager } from '../../data/DataManager.ts'
import type { List } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'
import { ToyItem } from './Item/ToyItem.ts'

/** Which toy or ring comes along on a trip. The pet can go without one too. */
export class ToyPanelLogic extends BasePanelLogic {
  override Init(): void {
    super.Init()
    this.bindClose(this._box.get('close'), this.onCloseClick)
    this._box.get<List>('toyItemList').rowClass = ToyItem
  }

  override Show(): void {
    this._box.get<List>('toyItemList').data = DataManager.getInstance().getToyInfo()
    this.fitPad(this._box.get('bg'))
    super.Show()
    TrackingManager.getInstance().OnEventStartPlay('打开旅游')
  }

  private onCloseClick(): void {
    this.answer('TOYPANEL_CLOSE_CLICK')
  }
}
