import { lookups } from './lookups.ts'

/** The text of a key in the player's language; the empty text when the table lacks it. */
export function LocalString(key: string): string {
  return lookups.text(key)
}
