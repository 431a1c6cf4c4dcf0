import { guarded } from '../faults.ts'
import { Box } from './Box.ts'

/**
 * A view that is an instance of its own class: the nodes that its document names become fields of it. Its `onEnable` runs
 * before that of the scripts attached to it.
 */
export abstract class Scene extends Box {
  onAwake?(): void
  onEnable?(): void
  onDisable?(): void
  onDestroy?(): void

  override enterStage(): void {
    if (!this.isOnStage) guarded(`onEnable of ${this.constructor.name}`, () => this.onEnable?.())
    super.enterStage()
  }

  override leaveStage(): void {
    if (this.isOnStage) guarded(`onDisable of ${this.constructor.name}`, () => this.onDisable?.())
    super.leaveStage()
  }

  protected override release(): void {
    guarded(`onDestroy of ${this.constructor.name}`, () => this.onDestroy?.())
  }
}
