import { DispatchManager } from '../../../core/DispatchManager.ts'
import { fire } from '../../../core/fire.ts'
import { UtilManager } from '../../../core/UtilManager.ts'
import { DataManager } from '../../../data/DataManager.ts'
import { type Box, type List, type RankingViewer, Script, timers } from '../../../engine/index.ts'
import { AuthManager } from '../../../services/AuthManager.ts'
import { RankItem } from '../Item/RankItem.ts'
import { rankingOf, showRanking } from '../parts/ranking.ts'
import { type GameId, gameNames } from './gameNames.ts'

/** How others did in the same game. WeChat draws the player's friends, once the player has agreed to be known. */
export class ScoreRanking extends Script {
  private readonly onHost = UtilManager.getInstance().onGamePlatform()
  private readonly auth = AuthManager.getInstance()
  private readonly wxlist: RankingViewer
  private readonly rankList: List
  private readonly totalRankBtn: Box
  /** The host's button that asks for consent is to come with the next reveal. */
  private needCreateUserBtn = false
  private showWxList = false

  static on(box: Box, ids: GameId): ScoreRanking {
    return box.addScript(new ScoreRanking(box, ids))
  }

  private constructor(
    box: Box,
    private readonly ids: GameId,
  ) {
    super()
    this.wxlist = box.get('wxlist')
    this.rankList = box.get('rankList')
    this.totalRankBtn = box.get('totalRankBtn')
    this.rankList.visible = this.totalRankBtn.visible = !this.onHost
    this.rankList.rowClass = RankItem
    if (this.onHost) this.ask()
    const bus = DispatchManager.getInstance()
    bus.On('AUTHINFO', this, this.onAuthInfo)
    bus.On('AUTHINFO_NONE', this, this.onAuthInfoNone)
    bus.On('TOTAL_RANK_BOX_CLOSE_CLICK', this, this.OnTotalRankClose)
  }

  /** A run has ended with this score. */
  refresh(score: number): void {
    if (!this.onHost) {
      const best = DataManager.getInstance().getMinGameHightScore(this.ids)
      showRanking(this.rankList, rankingOf(gameNames[this.ids].ranking, Math.max(best, score)))
    } else if (this.auth.isAuth) this.onAuthInfo()
    else this.auth.checkAuth()
  }

  /** The player sees it now. */
  reveal(): void {
    if (this.needCreateUserBtn) this.auth.createUserBtn(1)
    this.needCreateUserBtn = false
    fire('POP_RANK_ITEM')
  }

  /** The whole ranking takes the host's one canvas. */
  leave(): void {
    this.wxlist.visible = false
  }

  /** The host's button lies over the whole game, so it must not outlast the box. */
  rest(): void {
    this.auth.HideAuthButton()
    timers.clearAll(this)
  }

  private ask(): void {
    this.wxlist.post({ type: `updateScore${this.ids}` })
  }

  private onAuthInfo(): void {
    this.totalRankBtn.visible = this.wxlist.visible = this.showWxList = true
    this.ask()
    this.auth.HideAuthButton()
  }

  private onAuthInfoNone(): void {
    this.wxlist.visible = false
    this.needCreateUserBtn = true
  }

  private OnTotalRankClose(): void {
    if (!this.showWxList) return
    this.ask()
    timers.once(1000, this, this.onShowWxlist)
  }

  private onShowWxlist(): void {
    this.wxlist.visible = true
  }

  override release(): void {
    super.release()
    DispatchManager.getInstance().OffAll(this)
    this.auth.HideAuthButton()
  }
}
