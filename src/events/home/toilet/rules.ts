/** A pet that does not have to go at all. */
export const RELIEVED = 70

/** The longer it waited, the more it is worth to have gone. `cesuo` is what the need was before. */
export function rewardOf(cesuo: number): { experience: number; coins: number } {
  const relief = (RELIEVED - cesuo) / RELIEVED
  return { experience: 0.7 * relief, coins: Math.round(15 * relief) }
}
