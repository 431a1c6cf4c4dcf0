import type { Method } from '../engine/index.ts'

/** One registration on the bus, as its owner remembers it. */
export class ListernInfo {
  constructor(
    readonly eventS: string,
    readonly caller: object,
    readonly listener: Method,
  ) {}
}
