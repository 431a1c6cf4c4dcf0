import { Constant } from '../../../core/Constant.ts'
import { draw } from '../../../core/chance.ts'

/** In how many of ten cases each medicine helps: against dizziness, stomach ache and toothache. */
export const odds: Readonly<Record<number, readonly number[]>> = {
  [Constant.MEDICINE_ID1]: [8, 7, 6],
  [Constant.MEDICINE_ID2]: [7, 8, 6],
  [Constant.MEDICINE_ID3]: [10, 10, 10],
}

/** Whether a medicine helps this time. `sick` is what the pet has, counted from 1. */
export function helps(medicine: number, sick: number): boolean {
  return draw(10) < (odds[medicine]?.[sick - 1] ?? 1)
}
