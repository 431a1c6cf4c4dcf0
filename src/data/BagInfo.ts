import { FoodInfo } from '../core/FoodInfo.ts'
import { ItemInfo } from '../core/ItemInfo.ts'
import { LocalDataReader } from './LocalDataReader.ts'
import type { ClothingData, FitsData } from './records.ts'
import { anEntry, aRow, byNumber, type Forms, type Lost, readFields, writeFields } from './stored.ts'

/** What the player owns, by id, as it is stored. */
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

const clothing = aRow((id) => reader().getClothingDataById(id))
const decoration = aRow((id) => reader().getFitsDataById(id))

const forms: Forms<BagInfo> = {
  foods: byNumber(
    anEntry(
      aRow((id) => reader().getFoodDataById(id)),
      (data) => new FoodInfo(data),
    ),
  ),
  items: byNumber(
    anEntry(
      aRow((id) => reader().getItemDatasById(id)),
      (data) => new ItemInfo(data),
    ),
  ),
  clothes: byNumber(clothing),
  thing: byNumber(clothing),
  fits: byNumber(decoration),
}
