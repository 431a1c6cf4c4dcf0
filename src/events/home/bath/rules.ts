/** A pet that needs no bath at all. */
export const CLEAN = 30

/** A pet that was nearly clean gets nothing for a bath, and only one that was really dirty has it counted. */
const [WORTH, DIRTY] = [0.1, 0.5]

interface BathReward {
  experience: number
  coins: number
  /** It counts for the day's task, and for what becomes of the pet. */
  counts: boolean
}

/** `shower` is what the need was before the bath. */
export function rewardOf(shower: number): BathReward | null {
  const dirt = (CLEAN - shower) / CLEAN
  return dirt > WORTH ? { experience: 0.3 * dirt, coins: Math.round(15 * dirt), counts: dirt > DIRTY } : null
}

/** A pet cleaner than this only plays with the foam: nothing is rinsed off. */
const FRESH = 20

interface Foam {
  path: string
  image: string
  rinses: boolean
}

const foam = (name: string, image: string): Foam => ({
  path: `mainui/ImageAnimationTu/${name}.ani`,
  image: `backg/${image}.png`,
  rinses: true,
})

/** From the first lather to the last bubbles. */
export const foams = [foam('BathPao3', 'm4'), foam('BathPao2', 'm3'), foam('BathPao', 'm1')] as const

/** What a stroke leaves on the pet after so many others. */
export function foamOf(strokes: number, shower: number): Foam {
  if (shower >= FRESH) return { ...foams[2], rinses: false }
  if (strokes < 5) return foams[0]
  return strokes < 10 ? foams[1] : foams[2]
}
