import { DispatchManager } from '../../../core/DispatchManager.ts'
import { fire } from '../../../core/fire.ts'
import { UtilManager } from '../../../core/UtilManager.ts'
import { EggData } from '../../../data/EggData.ts'
import { type Box, type List, type RankingViewer, Script, timers } from '../../../engine/index.ts'
import { AuthManager } from '../../../services/AuthManager.ts'
import { RankItem } from '../Item/RankItem.ts'
import { rankingOf, showRanking } from './ranking.ts'

/**
 * The strip with the levels of the player's friends. WeChat draws it, once the player has agreed to be known; its button
 * for that lies over the whole game, so it has to go whenever something else comes. Elsewhere the strip shows neighbours.
 */
export class LevelRanking extends Script {
  private readonly onHost = UtilManager.getInstance().onGamePlatform()
  private readonly auth = AuthManager.getInstance()
  private readonly viewer: RankingViewer
  private readonly list: List
  private readonly total: Box
  private agreed = false

  static on(box: Box): LevelRanking {
    return box.addScript(new LevelRanking(box))
  }

  private constructor(private readonly box: Box) {
    super()
    this.viewer = box.get('wxlist')
    this.list = box.get('rankList')
    this.total = box.get('totalRankBtn')
    // the host lays its own button in its place
    box.get('authBtn').visible = false
    this.viewer.visible = this.onHost
    this.list.visible = this.total.visible = !this.onHost
    if (this.onHost) this.ask()
    else this.list.rowClass = RankItem
    this.listen()
  }

  private listen(): void {
    const bus = DispatchManager.getInstance()
    bus.On('TOTAL_RANK_BOX_CLOSE_CLICK', this, this.OnTotalRankClose)
    for (const name of ['TOAST_PANEL_SHOW', 'AWARD_PANEL_SHOW', 'AD_PLAY'] as const)
      bus.On(name, this, this.onToastShow)
    bus.On('TOAST_PANEL_HIDE', this, this.onToastHide)
    bus.On('AUTHINFO', this, this.onAuthInfo)
    bus.On('AUTHINFO_NONE', this, this.onAuthInfoNone)
    if (this.auth.isAuth) this.onAuthInfo()
    else this.auth.checkAuth()
  }

  /** Shows where the player stands now. */
  place(x: number, y: number): void {
    this.box.pos(x, y)
    if (!this.onHost) showRanking(this.list, rankingOf('level', EggData.playerInfo.level))
  }

  /** The player has a new level: the strip comes up with it. */
  pop(): void {
    if (this.onHost) {
      this.viewer.visible = this.agreed
      if (this.agreed) this.ask()
    } else {
      fire('POP_RANK_ITEM')
    }
  }

  /** Has the host draw the strip. All panels share its one canvas. */
  private ask(): void {
    this.viewer.post({ type: 'updateLevel' })
  }

  /** The whole ranking is about to take the canvas. */
  leave(): void {
    this.viewer.visible = false
  }

  private OnTotalRankClose(): void {
    if (!this.onHost || !this.agreed) return
    this.ask()
    timers.once(1000, this, this.onShowWxlist)
  }

  private onShowWxlist(): void {
    this.viewer.visible = true
  }

  // --- the player's consent -------------------------------------------------------------------------------------------------

  private onAuthInfo(): void {
    this.total.visible = true
    this.agreed = true
    this.auth.HideAuthButton()
  }

  private onAuthInfoNone(): void {
    this.viewer.visible = false
    this.auth.createUserBtn(1)
  }

  private onToastShow(): void {
    this.auth.HideAuthButton()
  }

  private onToastHide(): void {
    if (this.onHost && !this.viewer.visible) this.auth.createUserBtn(1)
  }

  override release(): void {
    super.release()
    DispatchManager.getInstance().OffAll(this)
    this.auth.HideAuthButton()
  }
}
