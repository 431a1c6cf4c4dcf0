// What the player owns, buys, uses and unlocks.

import { Constant } from '../../core/Constant.ts'
import { EEvent } from '../../core/EEvent.ts'
import type { FoodInfo } from '../../core/FoodInfo.ts'
import { fire } from '../../core/fire.ts'
import type { ItemInfo } from '../../core/ItemInfo.ts'
import { now, secondsSince } from '../clock.ts'
import { EggData } from '../live.ts'
import type { PlantModel as Plant } from '../PlantModel.ts'
import type { ClothingData, FitsData, FoodData, ItemData, PlaceData } from '../records.ts'
import { setGold, setPlayerMoney } from './currencies.ts'
import { setConditionRecord } from './eating.ts'
import { AddMenuEventDot } from './marks.ts'
import { addAndSave, SetChange } from './saved.ts'

const bag = () => EggData.bagModel
const player = () => EggData.playerInfo

// --- what is owned

export const IsBoughtItem = (item: ItemData): boolean => bag().IsBoughtItem(item)
export const IsUnlockItem = (item: ItemData): boolean => bag().IsUnlockItem(item)
export const IsBoughtThing = (thing: ClothingData): boolean => bag().IsBoughtThing(thing)
export const IsBoughtThingsById = (id: number): boolean => bag().IsBoughtThingById(id)
export const IsBoughtClothes = (clothes: ClothingData): boolean => bag().IsBoughtClothes(clothes)
export const IsBoughtClothesById = (id: number): boolean => bag().IsBoughtClothesById(id)
export const IsBoughtFits = (fits: FitsData): boolean => bag().IsBoughFits(fits)
export const hasItemInBag = (id: number): boolean => bag().hasItemInBag(id)
export const HasBook = (): boolean => bag().HasBook()
export const HasJieZhi = (): boolean => bag().HasJieZhi()
export const HasClassTool = (type: string): boolean => bag().HasClassTool(type)
export const GetCountOfMaoxianOwn = (): number => bag().GetCountOfMaoxianOwn()
export const IsBoughtSunWa = (): boolean => hasItemInBag(Constant.SUNWA_ID)
export const IsBoughtTiezi = (): boolean => hasItemInBag(Constant.TIEZI_ID)
export const IsBoughtKey = (): boolean => hasItemInBag(Constant.KEY_ID)
export const IsBoughtMemberCard = (): boolean => hasItemInBag(Constant.STAFF_CARD)

export const PlantModel = (): Plant => EggData.plantModel

export function getTravelMoney(): number {
  return Math.round(Constant.TRAVEL_MONEY * (IsBoughtSunWa() ? 0.8 : 1))
}

/** The passes open their places for good, also when they are used up later. */
export function IsBoughtPlace(place: PlaceData): boolean {
  if (!bag().IsBoughtPlace(place)) {
    if (hasItemInBag(Constant.FRAM_PASS_INDEX)) bag().AddPlaceInfo({ id: 1 })
    if (hasItemInBag(Constant.PET_PASS_INDEX)) bag().AddPlaceInfo({ id: 2 })
  }
  return bag().IsBoughtPlace(place)
}

// --- what lies in the bag and in the fridge

export const countOfFood = (food: FoodData): number => bag().CountOfFood(food)
export const getBagCheckItem = (): ItemInfo | null => bag().getBagCheckItem()
export const getBagClothInfo = (): ClothingData[] => bag().GetBagClothes()
export const getBagThingsInfo = (): ClothingData[] => bag().GetBagThings()

export function getBingxiangFoodById(id: number): FoodInfo | null {
  return (
    bag()
      .GetBingXiangArr()
      .find((entry) => entry.data.id === id) ?? null
  )
}

/** Also when none is left of it. */
export function getBagItemInfoById(id: number): ItemInfo | null {
  return bag().getBagItemInfo().get(id) ?? null
}

function entries(fits: (entry: ItemInfo) => boolean): ItemInfo[] {
  return [...bag().getBagItemInfo().values()].filter(fits)
}

export const getMedicineInfo = (): ItemInfo[] => entries(({ data }) => data.type === 'medicine')
export const getTreasureInfo = (): ItemInfo[] => entries(({ data }) => Boolean(data.desc))
export const getItemInfoByType = (type: string): ItemInfo[] =>
  entries(({ data, count }) => count > 0 && data.type === type)
export const getToyFoodInfo = (): ItemInfo[] => getItemInfoByType('food')
export const getPlaceToyInfo = (): ItemInfo[] => getItemInfoByType('toy')
export const getToyInfo = (): ItemInfo[] =>
  entries(({ data, count }) => count > 0 && (data.type === 'toy' || data.type === 'jiezhi'))
export const getBagItemInfo = (): ItemInfo[] =>
  entries(({ data, count }) => count > 0 && data.type !== 'medicine' && !data.desc)

// --- unlocked ahead of the level

export const IsUnlockPlace = (place: PlaceData): boolean => player().unlockPlace.includes(place.id)
export const IsUnlockClothes = (clothes: ClothingData): boolean => player().unlockClothes.includes(clothes.id)
export const IsUnlockFood = (food: FoodData): boolean => player().unlockFood.includes(food.id)
export const UnlockPlace = (place: PlaceData): void => addAndSave(player().unlockPlace, place.id)
export const UnlockClothes = (clothes: ClothingData): void => addAndSave(player().unlockClothes, clothes.id)
export const UnlockFood = (food: FoodData): void => addAndSave(player().unlockFood, food.id)

