import { fire } from '../../core/fire.ts'
import { timers, tweens } from '../../engine/index.ts'
import type { BoardSceneUI } from '../BoardSceneUI.ts'

/** Milliseconds that a child needs for a character. */
const reading = 180

/**
 * What lies over the room for a moment: the flash of a change of place, the cover while something loads, the camera's
 * light, a hint and the bar of the small tasks.
 */
export class RoomCover {
  constructor(private readonly board: BoardSceneUI) {}

  // --- change of place and loading ----------------------------------------------------------------------------------

  flash(): void {
    const cover = this.rest()
    if (cover.visible) {
      this.lift()
      return
    }
    cover.alpha = 0.5
    cover.visible = true
    this.fadeAway(500)
  }

  beginLoading(): void {
    const cover = this.rest()
    cover.alpha = 0
    cover.visible = true
    const complete = () => {
      this.board.loadingAnimation.visible = true
    }
    tweens.to(cover, { alpha: 1 }, 200, { caller: this, complete })
  }

  endLoading(): void {
    this.rest()
    this.board.loadingAnimation.visible = false
    this.fadeAway(100)
  }

  /** Stops whatever the cover is doing, as it stands. */
  rest(): BoardSceneUI['centerfullBox'] {
    tweens.stop(this.board.centerfullBox)
    return this.board.centerfullBox
  }

  lift(): void {
    this.board.centerfullBox.visible = false
    this.board.centerfullBox.alpha = 0
  }

  private fadeAway(milliseconds: number): void {
    tweens.to(this.board.centerfullBox, { alpha: 0 }, milliseconds, { caller: this, complete: this.lift })
  }

  // --- camera -------------------------------------------------------------------------------------------------------

  shine(): void {
    const { lightBox } = this.board
    tweens.stop(lightBox)
    lightBox.alpha = 0
    lightBox.visible = true
    const complete = () => {
      lightBox.visible = false
      fire('LIGHT_SHUT_FINISH')
    }
    tweens.to(lightBox, { alpha: 1 }, 50, {
      ...{ delay: 150, caller: this },
      complete: () => tweens.to(lightBox, { alpha: 0 }, 50, { caller: this, complete }),
    })
  }

  // --- hint ---------------------------------------------------------------------------------------------------------

  writeHint(text: string): void {
    const { hintBox, hintText, hintTextBg } = this.board
    hintText.text = text
    hintTextBg.size(hintText.textWidth + 80, 64)
    hintBox.pivotX = hintTextBg.width / 2
  }

  /** Bobs until it is hidden. */
  showHint(text: string): void {
    this.writeHint(text)
    if (!this.board.hintBoxEffect.isPlaying) this.board.hintBoxEffect.play()
    this.board.hintBox.visible = true
  }

  showHintFor(text: string, milliseconds: number): void {
    this.writeHint(text)
    this.board.hintBoxEffect.stop()
    this.board.hintBox.visible = true
    timers.once(Math.max(milliseconds, 700 + text.length * reading), this, this.hideHint)
  }

  hideHint(): void {
    timers.clear(this, this.hideHint)
    this.board.hintBox.visible = false
  }

  // --- progress of a small task -------------------------------------------------------------------------------------

  showProgress(share: number, x: number, y: number): void {
    const { cesuoProgress } = this.board
    cesuoProgress.pos(x, y).visible = true
    cesuoProgress.get('slider').size(194 * share, 36)
  }
}
