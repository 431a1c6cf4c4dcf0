import { BoardUI } from '../../../Board/BoardUI.ts'
import { AdNGoldSelectBoxType } from '../../../core/AdNGoldSelectBoxType.ts'
import { EEvent } from '../../../core/EEvent.ts'
import { fire } from '../../../core/fire.ts'
import { LocalString } from '../../../core/LocalString.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { ADManager } from '../../../services/ADManager.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { attend, talk, whenAwake } from '../../idioms/index.ts'
import { visitKeeper } from './visitKeeper.ts'

const KEEPER = 13

/** The games in the order of the chooser: the piano, and the numbers that merge. */
type GameNumber = 1 | 2

/** The pet takes the player to the game hall. They play game after game until the chooser is closed. */
export class GotoGameEvent extends EventBase {
  override event = PEvent.GotoGame
  private gaming = false

  override startEvent(): void {
    super.startEvent()
    visitKeeper(this, { place: Place.Game, inside: Place.GameInside, keeper: KEEPER }, this.greet)
  }

  /** Who is here for the first time hears more. */
  private greet(): void {
    if (this.event === PEvent.TuGame) this.hear('game2', () => this.hear('game3', this.showGamePanel))
    else this.hear('game1', this.showGamePanel)
  }

  private hear(text: string, then: () => void): void {
    talk(this, LocalString(text), then, { quiet: true })
  }

  // --- the chooser --------------------------------------------------------------------------------------------------------

  private showGamePanel(): void {
    attend(this, 'chooser', {
      [EEvent.GAME_PANEL_ITEM_CLICK]: this.onGameClick,
      [EEvent.GAME_PANEL_CLOSE_CLICK]: this.onGamePanelClose,
    })
    this.hold('panel', () => BoardUI.instance.HideGamePanel())
    BoardUI.instance.InitAndShowGamePanel()
  }

  onGameClick(index: GameNumber): void {
    whenAwake(this, AdNGoldSelectBoxType.GamePlayBtn, '补充睡眠', () => this.PlayGame(index))
  }

  PlayGame(index: GameNumber): void {
    if (this.gaming) return
    const board = BoardUI.instance
    this.gaming = true
    this.hold('game', () => board[`HideGamePanel${index}`]())
    this.once(EEvent.GAME_CLOSE_CLICK, this.onCloseGame)
    board[`ShowGamePanel${index}`]()
    fire(EEvent.BANNER_HIDE)
  }

  onCloseGame(): void {
    this.gaming = false
    this.free('game')
    BoardUI.instance.ShowBottomPanel()
  }

  onGamePanelClose(): void {
    this.free('panel')
    ADManager.getInstance().CallSkipAd()
    this.finishEventNSendNextEvent(PEvent.GoToHome)
  }
}
