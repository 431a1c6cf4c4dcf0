// The host's storage can be full or forbidden. The game is played all the same.

import { host } from '../../hosts/index.ts'

/** For what the game can do without: "cannot be read" and "nothing there" are the same here. */
export function recall(key: string): string | null {
  try {
    return host().storage.get(key)
  } catch {
    return null
  }
}

/** Whether it was stored. */
export function store(key: string, text: string): boolean {
  try {
    host().storage.set(key, text)
    return true
  } catch {
    return false
  }
}

export function forget(key: string): void {
  try {
    host().storage.remove(key)
  } catch {
    // the entry stays
  }
}
