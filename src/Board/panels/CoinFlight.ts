import { timers, tweens } from '../../engine/index.ts'
import type { BoardSceneUI } from '../BoardSceneUI.ts'

/** Milliseconds between two coins. */
const gap = 150

/** Lets four coins fly from a count over the room to the coin counter. */
export class CoinFlight {
  constructor(private readonly board: BoardSceneUI) {}

  begin(count: number): void {
    const { moneyAnimationBox, moneyBoxText, money5 } = this.board
    timers.clearAll(this)
    for (const coin of [...this.coins, money5]) {
      tweens.stop(coin)
      coin.pos(29, 28).scale(1).visible = false
    }
    moneyBoxText.text = count
    this.coins[0].visible = money5.visible = moneyAnimationBox.visible = true
    money5.scale(0.1)
    const complete = () => this.fly(0)
    tweens.to(money5, { scaleX: 2, scaleY: 2 }, 50, {
      ease: 'backOut',
      complete: () => tweens.to(money5, { scaleX: 1, scaleY: 1 }, 50, { ease: 'backOut', complete }),
    })
  }

  hide(): void {
    this.board.moneyAnimationBox.visible = false
  }

  private get coins() {
    const { money1, money2, money3, money4 } = this.board
    return [money1, money2, money3, money4] as const
  }

  private fly(index: number): void {
    const coin = this.coins[index]
    if (!coin) return
    const { moneyBox, moneyIcon, moneyAnimationBox } = this.board
    const { x, y } = moneyBox.toNode(moneyAnimationBox, moneyIcon.x, moneyIcon.y)
    coin.visible = true
    tweens.to(coin, { x, y }, 200, {
      complete: () => {
        coin.visible = false
        if (index === this.coins.length - 1) this.hide()
        this.pulse()
      },
    })
    timers.once(gap, this, this.fly, [index + 1])
  }

  private pulse(): void {
    const { moneyIcon } = this.board
    tweens.to(moneyIcon, { scaleX: 1.5, scaleY: 1.5 }, 50, {
      ease: 'backOut',
      complete: () => tweens.to(moneyIcon, { scaleX: 1, scaleY: 1 }, 50, { ease: 'backOut' }),
    })
  }
}
