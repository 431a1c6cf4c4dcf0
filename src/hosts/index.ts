import type { Host } from './Host.ts'

let current: Host | null = null

/** What the game runs in. */
export function host(): Host {
  if (!current) throw new Error('the game has no host yet: setHost comes first')
  return current
}

export function setHost(next: Host): void {
  current = next
}
