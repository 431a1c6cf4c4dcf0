import type { PetBodyInfo } from '../data/PetBodyInfo.ts'

/** One generation in the family records. */
export class DaisInfo {
  /** The pet, its partner and, when there is one, a third. */
  bodys: PetBodyInfo[] = []
  /** Its place within its family, from 0. */
  dai = 0
  /** Whether it is the living one. */
  cur = false
  /** Its place over all families, from 0. */
  id = 0
}
