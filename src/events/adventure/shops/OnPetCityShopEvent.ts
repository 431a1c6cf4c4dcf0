import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import type { Outpost } from '../../town/shops/OnNongchangShopEvent.ts'
import { FarShopEvent } from './FarShopEvent.ts'

export class OnPetCityShopEvent extends FarShopEvent {
  override event = PEvent.OnPetCityShop
  protected override readonly shop: Outpost = {
    place: Place.PetCitygShop,
    keeper: 45,
    greeting: 'petcityshop1',
    bought: '购买商品+1',
    ad: '宠物园食物广告奖励',
    load: 'InitShopPanel',
    show: 'ShowPetCityShopPanel',
    reopen: 'ReopenShopPanel',
    hide: 'HideShopPanel',
    close: 'CloseShopPanel',
  }
}
