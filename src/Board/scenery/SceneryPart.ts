import { DispatchManager } from '../../core/DispatchManager.ts'
import { type Box, timers, tweens } from '../../engine/index.ts'

/** One concern of a scenery layer. What it starts ends with the layer. */
export abstract class SceneryPart {
  /** The layer's node, under which each part finds its own. */
  constructor(protected readonly layer: Box) {}

  /** Another place is about to be shown. */
  leave(): void {}

  end(): void {
    DispatchManager.getInstance().OffAll(this)
    timers.clearAll(this)
    tweens.stop(this)
  }
}
