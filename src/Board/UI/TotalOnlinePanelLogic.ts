import { UtilManager } from '../../core/UtilManager.ts'
import { DataManager } from '../../data/DataManager.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import type { Label } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'
import type { DayItem } from './Item/DayItem.ts'

/** Rewards for the minutes played today. */
export class TotalOnlinePanelLogic extends BasePanelLogic {
  private items: DayItem[] = []

  override Init(): void {
    super.Init()
    const ok = this._box.get('okBtn')
    const close = this._box.get('closeBox')
    this.bindBtn(ok, this.onGetAllClick, { face: ok.get('okSprite') })
    this.bindBtn(close, this.onCloseClick, { face: close.get('closeBtn') })
    this.items = LocalDataReader.getInstance()
      .getOnlineAwardData()
      .map((reward, index) => {
        const cell = this._box.get(`day${index + 1}`)
        const item = cell.scripts[0] as DayItem
        this.registBtn(cell, 1, 0.9)
        item.Init(reward, false)
        return item
      })
  }

  override Show(): void {
    this.Refresh()
    this.fitPad(this._box.get('bg'))
    super.Show()
    TrackingManager.getInstance().OnEventStartPlay('打开在线奖励')
  }

  Refresh(): void {
    const minutes = Math.floor(UtilManager.getInstance().GetOnlineTime() / 60_000)
    this._box.get<Label>('onlineText').text = `已经在线时长 ${minutes}分钟`
    for (const item of this.items) item.Refresh()
    const isDue = DataManager.getInstance().hasNeedGetOnlineDayAward()
    this._box.get('okBtn').visible = isDue
    this._box.get('noBtn').visible = !isDue
  }

  private onGetAllClick(): void {
    this.fire('BUTTON_SOUND')
    this.fire('TOTAL_ONLINE_PANEL_GETALL_CLICK')
  }

  private onCloseClick(): void {
    this.fire('CLOSE_SOUND')
    this.fire('TOTAL_ONLINE_PANEL_CLOSE_CLICK')
  }
}
