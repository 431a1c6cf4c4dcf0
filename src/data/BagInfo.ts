import { FoodInfo } from '../core/FoodInfo.ts'
import { ItemInfo } from '../core/ItemInfo.ts'
import { LocalDataReader } from './LocalDataReader.ts'
import { ClothingData, FitsData, FoodData, ItemData } from './records.ts'
import { anEntry, aRow, byNumber, type Forms, type Lost, readFields, writeFields } from './stored.ts'

/** What the player owns, by id, as it is stored. The records in it are copies of their own. */
export class BagInfo {
  foods = new Map<number, FoodInfo>()
  items = new Map<number, ItemInfo>()
  clothes = new Map<number, ClothingData>()
  thing = new Map<number, ClothingData>()
  fits = new Map<number, FitsData>()
  places: number[] = []

  init(stored: Record<string, unknown>, lost: Lost = () => {}): void {
    readFields(this, stored, forms, lost)
  }

  getSaveInfo(): Record<string, unknown> {
    return writeFields(this, forms)
  }
}

const reader = () => LocalDataReader.getInstance()

const aFood = aRow(FoodData, (id) => reader().getFoodDataById(id))
const anItem = aRow(ItemData, (id) => reader().getItemDatasById(id))
const clothing = aRow(ClothingData, (id) => reader().getClothingDataById(id))
const decoration = aRow(
  FitsData,
  (id) =>
    reader()
      .getFitsDatas()
      .find((fits) => fits.id === id) ?? null,
)

const forms: Forms<BagInfo> = {
  foods: byNumber(anEntry(aFood, (data) => new FoodInfo(data))),
  items: byNumber(anEntry(anItem, (data) => new ItemInfo(data))),
  clothes: byNumber(clothing),
  thing: byNumber(clothing),
  fits: byNumber(decoration),
}
