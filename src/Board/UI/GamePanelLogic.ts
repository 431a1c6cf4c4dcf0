import { fire } from '../../core/fire.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** The chooser of the game hall. It stays open below the game that is played. */
export class GamePanelLogic extends BasePanelLogic {
  override Init(): void {
    super.Init()
    for (let choice = 1; this._box.find(`game${choice}`); choice++) {
      const face = this._box.get(`game${choice}Sprite`)
      this.bindBtn(this._box.get(`game${choice}`), this.onGameClick, { face, bound: [choice] })
    }
    this.bindClose(this._box.get('close'), this.onCloseClick)
  }

  override Show(): void {
    this.fitPad(this._box.get('bg'))
    super.Show()
    TrackingManager.getInstance().OnEventStartPlay('打开小游戏')
  }

  private onGameClick(choice: number): void {
    fire('BUTTON_SOUND')
    fire('GAME_PANEL_ITEM_CLICK', choice)
  }

  private onCloseClick(): void {
    this.answer('GAME_PANEL_CLOSE_CLICK')
  }
}
