import { SellItem } from './SellItem.ts'

/** The same on the flea market. */
export class SellItem2 extends SellItem {
  constructor() {
    super('SeIlltemBox2')
  }
}
