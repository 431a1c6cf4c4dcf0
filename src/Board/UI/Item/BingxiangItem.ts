import type { FoodInfo } from '../../../core/FoodInfo.ts'
import { DataManager } from '../../../data/DataManager.ts'
import type { Label, Picture } from '../../../engine/index.ts'
import { fitPicture } from '../parts/fitPicture.ts'
import { iconOf } from '../parts/goods.ts'
import { ViewRow } from '../parts/ViewRow.ts'

const iconSide = 120

/** A food in the fridge, and how many there are of it. */
export class BingxiangItem extends ViewRow<FoodInfo> {
  private readonly sprite = this.get<Picture>('sprite')
  private readonly spriteName = this.get<Label>('spriteName')
  private readonly countText = this.get<Label>('countText')

  constructor() {
    super('BingxiangItemBox')
    this.announceTap('BINGXIANGITEM_CLICK', ({ data }) => data)
    this.feelPress(this.bg)
  }

  protected draw({ data }: FoodInfo): void {
    fitPicture(this.sprite, iconOf(data.image, 'food'), iconSide)
    this.spriteName.text = data.name
    this.countText.text = DataManager.getInstance().countOfFood(data)
  }
}
