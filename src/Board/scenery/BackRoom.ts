import type { Box, Picture } from '../../engine/index.ts'
import { SceneryPart } from './SceneryPart.ts'
import type { SceneSprite } from './SceneSprite.ts'

/** The furniture behind the actors. One piece of a room stands on the layer's first sprite. */
export class BackRoom extends SceneryPart {
  private readonly bedSprite = this.layer.get<Picture>('bedSprite')
  private readonly chair2 = this.layer.get<Picture>('chair2')
  private readonly chair1_r = this.layer.get<Picture>('chair1_r')

  constructor(
    layer: Box,
    private readonly sprite: SceneSprite,
  ) {
    super(layer)
  }

  showBed(): void {
    this.bedSprite.visible = true
  }

  showKitchen(): void {
    this.sprite.show('chair1')
    this.chair2.visible = true
  }

  hideKitchen(): void {
    this.sprite.hide()
    this.chair2.visible = false
  }

  showResturant(): void {
    this.chair1_r.skin = 'backg/bgrestin1.png'
    this.chair1_r.visible = true
    this.sprite.show('chair2_r')
  }

  hideResturant(): void {
    this.chair1_r.visible = false
    this.sprite.hide()
  }

  /** The quilt behind the pet. */
  showBeizi(): void {
    this.sprite.show('beiziSprite2')
  }

  hideBeizi(): void {
    this.sprite.hide()
  }

  override leave(): void {
    this.bedSprite.visible = this.chair2.visible = this.chair1_r.visible = false
  }
}
