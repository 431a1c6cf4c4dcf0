import { fire } from '../../../core/fire.ts'
import type { ItemInfo } from '../../../core/ItemInfo.ts'
import type { Label, Picture } from '../../../engine/index.ts'
import { fitPicture } from '../parts/fitPicture.ts'
import { iconOf } from '../parts/goods.ts'
import { ViewRow } from '../parts/ViewRow.ts'

const iconSide = 120

/** An item in the bag, and how many there are of it. Where items are chosen for something, only the tap says another thing. */
export class BagItem extends ViewRow<ItemInfo> {
  private readonly sprite = this.get<Picture>('sprite')
  private readonly spriteName = this.get<Label>('spriteName')
  private readonly countText = this.get<Label>('countText')

  constructor() {
    super('BingxiangItemBox')
    this.bg.on('click', this, this.OnClick)
    this.feelPress(this.bg)
  }

  OnClick(): void {
    fire('BAGITEM_CLICK', this.dataSource)
  }

  protected draw({ data, count }: ItemInfo): void {
    fitPicture(this.sprite, iconOf(data.image, 'toy'), iconSide)
    this.spriteName.text = data.name
    this.countText.text = count
  }
}
