// What the menus and shops offer today.

import { hasAds } from '../../core/ads.ts'
import { draw } from '../../core/chance.ts'
import { EggData } from '../live.ts'
import type { FoodData } from '../records.ts'
import { IsUnlockFood } from './purchases.ts'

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
  const wanted = hasAds() ? Math.round(foods.length / oneIn) : 0
  const free = new Set<number>()
  for (let draws = 0; draws < MOST_DRAWS && free.size < wanted; draws++) {
    const position = draw(foods.length)
    if (position > 0 || !sparesFirst) free.add(position)
  }
  for (const [position, food] of foods.entries()) food.ad = free.has(position) ? 1 : 0
}
