// What is fetched before the board opens, so that its first screen stands there at once.
import { Place } from '../core/Place.ts'
import { DataManager } from '../data/DataManager.ts'
import { EggData } from '../data/EggData.ts'
import { LocalDataReader } from '../data/LocalDataReader.ts'

/** The board, and the rows of its lists, which are built the moment a list is filled. */
export const firstViews = [
  'scene/BoardScene.scene',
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

/** The rooms that a first hour leads through. Their furniture is there at once, so their walls have to be too. */
const rooms = [
  ...[Place.Home, Place.Kitchen, Place.Toilet, Place.Cesuo, Place.Bathroom, Place.Sleep],
  ...[Place.Outside, Place.PassRoad],
]

/** What the player's own pet and home are drawn with. */
export function ownLook(): string[] {
  const { homepaper, upNdownPaper } = EggData.playerInfo
  const { spinePath } = DataManager.getInstance().getPetData()
  const reader = LocalDataReader.getInstance()
  const files = [spinePath, spinePath.replace('.sk', '.png')]
  const wallpaper = homepaper === 0 ? undefined : reader.getFitsDatas()[homepaper]
  if (wallpaper) files.push(wallpaper.image)
  if (upNdownPaper !== 0) files.push(reader.getWallPaperDataById(upNdownPaper).image)
  const walls = rooms.map((place) => reader.getBgData(place)?.image ?? '').filter(Boolean)
  return [...files, ...walls]
}
