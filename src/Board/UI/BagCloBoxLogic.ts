import { Constant } from '../../core/Constant.ts'
import { DataManager } from '../../data/DataManager.ts'
import { EggData } from '../../data/EggData.ts'
import { Carousel } from './parts/Carousel.ts'

/** The clothes in the wardrobe. */
export class BagCloBoxLogic extends Carousel {
  constructor() {
    super({
      mirror: 1,
      pieces: () => DataManager.getInstance().getBagClothInfo(),
      worn: () => EggData.petInfo.clothesID,
      tryOn: (mirror, clothes) => mirror.showClothes(clothes),
      mark: Constant.CLOTHES,
      chosen: 'BAG_CLOTHES_ITEM_CLICK',
      opened: '打开衣服',
      nodes: {
        choose: 'bagClothesBtn',
        right: 'clothesRightBtn',
        left: 'clothesLeftBtn',
        name: 'clothesName',
        worn: 'clothesSelectSprite',
        lock: 'clothesLockBtn',
      },
    })
  }
}
