import type { Box } from '../../engine/index.ts'
import { SceneryPart } from './SceneryPart.ts'
import type { SceneSprite } from './SceneSprite.ts'

/** A part that shows things on one of the sprites that a layer's parts share. */
export abstract class ThingPart extends SceneryPart {
  constructor(
    layer: Box,
    protected readonly thing: SceneSprite,
  ) {
    super(layer)
  }
}
