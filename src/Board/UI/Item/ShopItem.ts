import { GoodsRow } from '../parts/GoodsRow.ts'

/** An item in a shop. */
export class ShopItem extends GoodsRow {
  constructor() {
    super({ view: 'ShopItemBox' })
  }
}
