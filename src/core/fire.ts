import { DispatchManager } from './DispatchManager.ts'
import type { EEvent } from './EEvent.ts'

/** Announces something on the bus; `Event` tells how a payload arrives. */
export const fire = (name: EEvent, payload?: unknown): void => DispatchManager.getInstance().Event(name, payload)
