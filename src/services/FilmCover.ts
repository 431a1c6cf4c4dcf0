import { Box, buildView, type Interlude, loader, stage } from '../engine/index.ts'

const view = 'mainui/prefab/FilmCoverBox.prefab'

/** Milliseconds in which nobody notices that something is on its way. */
const unnoticed = 500
/** What takes longer will not come. */
const patience = 15_000
/** No film is as long as this: the host has forgotten to say that it is over. */
const longest = 5 * 60_000
/** Milliseconds in which the sign sways there and back. */
const sway = 1200

/**
 * Lies over the whole game from the request for a film until its answer. It takes every touch, and the game stands still
 * below it: whoever asked is still there when the film is over, and nothing else was begun meanwhile.
 */
export class FilmCover implements Interlude {
  private readonly shade = new Box()
  private sign: Box | null = null
  private waited = 0
  private isShown = false

  /** @param tired Called when the film does not come, or does not end. */
  constructor(private readonly tired: () => void) {
    this.shade.name = 'filmCover'
    this.shade.touchable = true
    this.fill()
    stage.addChild(this.shade)
    stage.interludes.add(this)
  }

  /** What was seen last stays, until the wait is long enough to be noticed. */
  get keepsPicture(): boolean {
    return this.sign === null
  }

  /** The film is on the screen. */
  giveWay(): void {
    this.isShown = true
    this.waited = 0
    this.sign?.destroy()
    this.sign = null
  }

  advance(milliseconds: number): void {
    this.fill()
    this.waited += milliseconds
    if (this.waited > (this.isShown ? longest : patience)) this.tired()
    else if (!this.isShown && this.waited > unnoticed) this.tell()
  }

  end(): void {
    stage.interludes.delete(this)
    this.shade.destroy()
  }

  private fill(): void {
    this.shade.size(stage.width, stage.height)
  }

  private tell(): void {
    if (!this.sign && loader.isReady(view)) {
      this.sign = buildView(view)
      if (this.sign) this.shade.addChild(this.sign)
    }
    if (!this.sign) return
    this.sign.y = (stage.height - this.sign.height) / 2
    this.sign.get('tv').rotation = 12 * Math.sin((this.waited / sway) * 2 * Math.PI)
  }
}
