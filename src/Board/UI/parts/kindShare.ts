import type { PetData } from '../../../data/records.ts'

/** Jewels for the first time that a kind of pet is shown to friends: the longer it took to raise, the more. */
export function kindShareAward(kind: PetData): number {
  if (kind.isChild()) return 5
  return kind.isYouth() ? 8 : 10
}
