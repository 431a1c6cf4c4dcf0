// What shops buy from the player.

import { Constant } from '../../core/Constant.ts'
import type { ItemInfo } from '../../core/ItemInfo.ts'
import { EggData } from '../EggData.ts'
import { SetChange } from './saved.ts'

/**
 * Shares that the flea market takes in a day. The player chooses the day by its price, and so can hardly lose: any number of
 * them would be coins without end.
 */
const MOST_SHARES = 3

/** Of the price at which a shop sells such things itself. */
const SHARE_OF_PRICE = 1 / 4

/** Takes things out of the bag and tells what the shop pays. What it does not want, or the bag does not hold, is not sold. */
export function SellItem({ data, count }: ItemInfo): number {
  const held = EggData.bagModel.getBagItemInfo().get(data.id)?.count ?? 0
  const isStock = data.id === Constant.STOCK_ITEM_ID
  const sold = Math.min(count, held, isStock ? MOST_SHARES : held)
  EggData.bagModel.UseItem({ data, count: sold })
  SetChange()
  return sold * (isStock ? EggData.playerInfo.stockeSellPrice : Math.round(data.money * SHARE_OF_PRICE))
}
