import { fire } from '../../core/fire.ts'
import { type Picture, timers, tweens } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** How the lock is rattled: angles with the milliseconds that it takes to get there. */
const rattle = [
  [25, 200],
  [-25, 400],
  [25, 400],
  [0, 200],
] as const

/** A lock grows, rattles, springs open and fades over a turning light. */
export class JiesuoBoxLogic extends BasePanelLogic {
  private light!: Picture
  private lock!: Picture

  override Init(): void {
    super.Init()
    this.light = this._box.get('lightSprite')
    this.lock = this._box.get('lockSprite')
  }

  override Show(): void {
    const { light, lock } = this
    lock.skin = 'mainui/common/js_suo0.png'
    for (const sprite of [light, lock]) {
      tweens.stop(sprite)
      Object.assign(sprite.scale(0.2), { rotation: 0, alpha: 1 })
      tweens.to(sprite, { scaleX: 1, scaleY: 1 }, 1000, { ease: 'backOut' })
    }
    const turnOn = () => tweens.to(light, { rotation: 1080 }, 2400)
    tweens.to(light, { rotation: 360 }, 1000, { ease: 'backOut', complete: turnOn })
    timers.once(1000, this, this.shake, [0])
    timers.once(2200, this, this.open)
    fire('AWARD_SOUND')
    this.ShowWithNoneSound()
    TrackingManager.getInstance().OnEventStartPlay('打开解锁地图')
  }

  private shake(step: number): void {
    const [rotation, milliseconds] = rattle[step] ?? []
    if (rotation === undefined || milliseconds === undefined) return
    const complete = () => this.shake(step + 1)
    tweens.to(this.lock, { rotation }, milliseconds, { ease: 'backOut', complete })
  }

  private open(): void {
    this.lock.skin = 'mainui/common/js_suo1.png'
    const complete = () => fire('JIESUO_ANIMATION_FINISH')
    tweens.to(this.light, { alpha: 0 }, 1000, { delay: 200 })
    tweens.to(this.lock, { alpha: 0 }, 1000, { delay: 200, complete })
  }
}
