/** Rows of the item table that tests give to the pet. */
export const itemIds = {
  football: 0,
  book: 1,
  pan: 3,
  easel: 4,
  boardGame: 11,
  toyCar: 16,
  seedling: 22,
  farmMap: 27,
  shares: 30,
  parkMap: 31,
  smallRing: 32,
  ring: 33,
  feed: 34,
  /** A find that nobody knows until it is appraised. */
  parcel: 36,
  medicine: 45,
  /** Always helps. */
  bestMedicine: 47,
  /** The free feed of the day. */
  dailyFeed: 55,
}
