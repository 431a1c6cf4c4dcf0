import type { PEvent } from '../../../src/core/PEvent.ts'
import { EventManager } from '../../../src/sim/EventManager.ts'

/** A goal for `Play.until`: the pet is busy with one of these. */
export const isRunning =
  (...kinds: readonly PEvent[]) =>
  (): boolean => {
    const { curEvent } = EventManager.getInstance()
    return curEvent !== null && kinds.includes(curEvent.event)
  }
