import type { ItemData } from '../data/records.ts'

/** Items of one kind, in the bag or on their way there. An entry has a record of its own, so that changing it leaves the table alone. */
export class ItemInfo {
  readonly count: number
  readonly data: ItemData

  constructor(data: ItemData, count = 1) {
    this.count = count
    this.data = structuredClone(data)
  }
}
