import { DataManager } from '../../data/DataManager.ts'
import { attend } from '../../events/idioms/attend.ts'
import { Act } from '../../sim/Act.ts'
import { BoardUI } from '../BoardUI.ts'
import type { BoradLogic } from '../BoradLogic.ts'

export const data = (): DataManager => DataManager.getInstance()
/** The open board. */
export const board = (): BoardUI => BoardUI.instance

/**
 * One concern of the board's controller: it answers the buttons and panels of its kind, as long as the board is open. A panel
 * that it opens has its answers in a slot of its own, and they go with the panel.
 */
export abstract class Concern extends Act {
  constructor(protected readonly logic: BoradLogic) {
    super()
  }

  /** The board opens. */
  Init(): void {}

  /** The main screen is there; from now on its buttons answer. */
  InitMainUIListrner(): void {}

  /** Hears events until the slot is freed. */
  protected attend(slot: string, answers: Parameters<typeof attend>[2]): void {
    attend(this, slot, answers)
  }
}
