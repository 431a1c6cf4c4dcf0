import { fire } from '../../core/fire.ts'
import { type Box, tweens } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'

/** The life book's button appears in a ray of light and flies to its place. */
export class LifeBtnGuideBoxLogic extends BasePanelLogic {
  private light!: Box
  private life!: Box

  override Init(): void {
    super.Init()
    this.light = this._box.get('lightSprite')
    this.life = this._box.get('lifeSprite')
  }

  override Show(): void {
    fire('AWARD_SOUND')
    TrackingManager.getInstance().OnEventStartPlay('打开成长向导')
    this.ShowWithNoneSound()
    for (const sprite of [this.light, this.life]) Object.assign(sprite.scale(0.2), { rotation: 0, alpha: 1 })
    const grown = { scaleX: 1, scaleY: 1 }
    tweens.to(this.light, { ...grown, rotation: 360 }, 1000, { ease: 'backOut' })
    tweens.to(this.life, grown, 1000, { ease: 'backOut', caller: this, complete: this.fly })
  }

  private fly(): void {
    this.light.visible = false
    const arrived = () => fire('LIFEBTNGUIDE_ANIMATION_FINISH')
    tweens.to(this.life, { x: 680, y: -50 }, 500, { caller: this, complete: arrived })
  }
}
