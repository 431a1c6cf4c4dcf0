import type { Method } from '../engine/index.ts'
import type { Events } from './Payloads.ts'

/** One registration on the bus, as its owner remembers it. */
export class ListernInfo {
  constructor(
    readonly eventS: keyof Events,
    readonly caller: object,
    readonly listener: Method,
  ) {}
}
