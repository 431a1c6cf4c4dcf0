// What the menus and shops show of their goods, and what the events charge for it.

import { draw } from '../../../core/chance.ts'
import { EggData } from '../../../data/EggData.ts'
import type { FoodData } from '../../../data/records.ts'
import { IsUnlockFood } from '../../../data/rules/purchases.ts'

/** Pictures of the currencies, by the fields in which tables and records keep amounts of them. */
export const currencies = {
  money: 'mainui/common/hb_gold.png',
  gold: 'mainui/common/hb_jewel.png',
} as const

export interface Price {
  currency: keyof typeof currencies
  amount: number
}

/** The small picture of something lies beside the large one, in a folder of its own. */
export function iconOf(image: string, large: 'food' | 'toy'): string {
  return image.replace(large, 'icon')
}

/** What a food costs. Without a price it is to be had for an ad. */
export function priceOf({ ad, money, gold }: Pick<FoodData, 'ad' | 'money' | 'gold'>): Price | null {
  if (ad === 1) return null
  if (money > 0) return { currency: 'money', amount: money }
  return gold > 0 ? { currency: 'gold', amount: gold } : null
}

/** Whether a food is still above the player, who has not paid to have it sooner either. */
export function isLocked(food: FoodData): boolean {
  return food.level > EggData.playerInfo.level && !IsUnlockFood(food)
}

/** A menu gives up after so many draws: some positions come twice. */
const MOST_DRAWS = 11

/**
 * Draws the foods of a menu that cost an ad today, about one in so many. The records themselves are marked: the row shows
 * the mark, and the event that serves the food goes by it.
 */
export function drawAdFoods(foods: readonly FoodData[], oneIn: number, { sparesFirst = false } = {}): void {
  const wanted = Math.round(foods.length / oneIn)
  const free = new Set<number>()
  for (let draws = 0; draws < MOST_DRAWS && free.size < wanted; draws++) {
    const position = draw(foods.length)
    if (position > 0 || !sparesFirst) free.add(position)
  }
  for (const [position, food] of foods.entries()) food.ad = free.has(position) ? 1 : 0
}
