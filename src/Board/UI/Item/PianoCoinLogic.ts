import { fire } from '../../../core/fire.ts'
import { type Box, Script, tweens } from '../../../engine/index.ts'

/** A coin that lies free on the piano: it bobs until it is taken or has gone by. */
export class PianoCoinLogic extends Script {
  /** The row in which it lies. */
  row = 0
  /** It was taken. */
  click = false
  protected readonly event: 'PIANO_COIN_SPRITE_CLICK' | 'PIANO_COIN_CLICK' = 'PIANO_COIN_SPRITE_CLICK'
  protected readonly bobTime: number = 300
  private coinSprite!: Box

  override onAwake(): void {
    this.coinSprite = this.owner.get('coinSprite')
    this.owner.on('press', this, this.onClick)
  }

  Show(row: number): void {
    this.row = row
    this.click = false
    this.coinSprite.scale(1).visible = true
    this.owner.visible = true
    this.bob(210)
  }

  /** The coin goes to the player. */
  ShowClick(taken?: () => void): void {
    this.click = true
    const complete = () => {
      this.coinSprite.visible = false
      taken?.()
    }
    tweens.to(this.coinSprite, { scaleX: 0.2, scaleY: 0.2 }, 100, { complete })
  }

  Hide(): void {
    tweens.stop(this.coinSprite)
    this.owner.visible = false
  }

  private bob(y: number): void {
    const complete = () => this.bob(400 - y)
    tweens.to(this.coinSprite, { y }, this.bobTime, { ease: 'backOut', complete })
  }

  private onClick(): void {
    fire('MONEY_SOUND')
    fire(this.event, this)
  }
}
