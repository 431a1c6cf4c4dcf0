import type { FoodInfo } from '../../../core/FoodInfo.ts'
import { fire } from '../../../core/fire.ts'
import { DataManager } from '../../../data/DataManager.ts'
import { iconOf } from '../../../data/iconOf.ts'
import { CountedRow } from '../parts/CountedRow.ts'

/** A food in the fridge. */
export class BingxiangItem extends CountedRow<FoodInfo> {
  constructor() {
    super()
    this.onTap(({ data }) => fire('BINGXIANGITEM_CLICK', data))
  }

  protected draw({ data }: FoodInfo): void {
    this.write(iconOf(data.image, 'food'), data.name, DataManager.getInstance().countOfFood(data))
  }
}
