import { NPCAnimationType } from '../../../animation/npcKeys.ts'
import { AnimationType } from '../../../animation/petKeys.ts'
import type { AwardObjectInfo } from '../../../core/AwardObjectInfo.ts'
import { Constant } from '../../../core/Constant.ts'
import { ItemInfo } from '../../../core/ItemInfo.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { DataManager } from '../../../data/DataManager.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import type { FoodData } from '../../../data/records.ts'
import { credit, foodAward } from '../../../data/rules/awards.ts'
import { giveAward } from '../../../sim/idioms/index.ts'
import type { Outpost } from '../../town/shops/OnNongchangShopEvent.ts'
import { afford } from '../../town/shops/paying.ts'
import { FarShopEvent } from './FarShopEvent.ts'

/** Every find from the beach turns out to be a sleep fruit. */
const sleepFruit = () => LocalDataReader.getInstance().getFoodDataById(Constant.SLEEP_FURIT_INDEX) as FoodData

/** The shop of the island. Its keeper also knows what the things are that were dug up on the beach. */
export class OnShatanShopEvent extends FarShopEvent {
  override event = PEvent.OnShatanShop
  protected override readonly shop: Outpost = {
    place: Place.ShatanShop,
    keeper: 41,
    greeting: 'shatanshop1',
    bought: '购买商品+1',
    ad: '海岛食物广告奖励',
    load: 'InitShopPanel',
    show: 'ShowShatanShopPanel',
    reopen: 'ReopenShatanShopPanel',
    hide: 'HideShopPanel',
    close: 'CloseShopPanel',
  }

  protected override answers() {
    return { ...super.answers(), SHOP_CHECK_ITEM_CLICK: this.onCheckItemClick }
  }

  onCheckItemClick(find?: ItemInfo | null): void {
    if (!find || this.isFull(DataManager.getInstance().countOfFood(sleepFruit()))) return
    const amount = find.data.money
    afford(this, { currency: 'money', amount }, '购买玩具', (charge) => {
      const data = DataManager.getInstance()
      if (charge) data.setPlayerMoney(-amount, '鉴定')
      data.UseItem(new ItemInfo(find.data), '鉴定')
      this.appraise()
    })
  }

  /** The player has the treasure as soon as it is paid for. The show only reveals it. */
  private appraise(): void {
    const treasure = foodAward(sleepFruit(), 1, '鉴定')
    credit(treasure)
    this.HideShopPanel()
    this.hold('find', () => this.bgManager.hideBgSprite())
    this.once('GAME_ITEM_FALL_FINISH', () => {
      this.bgManager.showCheckItemAnimation()
      this.loop(this.npcManager, NPCAnimationType.CheckItem, 1, () => this.reveal(treasure))
    })
    this.bgManager.showBgItemFall('checkItem')
  }

  private reveal(treasure: AwardObjectInfo): void {
    const { petManager, npcManager, bgManager } = this
    this.free('find')
    this.loop(npcManager, NPCAnimationType.HappyLeft)
    this.hold('treasure', () => bgManager.HideItemFallSprite())
    bgManager.showShineFallSprite(String(Constant.SLEEP_FURIT_INDEX))
    this.loop(petManager, AnimationType.SurpirseBottomRight, 2, () => {
      this.loop(petManager, AnimationType.NormalRight)
      giveAward(this, treasure, this.putAway)
    })
  }

  private putAway(): void {
    this.free('treasure')
    this.ReopenShopPanel()
  }
}
