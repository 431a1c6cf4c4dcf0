/** Wide and high: a door or an animal, which has no name that a hand could cover. */
const large = 180

/** From which side a hand comes: 1 is the right one. Where the screen ends there, it comes from the left. */
export type Side = 1 | -1

export const sideOf = (x: number): Side => (x > farthest ? -1 : 1)

/** Where the tip of a hand from the right can be, and the hand is still on the screen. */
export const farthest = 655

/** At the upper corner of a panel a hand lies above it, and covers nothing that is in it. */
export const liesAbove = (x: number, y: number): boolean => x > farthest && y < 300

/**
 * Where a pointing hand touches a control of a size, from its middle: at the lower corner of what has words on it. On an icon
 * it reaches down between its name and that of the neighbour.
 */
export function fingertip(width: number, height: number, side: Side): { x: number; y: number } {
  if (width === 0 || Math.min(width, height) > large) return { x: 0, y: 0 }
  const hasName = width > 112 && width < 140 && width < 1.6 * height
  if (hasName) return { x: side * 26, y: -8 }
  return { x: side * Math.max(16, width * 0.46 - 14), y: Math.min(height * 0.24, 40) }
}