// --- free draws of the clothes, accessory and decoration shops

export const CanGetShopCloth = (): boolean => secondsSince(player().shopClothDate) >= Constant.SHOP_CLOTH_REFRESH_TIME
export const CanGetShopThing = (): boolean => secondsSince(player().shopThingDate) > Constant.SHOP_THING_REFRESH_TIME
export const CanGetShopFits = (): boolean => secondsSince(player().shopFitsDate) > Constant.SHOP_FITS_REFRESH_TIME

export type DrawKind = 'Cloth' | 'Thing' | 'Fit'
const lastFree = { Cloth: 'shopClothDate', Thing: 'shopThingDate', Fit: 'shopFitsDate' } as const

/** The next free draw is a wait away. */
export function beginWait(kind: DrawKind): void {
  player()[lastFree[kind]] = now()
  SetChange()
}

/** Free ones count too. */
export function countDraw(kind: DrawKind): void {
  player()[`todayRoll${kind}Count`]++
  SetChange()
}

// --- using and getting

/** Takes as many as the given entry counts. */
export function UseItem(used: ItemInfo): void {
  bag().UseItem(used)
  SetChange()
}

export function UseFood(food: FoodData): boolean {
  const used = bag().UseFood(food)
  SetChange()
  return used
}

export function AddFood(food: FoodData): void {
  bag().AddFood(food)
  SetChange()
}

export function AddFoodInfo(entry: FoodInfo): void {
  bag().AddFoodInfo(entry)
  SetChange()
}

const markedTreasures: readonly number[] = [Constant.SUNWA_ID, Constant.KEY_ID, Constant.TIEZI_ID]

export function AddItemInfo(entry: ItemInfo): void {
  const { data } = entry
  bag().AddItemInfo(entry)
  if (data.type !== 'medicine') {
    AddMenuEventDot(Constant.BAG)
    if (markedTreasures.includes(data.id)) {
      AddMenuEventDot(Constant.TREASURE)
      AddMenuEventDot(Constant.TREASURE + data.id)
    }
    fire(EEvent.SHOPITEM_BOUGHT, data)
  }
  SetChange()
}

// --- buying. Without `calMoney` the thing was paid for in another way. Nothing is handed over that cannot be paid for.

export function BuyItem(item: ItemData, calMoney: boolean): boolean {
  if (calMoney && !payFor(item)) return false
  bag().AddItem(item)
  if (item.desc) {
    AddMenuEventDot(Constant.TREASURE + item.id)
    AddMenuEventDot(Constant.TREASURE)
  } else {
    AddMenuEventDot(Constant.BAG)
  }
  setConditionRecord('shop')
  fire(EEvent.SHOPITEM_BOUGHT, item)
  SetChange()
  return true
}

/**
 * What an item costs today: the stock has its own price every day, each pass to adventure makes the next one dearer, and the
 * member card makes toys cheaper.
 */
export function itemPrice({ id, type, money, gold }: Pick<ItemData, 'id' | 'type' | 'money' | 'gold'>): {
  currency: 'money' | 'gold'
  amount: number
} {
  if (id === Constant.STOCK_ITEM_ID) return { currency: 'money', amount: player().stockBuyPrice }
  const currency = money > 0 ? 'money' : 'gold'
  if (currency === 'money' && type === 'place') return { currency, amount: money * GetCountOfMaoxianOwn() }
  const discount = type === 'toy' && IsBoughtMemberCard() ? Constant.DISCOUNT : 1
  return { currency, amount: Math.round((money > 0 ? money : gold) * discount) }
}

function payFor(item: ItemData): boolean {
  const { currency, amount } = itemPrice(item)
  if (currency === 'money' && item.type === 'place') return setPlayerMoney(-amount, '购买地图')
  const method = item.type === 'toy' ? '购买道具' : '购买珍藏'
  return currency === 'money' ? setPlayerMoney(-amount, method) : setGold(-amount, method)
}

export function BuyClothes(clothes: ClothingData, calMoney: boolean): boolean {
  if (calMoney && !setGold(-Constant.SHOP_CLOTH_GOLD, '购买衣服')) return false
  bag().AddClothes(clothes)
  AddMenuEventDot(Constant.CLOTHES)
  AddMenuEventDot(Constant.CLOTHES + clothes.id)
  fire(EEvent.SHOPCLOTHES_BOUGHT, clothes)
  SetChange()
  return true
}

export function BuyThing(thing: ClothingData, calMoney: boolean): boolean {
  if (calMoney && !setPlayerMoney(-Constant.SHOP_THING_MONEY, '购买饰品')) return false
  bag().AddThings(thing)
  AddMenuEventDot(Constant.THING)
  AddMenuEventDot(Constant.THING + thing.id)
  fire(EEvent.SHOPTHING_BOUGHT, thing)
  SetChange()
  return true
}

export function BuyFits(fits: FitsData, calMoney: boolean): boolean {
  if (calMoney && !setPlayerMoney(-Constant.SHOP_FIT_MONEY, '购买墙纸')) return false
  bag().AddFitInfo(fits)
  fire(EEvent.SHOPFITS_BOUGHT, fits)
  SetChange()
  return true
}
