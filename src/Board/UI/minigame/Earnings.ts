import { amountText } from '../../../core/format.ts'
import { EggData } from '../../../data/EggData.ts'
import { type Box, type Label, timers, tweens } from '../../../engine/index.ts'
import { SteppingCounter } from '../parts/SteppingCounter.ts'

/** How far above its place the strip waits. */
const raised = 200
const slideIn = 200
const slideOut = 100
const stay = 2000
const pulse = 50
/** Milliseconds between two coins, and of each one's way. */
const gap = 150
const flight = 200

/**
 * What the player has, on a strip that comes down over the end box and counts an award. It keeps its own time: the next run may
 * have begun before it is up again.
 */
export class Earnings {
  private readonly total = new SteppingCounter()

  /** The last coin is the heap from which the others fly. */
  constructor(
    private readonly strip: Box,
    private readonly coins: readonly Box[],
  ) {}

  /** Waits above the screen with what the player had before the award. */
  begin(award: number): void {
    this.end()
    this.total.set(EggData.playerInfo.money - award)
    this.draw()
    this.strip.get<Label>('goldText').text = EggData.playerInfo.gold
    this.strip.pivotY = raised
    this.strip.visible = true
  }

  /** Comes down and counts up to what the player has now. */
  collect(award: Box): void {
    const landed = () => {
      this.total.runTo(EggData.playerInfo.money)
      this.throwCoins(award)
      timers.once(stay, this, this.goUp)
    }
    tweens.to(this.strip, { pivotY: 0 }, slideIn, { caller: this, complete: landed })
  }

  /** One frame. */
  advance(): void {
    if (this.total.advance()) this.draw()
  }

  end(): void {
    timers.clearAll(this)
    tweens.stop(this)
    for (const coin of this.coins) coin.visible = false
    this.strip.visible = false
  }

  private draw(): void {
    this.strip.get<Label>('moneyBoxText').text = amountText(this.total.shown)
  }

  private goUp(): void {
    const complete = () => {
      this.strip.visible = false
    }
    tweens.to(this.strip, { pivotY: raised }, slideOut, { caller: this, complete })
  }

  // --- coins ----------------------------------------------------------------------------------------------------------

  private throwCoins(award: Box): void {
    const heap = this.coins.at(-1) as Box
    for (const coin of this.coins) coin.pos(award.x, award.y).scale(1)
    heap.visible = true
    const launch = () => {
      for (const [index, coin] of this.coins.slice(0, -1).entries()) timers.after(index * gap, this, this.fly, [coin])
    }
    const settle = () =>
      tweens.to(heap, { scaleX: 1, scaleY: 1 }, pulse, { ease: 'backOut', caller: this, complete: launch })
    tweens.to(heap.scale(0.1), { scaleX: 2, scaleY: 2 }, pulse, { ease: 'backOut', caller: this, complete: settle })
  }

  private fly(coin: Box): void {
    const icon = this.strip.get('moneySpriteIcon')
    const { x, y } = icon.toNode(coin.parent as Box, icon.pivotX, icon.pivotY)
    const [heap, last] = [this.coins.at(-1) as Box, this.coins.at(-2)]
    coin.visible = true
    const complete = () => {
      coin.visible = false
      if (coin === last) heap.visible = false
      this.beat(icon)
    }
    tweens.to(coin, { x, y }, flight, { caller: this, complete })
  }

  private beat(icon: Box): void {
    const back = () => tweens.to(icon, { scaleX: 1, scaleY: 1 }, pulse, { ease: 'backOut' })
    tweens.to(icon, { scaleX: 1.5, scaleY: 1.5 }, pulse, { ease: 'backOut', complete: back })
  }
}
