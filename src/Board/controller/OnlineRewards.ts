import { EEvent } from '../../core/EEvent.ts'
import { Place } from '../../core/Place.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import type { DayAwardData } from '../../data/records.ts'
import { onlineAward } from '../../data/rules/awards.ts'
import { giveAward } from '../../events/idioms/award.ts'
import { BgManager } from '../BgManager.ts'
import { board, Concern, data } from './Concern.ts'

const reader = () => LocalDataReader.getInstance()

/** Rewards for the minutes played today. */
export class OnlineRewards extends Concern {
  override InitMainUIListrner(): void {
    this.attend('button', { [EEvent.ONLINE_CLICK]: this.onOnlineBoxClick })
  }

  onOnlineBoxClick(): void {
    if (!BgManager.getInstance().IsAtPlace(Place.Home)) return
    this.attend('panel', {
      [EEvent.TOTAL_ONLINE_PANEL_ITEM_CLICK]: this.onOnlineTotalItemClick,
      [EEvent.TOTAL_ONLINE_PANEL_GETALL_CLICK]: this.onOnlineGetAllClick,
      [EEvent.TOTAL_ONLINE_PANEL_CLOSE_CLICK]: this.onOnlineBoxCloseClick,
    })
    board().InitAndShowTotalOnlineBox()
  }

  onOnlineBoxCloseClick(): void {
    this.free('panel')
    board().closeTotalOnlineBox()
    board().ShowOnlineBox()
  }

  onOnlineTotalItemClick(reward: DayAwardData): void {
    this.claim(reward, () => {})
    board().RefreshOnlineBox()
  }

  /** One after the other: each has the award panel to itself. */
  onOnlineGetAllClick(): void {
    for (const reward of reader().getOnlineAwardData()) if (this.claim(reward, this.onOnlineGetAllClick)) break
    board().RefreshOnlineBox()
  }

  private claim(reward: DayAwardData, then: () => void): boolean {
    const award = data().canGetOnlineDayAward(reward.id, reward.day) ? onlineAward(reward) : null
    if (!award) return false
    data().setOnlineDayAward(reward.id)
    giveAward(this, award, then)
    return true
  }
}
