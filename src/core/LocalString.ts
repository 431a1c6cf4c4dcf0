import type { texts } from '../../content/texts.ts'
import { lookups } from './lookups.ts'

export type TextKey = keyof typeof texts

/** The text of a key in the player's language. */
export function LocalString(key: TextKey): string {
  return lookups.text(key)
}
