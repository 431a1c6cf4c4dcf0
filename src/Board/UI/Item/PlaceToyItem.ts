import { fire } from '../../../core/fire.ts'
import { BagItem } from './BagItem.ts'

/** A toy that can be put out in the back garden. */
export class PlaceToyItem extends BagItem {
  override OnClick(): void {
    if (this.dataSource) fire('PLACE_TOY_ITEM_CLICK', this.dataSource)
  }
}
