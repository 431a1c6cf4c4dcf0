import { ResturantItem } from './ResturantItem.ts'

/** A food in a shop. */
export class ShopFood extends ResturantItem {
  constructor() {
    super('SHOPFOOD_CLICK')
  }
}
