import { fire } from '../../core/fire.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import { OutShopItemBox } from './Item/OutShopItemBox.ts'
import { SellItem2 } from './Item/SellItem2.ts'
import { Stall } from './parts/Stall.ts'

const tabs = {
  itemBtn3: { content: 'shopItemList', event: 'SHOP_ITEM_TAB_CLICK' },
  foodBtn3: { content: 'shopFoodList', event: 'SHOP_FOOD_TAB_CLICK' },
  sellBtn3: { content: 'shopSellList', event: 'SHOP_SELL_TAB_CLICK' },
} as const

/** Small shops outside: the pedlar with his car, and the flea market in the park. */
export class OutShopPanelLogic extends Stall<keyof typeof tabs> {
  constructor() {
    super({
      tabs,
      slots: [
        { x: 50, y: -82 },
        { x: 240, y: -82 },
        { x: 430, y: -82 },
      ],
      rows: { goods: OutShopItemBox, wanted: SellItem2 },
      opened: '打开小贩',
    })
  }

  ShowOutShopPanel(): void {
    const reader = LocalDataReader.getInstance()
    const wares = { goods: reader.getOutShopItemDatas(), foods: reader.getFoodDatas('outboss') }
    this.write('titleText', '移动小贩')
    this.open(wares, ['itemBtn3', 'foodBtn3'])
  }

  ShowPartMarkPanel(): void {
    const reader = LocalDataReader.getInstance()
    const wares = { goods: reader.getPartShopItemDatas(), wanted: reader.getPartShopSellItemDatas() }
    this.write('titleText', '跳蚤市场')
    this.open(wares, ['itemBtn3', 'sellBtn3'])
  }

  Reopen(): void {
    this.RefreshMoney()
    this.Show()
  }

  protected override onTabClick(chosen: keyof typeof tabs): void {
    fire('BUTTON_SOUND')
    super.onTabClick(chosen)
  }
}
