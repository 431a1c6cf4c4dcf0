import { Constant } from '../../core/Constant.ts'
import { fire } from '../../core/fire.ts'
import { EggData } from '../../data/EggData.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import { CanGetShopCloth } from '../../data/rules/purchases.ts'
import { PieceDrawBox } from './parts/PieceDrawBox.ts'

/** The draw of clothes. */
export class ShopClothesBoxLogic extends PieceDrawBox {
  constructor() {
    super({
      period: Constant.SHOP_CLOTH_REFRESH_TIME,
      last: () => EggData.playerInfo.shopClothDate,
      isFree: CanGetShopCloth,
      today: () => EggData.playerInfo.todayRollClothCount,
      paid: (piece) => fire('SHOPCLOTHES_CLICK', piece),
      free: (piece) => fire('SHOPCLOTHES_AD_CLICK', piece),
      help: 'SHOPCLOTHES_QM_CLICK',
      poster: 'secondui/shop/paper1.png',
      pool: () => LocalDataReader.getInstance().getShopClothesData(),
      opened: '打开衣服商店',
      ad: '衣服抽奖奖励',
    })
  }
}
