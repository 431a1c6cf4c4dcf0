import { DispatchManager } from '../../../core/DispatchManager.ts'
import { BagItem } from './BagItem.ts'

/** A toy or a ring that can come along on a trip. */
export class ToyItem extends BagItem {
  override OnClick(): void {
    DispatchManager.getInstance().Event('BUTTON_SOUND')
    DispatchManager.getInstance().Event('TOYPANEL_ITEM_CLICK', this.dataSource)
  }
}
