import { Emitter, type Method } from '../src/engine/Emitter.ts'

/** What the parts of the ranking tell each other. */
export class OpenDataDispatcher {
  private static instance: OpenDataDispatcher | null = null
  private emitter!: Emitter

  static getInstance(): OpenDataDispatcher {
    if (!OpenDataDispatcher.instance) {
      OpenDataDispatcher.instance = new OpenDataDispatcher()
      OpenDataDispatcher.instance.Init()
    }
    return OpenDataDispatcher.instance
  }

  Init(): void {
    this.emitter = new Emitter()
  }

  Event(name: string, payload?: unknown): void {
    this.emitter.emit(name, payload)
  }

  On(name: string, caller: object, method: Method, bound: readonly unknown[] = []): void {
    this.emitter.on(name, caller, method, bound)
  }

  Once(name: string, caller: object, method: Method, bound: readonly unknown[] = []): void {
    this.emitter.once(name, caller, method, bound)
  }

  Off(name: string, caller: object, method: Method): void {
    this.emitter.off(name, caller, method)
  }
}
