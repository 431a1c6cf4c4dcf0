import { timers } from '../../../engine/index.ts'
import { above } from '../../../sim/above.ts'
import type { Hint } from './rules.ts'

/** Milliseconds between two hints. */
const PACE = 800

/**
 * Hints rise one after another, each in its turn, until their owner's timers end. The board's own outlive a meal. Gives the
 * milliseconds that they take: an open panel would hide them.
 */
export function showHints(hints: readonly (Hint | null)[], owner: object = above.board()): number {
  for (const [turn, hint] of hints.entries())
    if (hint) timers.after(turn * PACE, owner, () => above.board().InitHeartHintShow(hint.text, hint.kind))
  return hints.length * PACE
}
