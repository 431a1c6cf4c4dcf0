import foods from './food.ts'

export interface ShopBtnRow {
  type: 'free' | 'ad' | 'pay'
  sprite: string
  awardType: string
  count: number
  /** Jewels, for offers that are paid. */
  gold: number
  /** The food given, when it is one. */
  foodIndex?: number
}

const coins = (type: ShopBtnRow['type'], count: number, gold = 0): ShopBtnRow => ({
  type,
  sprite: count > 200 ? 'mainui/icon/hb_jb2.png' : 'mainui/icon/hb_jb1.png',
  awardType: 'money',
  count,
  gold,
})

const jewels = (type: ShopBtnRow['type'], count: number): ShopBtnRow => ({
  type,
  sprite: count > 5 ? 'mainui/icon/hb_zs2.png' : 'mainui/icon/hb_zs1.png',
  awardType: 'gold',
  count,
  gold: 0,
})

const meals = (type: ShopBtnRow['type'], foodIndex: number, count: number, gold = 0): ShopBtnRow => {
  const food = foods.find(({ id }) => id === foodIndex)
  if (!food) throw new Error(`shopBtn table: no food ${foodIndex}`)
  return { type, sprite: food.image, awardType: food.image.replace('food', 'icon'), count, gold, foodIndex }
}

/** The supply station draws one offer of each type a day. */
export default [
  meals('free', 48, 3),
  meals('free', 58, 3),
  meals('free', 49, 3),
  coins('free', 80),
  jewels('ad', 4),
  meals('ad', 59, 5),
  coins('ad', 250),
  coins('pay', 450, 5),
  meals('pay', 53, 2, 3),
  meals('pay', 59, 10, 4),
] satisfies ShopBtnRow[]
