import type { ItemData } from '../data/records.ts'

/** Items of one kind in the bag. An entry has a record of its own, so that changing it leaves the table alone. */
export class ItemInfo {
  count = 1
  readonly data: ItemData

  constructor(data: ItemData) {
    this.data = structuredClone(data)
  }
}
