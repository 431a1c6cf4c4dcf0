import type { FoodData } from '../data/records.ts'

/** Foods of one kind in the bag. */
export class FoodInfo {
  count = 1

  constructor(readonly data: FoodData) {}
}
