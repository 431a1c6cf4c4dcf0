import { ConstantClass } from '../core/ConstantClass.ts'
import { Box, type Rect, tweens } from '../engine/index.ts'
import { above } from './above.ts'
import { EventBase } from './EventBase.ts'

/** Taller than any screen. */
const VEIL = { width: 750, height: 2000, shade: 0.3 }
const GLIDE = 400

/**
 * Base of the tutorial's events: a veil over the board, with a hole that glides to the control to press. It only points;
 * touches reach the board all the same.
 */
export class EventTuBase extends EventBase {
  private veil: Box | null = null

  initTuArea(): void {
    this.veil ??= this.layVeil()
    this.veil.hole = null
  }

  private layVeil(): Box {
    const { tuBox } = above.board()
    const veil = tuBox.addChild(new Box().size(VEIL.width, VEIL.height))
    veil.fill = '#000000'
    veil.alpha = VEIL.shade
    veil.touchable = false
    tuBox.pos(0, 0)
    this.hold('veil', this.CloseTu.bind(this))
    return veil
  }

  /** Points at a rectangle of the stage. The hole comes from where the last one was, also from an earlier event's. */
  ShowTu({ x, y, width, height }: Rect): void {
    this.initTuArea()
    above.board().tuBox.visible = true
    const draw = { caller: this, update: this.updateDraw, complete: this.updateDraw }
    tweens.to(ConstantClass.tempP, { x, y, width, height }, GLIDE, draw)
  }

  /** Points at a control, wherever the view has put it. */
  ShowTuOn(node: Box, side = 130): void {
    const { x, y } = node.toStage(node.width / 2, node.height / 2)
    this.ShowTu({ x: x - side / 2, y: y - side / 2, width: side, height: side })
  }

  ShowOutDoorTu(): void {
    this.ShowTuOn(above.board().doorBtn)
  }

  ShowMenuTu(): void {
    this.ShowTuOn(above.board().menuBtn)
  }

  updateDraw(): void {
    if (this.veil) this.veil.hole = { ...ConstantClass.tempP }
  }

  HideTu(): void {
    if (!this.veil) return
    tweens.stop(ConstantClass.tempP)
    above.board().tuBox.visible = false
    this.veil.hole = null
  }

  CloseTu(): void {
    this.HideTu()
    this.veil?.destroy()
    this.veil = null
    this.handOver('veil')
  }
}
