import { timers } from '../runtime.ts'
import { Box } from './Box.ts'

/** How messages reach the host's ranking canvas, on hosts that have one. */
type RankingChannel = (message: Record<string, unknown>) => void

let channel: RankingChannel | null = null
/** Screen pixels a stage unit; null where nobody has to know the viewers' places. */
let density: (() => number) | null = null

export function setRankingChannel(next: RankingChannel | null, pixels: (() => number) | null = null): void {
  channel = next
  density = pixels
}

/**
 * The place on the stage where the host shows its ranking canvas. Without such a host it stays empty. The canvas is told
 * where it is shown, so that it knows what a finger touches.
 */
export class RankingViewer extends Box {
  private told = ''

  post(message: Record<string, unknown>): void {
    channel?.(message)
  }

  protected override onEnterStage(): void {
    if (density) timers.frameLoop(this, this.follow)
  }

  protected override onLeaveStage(): void {
    timers.clear(this, this.follow)
  }

  private follow(): void {
    if (!density || !this.visible) return
    const pixels = density()
    const { a, d, tx, ty } = this.worldMatrix
    // a smaller panel makes the picture smaller, but the viewer stands where it stands
    const place = { a: a * pixels, b: 0, c: 0, d: d * pixels, tx: tx * pixels, ty: ty * pixels }
    const message = { type: 'changeMatrix', ...place, w: this.width, h: this.height }
    const text = JSON.stringify(message)
    if (text === this.told) return
    this.told = text
    this.post(message)
  }
}
