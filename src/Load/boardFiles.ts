// What every board opens with. The build brings these files to a page before all others.

export const board = 'scene/BoardScene.scene'
/** All that it shows lies in one picture, the largest that the player waits for. */
export const boardAtlas = 'mainui/board.atlas'

/** The rows of the board's lists: they are built the moment a list is filled. */
export const rows = [
  'mainui/prefab/BingxiangItemBox.prefab',
  'mainui/prefab/ResturantItemBox.prefab',
  'mainui/prefab/LevelItemBox.prefab',
  'mainui/prefab/RankItemBox.prefab',
  'mainui/prefab/ContactItemBox.prefab',
  'mainui/prefab/LifeItemBox.prefab',
  'mainui/prefab/LifeGrowItemBox.prefab',
  'mainui/prefab/ShopItemBox.prefab',
  'mainui/prefab/OutShopItemBox.prefab',
  'mainui/prefab/SeIlltemBox.prefab',
  'mainui/prefab/SeIlltemBox2.prefab',
  'mainui/prefab/ShopFitBox.prefab',
  'mainui/prefab/TreasureItemBox.prefab',
  'mainui/prefab/ClassItemBox.prefab',
  'mainui/prefab/daisBox.prefab',
  'mainui/prefab/paiBox.prefab',
  'mainui/prefab/PlaceItemBox.prefab',
] as const
