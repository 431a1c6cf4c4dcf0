import { fire } from '../../../core/fire.ts'
import { BagItem } from './BagItem.ts'

/** Feed that can be put out in the back garden. */
export class PlaceFoodItem extends BagItem {
  override OnClick(): void {
    if (this.dataSource) fire('PLACE_FOOD_ITEM_CLICK', this.dataSource)
  }
}
