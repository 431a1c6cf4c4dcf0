import type { FoodData } from '../data/records.ts'

/** Foods of one kind, in the fridge or on their way there. */
export class FoodInfo {
  readonly count: number
  readonly data: FoodData

  constructor(data: FoodData, count = 1) {
    this.count = count
    this.data = data
  }
}
