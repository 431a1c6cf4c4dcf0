import { GoodsRow } from '../parts/GoodsRow.ts'

/** An item on the cloth of a pedlar, or on the flea market. */
export class OutShopItemBox extends GoodsRow {
  constructor() {
    super({ view: 'OutShopItemBox', sounds: true, stampsSilently: true, hidesPaidPrice: true })
  }
}
