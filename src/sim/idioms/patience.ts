import type { Signal } from '../../core/Payloads.ts'
import { type Method, timers } from '../../engine/index.ts'
import type { Act } from '../Act.ts'

/** Milliseconds after which the story goes on without what it waits for. */
export const PATIENCE = 10_000

/** Goes on at the next firing of an event that a file may keep from coming, or without it. */
export function onceOrLater(act: Act, name: Signal, then: Method): void {
  const next = () => {
    timers.clear(act, next)
    act.free(name)
    then.call(act)
  }
  act.once(name, next)
  timers.once(PATIENCE, act, next)
}
