/**
 * Fires on the bus as the phone shell does: any name with anything, and nobody checks it. For tables of cases, and for
 * records of which only a part matters; where the compiler can check them, tests use the game's own `fire`.
 */
export function fire(name: string, payload?: unknown): void {
  const shared = (globalThis as unknown as { DispatchManager: { getInstance(): ShellBus } }).DispatchManager
  shared.getInstance().Event(name, payload)
}

interface ShellBus {
  Event(name: string, payload: unknown): void
}
