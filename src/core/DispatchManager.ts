import { Emitter, type Method } from '../engine/Emitter.ts'
import type { Answers, Events, Listener, Payload } from './Payloads.ts'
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
  Event<Name extends keyof Events>(eventId: Name, ...[data]: Payload<Name>): void {
    if (data === undefined) this.emitter.emit(eventId)
    else if (Array.isArray(data)) this.emitter.emit(eventId, ...data)
    else this.emitter.emit(eventId, data)
  }

  On<Name extends keyof Events, const Bound extends readonly unknown[] = []>(
    eventId: Name,
    caller: object,
    listener: Listener<Name, Bound>,
    data?: Bound,
  ): void {
    this.emitter.on(eventId, caller, listener, data)
  }

  /** For the next firing only. */
  Once<Name extends keyof Events, const Bound extends readonly unknown[] = []>(
    eventId: Name,
    caller: object,
    listener: Listener<Name, Bound>,
    data?: Bound,
  ): void {
    this.emitter.once(eventId, caller, listener, data)
  }

  /** Registers answers to several events; the result drops them again. */
  OnAll(caller: object, answers: Answers): () => void {
    const each = Object.entries(answers)
    for (const [name, answer] of each) this.emitter.on(name, caller, answer)
    return () => {
      for (const [name, answer] of each) this.emitter.off(name, caller, answer)
    }
  }

  Off(eventId: keyof Events, caller: object, listener: Method): void {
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
