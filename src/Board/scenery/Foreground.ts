import type { Place } from '../../core/Place.ts'
import type { Picture } from '../../engine/index.ts'
import { nearThings } from './places.ts'
import { SceneryPart } from './SceneryPart.ts'

const side = 750
const hanging = ['bough', 'drape', 'palm']

/** The large soft thing in a corner before everything else. */
export class Foreground extends SceneryPart {
  private readonly sprite = this.layer.get<Picture>('nearSprite')

  show(place: Place): void {
    const near = nearThings[place]
    this.sprite.visible = near !== undefined
    if (!near) return
    const [name = '', corner] = near.split(' ')
    this.sprite.skin = `mainui/near/${name}.png`
    const isLeft = corner === 'left'
    // drawn for the left
    this.sprite.scale(isLeft ? 1 : -1, 1)
    this.sprite.pos(isLeft ? 0 : side, hanging.includes(name) ? 0 : side - 250)
  }

  override leave(): void {
    this.sprite.visible = false
  }
}
