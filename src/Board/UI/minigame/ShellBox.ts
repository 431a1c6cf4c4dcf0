import { UtilManager } from '../../../core/UtilManager.ts'
import { type Box, tweens } from '../../../engine/index.ts'
import { BasePanelLogic } from '../BasePanelLogic.ts'

/** A box around a small game. The board has put it into a holder of its own, which comes and goes with it. */
export abstract class ShellBox extends BasePanelLogic {
  private holder!: Box

  override Init(): void {
    super.Init()
    this.holder = this._box.parent as Box
    super.Hide()
    this.holder.visible = false
  }

  override ShowWithNoneSound(): void {
    super.ShowWithNoneSound()
    this.holder.visible = true
  }

  override Hide(): void {
    super.Hide()
    this.holder.visible = false
  }

  /** The window comes up with a spring; on a tablet it is smaller. */
  protected springOpen(): void {
    const rest = UtilManager.getInstance().isPad() ? 0.8 : 1
    const bg = this._box.get('bg').scale(rest * 0.7)
    bg.visible = true
    tweens.to(bg, { scaleX: rest, scaleY: rest }, 160, { ease: 'backOut', caller: this })
  }
}
