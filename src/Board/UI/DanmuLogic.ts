import { Constant } from '../../core/Constant.ts'
import { draw, pick } from '../../core/chance.ts'
import { Box, Label, timers, tweens } from '../../engine/index.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** Whoever talks has a bead of another colour. */
const colours = ['#e62b32', '#e38344', '#5744e3', '#368600', '#0066ff']
const [ink, paper] = ['#5b3a2e', '#fffaf0']

/** Heights in the room at which a line can start, and the band of them that reaches into a dialog's bubble. */
const heights = Array.from({ length: 262 }, (_, index) => index + 23)
const dialogBand = { from: 165, to: 300 }
/** Lines that are on their way together are at least so far apart, as long as there is room. */
const apart = 58

const pill = (fill: string, x: number, y: number, width: number, height: number): Box =>
  Object.assign(new Box().size(width, height).pos(x, y), { fill, radius: height / 2 })

/** Lines that drift over the board from right to left, as if people were talking about it. */
export class DanmuLogic extends BasePanelLogic {
  private bg!: Box
  private waiting: string[] = []
  private lastY = -999
  private hasDialog = false
  private fresh: string[] = []

  override Init(): void {
    super.Init()
    this.bg = this._box.get('bg')
  }

  ShowWithData(texts: readonly string[] | null = null, hasDialog = false): void {
    if (Constant.IsBuildForOtherTest) return
    this.ShowWithNoneSound()
    this.hasDialog = hasDialog
    this.waiting = [...(texts ?? [])]
    this.next()
  }

  /** More lines join those that are still to come. */
  AddStringData(texts: readonly string[] | null = null, hasDialog = false): void {
    if (Constant.IsBuildForOtherTest) return
    this.hasDialog = hasDialog
    this.waiting.push(...(texts ?? []))
    this.next()
  }

  override Hide(): void {
    timers.clear(this, this.next)
    super.Hide()
  }

  private next(): void {
    const text = this.waiting.shift()
    if (text === undefined) return
    this.send(text)
    if (this.waiting.length > 0) timers.once(500 + draw(2000, 5000), this, this.next)
  }

  private send(text: string): void {
    const words = Object.assign(new Label(), { text, fontSize: 30, color: ink, x: 44 })
    const [width, height] = [words.width + 66, 52]
    words.y = (height - words.height) / 2
    const line = new Box().size(width, height).pos(this.bg.width, this.height())
    this.bg.addChild(line).addChild(pill(ink, 0, 0, width, height))
    line.addChild(pill(paper, 3, 3, width - 6, height - 6))
    line.addChild(pill(this.colour(), 20, height / 2 - 7, 14, 14))
    line.addChild(words)
    const time = 4000 + draw(2500, 5000) + (line.width > 300 ? 1500 : 0)
    tweens.to(line, { x: -line.width }, time, { complete: () => line.destroy() })
  }

  private height(): number {
    const { from, to } = dialogBand
    const open = heights.filter((y) => !(this.hasDialog && y > from && y < to))
    const clearOf = (taken: number[]) => open.filter((y) => taken.every((other) => Math.abs(y - other) >= apart))
    const free = clearOf([this.lastY, ...this.bg.children.map(({ y }) => y)])
    this.lastY = pick(free.length > 0 ? free : clearOf([this.lastY]), 600) as number
    return this.lastY
  }

  /** Every colour comes once before one comes again. */
  private colour(): string {
    if (this.fresh.length === 0) this.fresh = [...colours]
    return this.fresh.splice(draw(this.fresh.length), 1)[0] as string
  }
}
