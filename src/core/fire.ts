import { DispatchManager } from './DispatchManager.ts'
import type { Events, Payload } from './Payloads.ts'

/** Announces something on the bus; `Event` tells how a payload arrives. */
export const fire = <Name extends keyof Events>(name: Name, ...payload: Payload<Name>): void =>
  DispatchManager.getInstance().Event(name, ...payload)
