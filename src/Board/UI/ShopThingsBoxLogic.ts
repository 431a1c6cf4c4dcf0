import { Constant } from '../../core/Constant.ts'
import { fire } from '../../core/fire.ts'
import { EggData } from '../../data/EggData.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import { CanGetShopThing } from '../../data/rules/purchases.ts'
import { PieceDrawBox } from './parts/PieceDrawBox.ts'

/** The draw of accessories. */
export class ShopThingsBoxLogic extends PieceDrawBox {
  constructor() {
    super({
      period: Constant.SHOP_THING_REFRESH_TIME,
      last: () => EggData.playerInfo.shopThingDate,
      isFree: CanGetShopThing,
      today: () => EggData.playerInfo.todayRollThingCount,
      paid: (piece) => fire('SHOPTHING_CLICK', piece),
      free: (piece) => fire('SHOPTHING_AD_CLICK', piece),
      help: 'SHOPTHING_QM_CLICK',
      poster: 'secondui/shop/paper2.png',
      pool: () => LocalDataReader.getInstance().getClothShopThingsData(),
      opened: '打开饰品商店',
      ad: '饰品抽奖奖励',
    })
  }
}
