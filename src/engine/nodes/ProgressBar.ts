import { Box } from './Box.ts'
import { Picture } from './Picture.ts'

/** A track with a part of it filled, 0 to 1. */
export class ProgressBar extends Box {
  readonly track = new Picture()
  readonly bar = new Picture()
  private readonly window = new Box()
  private share = 0

  constructor() {
    super()
    this.window.clip = true
    this.window.addChild(this.bar)
    this.addChild(this.track)
    this.addChild(this.window)
  }

  get value(): number {
    return this.share
  }
  set value(value: number) {
    this.share = Math.max(0, Math.min(1, value))
    this.layOut()
  }

  get trackSkin(): string {
    return this.track.skin
  }
  set trackSkin(path: string) {
    this.track.skin = path
  }

  get barSkin(): string {
    return this.bar.skin
  }
  set barSkin(path: string) {
    this.bar.skin = path
  }

  /** Corners of both pictures, see `Picture.grid`. */
  set grid(grid: readonly [number, number, number, number]) {
    this.track.grid = grid
    this.bar.grid = grid
  }

  override get width(): number {
    return super.width
  }
  override set width(value: number) {
    super.width = value
    this.layOut()
  }

  override get height(): number {
    return super.height
  }
  override set height(value: number) {
    super.height = value
    this.layOut()
  }

  private layOut(): void {
    this.track.size(this.width, this.height)
    this.bar.size(this.width, this.height)
    this.window.size(this.width * this.share, this.height)
  }
}
