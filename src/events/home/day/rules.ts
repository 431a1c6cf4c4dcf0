// What the daily question brings, and what the pet answers. Nothing here changes a record.

import { iconOf } from '../../../Board/UI/parts/goods.ts'
import { AwardObjectInfo } from '../../../core/AwardObjectInfo.ts'
import { LocalString } from '../../../core/LocalString.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import type { DayAwardData } from '../../../data/records.ts'

/** 1 happy, 2 unhappy, 3 neither. */
export type Mood = 1 | 2 | 3

/**
 * The gifts of a day, in the order in which they are handed over: coins, jewels and a food, but never more than two. An item
 * comes alone.
 */
export function giftsOf(day: DayAwardData, level: number): AwardObjectInfo[] {
  const { money, gold, foodIndex, itemIndex, awardCount } = day
  const reader = LocalDataReader.getInstance()
  const gifts: AwardObjectInfo[] = []
  const add = (kind: string, count: number) => {
    const gift = new AwardObjectInfo(kind, count * level)
    gift.setTitle('每日登入好礼')
    gift.setData(day)
    gifts.push(gift)
  }
  const food = reader.getFoodDataById(foodIndex)
  const item = reader.getItemDatasById(itemIndex)
  if (money > 0) add('money', money)
  if (gold > 0) add('gold', gold)
  // beside coins or jewels it is shown large
  if (food) add(gifts.length > 0 ? food.image : iconOf(food.image, 'food'), awardCount)
  if (item && gifts.length === 0) add(iconOf(item.image, 'toy'), awardCount)
  return gifts.slice(0, 2)
}

/** Words for each mood; the pet's name stands between two of them. */
const WORDS = 11

/** The hour from which on they are said, and which of them. */
const hours: readonly (readonly [from: number, ...words: number[]])[] = [
  [22, 1, 2],
  [18, 3, 4],
  [15, 5],
  [12, 6, 7],
  [10, 8, 9],
  [6, 10, 11],
  [0, 1, 2],
]

export function answerOf(mood: Mood, hour: number, name: string): string {
  const [, ...words] = hours.find(([from]) => hour >= from) ?? [0]
  return words.map((word) => LocalString(`evestr${(mood - 1) * WORDS + word}`)).join(name)
}
