import { Emitter, type Method } from '../engine/Emitter.ts'
import { instanceOf } from './run.ts'

/**
 * The bus on which components announce what happened. Delivery is synchronous; `Emitter` has the rules.
 *
 * The class is also a global, so that the phone shell can fire names on the one instance.
 */
export class DispatchManager {
  private emitter!: Emitter

  static getInstance(): DispatchManager {
    return instanceOf(DispatchManager, (bus) => bus.Init())
  }

  Init(): void {
    this.emitter = new Emitter()
    Object.assign(globalThis, { DispatchManager })
  }

  /**
   * Fires a name. Listeners get their bound values, then the payload: nothing for none, a list's elements one by one,
   * anything else as one value. A list that must arrive whole is wrapped in another.
   */
  Event(eventId: string, data?: unknown): void {
    if (data === undefined) this.emitter.emit(eventId)
    else if (Array.isArray(data)) this.emitter.emit(eventId, ...data)
    else this.emitter.emit(eventId, data)
  }

  On(eventId: string, caller: object, listener: Method, data?: readonly unknown[]): void {
    this.emitter.on(eventId, caller, listener, data)
  }

  /** For the next firing only. */
  Once(eventId: string, caller: object, listener: Method, data?: readonly unknown[]): void {
    this.emitter.once(eventId, caller, listener, data)
  }

  Off(eventId: string, caller: object, listener: Method): void {
    this.emitter.off(eventId, caller, listener)
  }

  /** Removes everything that a caller registered. Whoever is stopped or destroyed ends with this. */
  OffAll(caller: object): void {
    this.emitter.offAll(caller)
  }

  /** Whether anybody would hear it now. */
  Hears(eventId: string): boolean {
    return this.emitter.has(eventId)
  }

  /** How many registrations stand: what a leak test counts. */
  get size(): number {
    return this.emitter.size
  }
}
