import { Constant } from '../../core/Constant.ts'
import { DataManager } from '../../data/DataManager.ts'
import { EggData } from '../../data/EggData.ts'
import { Carousel } from './parts/Carousel.ts'

/** The accessories in the wardrobe. */
export class BagThingsBoxLogic extends Carousel {
  constructor() {
    super({
      mirror: 2,
      pieces: () => DataManager.getInstance().getBagThingsInfo(),
      worn: () => EggData.petInfo.thingsID,
      tryOn: (mirror, thing) => mirror.showThing(thing),
      mark: Constant.THING,
      chosen: 'BAG_THING_ITEM_CLICK',
      opened: '打开饰品',
      nodes: {
        choose: 'bagThingsBtn',
        right: 'thingsRightBtn',
        left: 'thingsLeftBtn',
        name: 'thingsName',
        worn: 'thingsSelectSprite',
        lock: 'thingLockBtn',
      },
    })
  }
}
