import { fire } from '../../../core/fire.ts'
import { BagItem } from './BagItem.ts'

/** A toy or a ring that can come along on a trip. */
export class ToyItem extends BagItem {
  override OnClick(): void {
    fire('BUTTON_SOUND')
    if (this.dataSource) fire('TOYPANEL_ITEM_CLICK', this.dataSource)
  }
}
