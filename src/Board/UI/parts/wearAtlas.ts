// The pictures of clothes and accessories lie in atlases of their own, one a piece. On WeChat they have to be fetched.
import { UtilManager } from '../../../core/UtilManager.ts'
import { EggData } from '../../../data/EggData.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import type { ClothingData } from '../../../data/records.ts'
import { loader } from '../../../engine/index.ts'

/** The prizes of the album share one atlas. */
function filesOf({ image }: ClothingData): string[] {
  const folder = image.includes('/ts/') ? 'clothes/ts' : image.replace(/\/[^/]*$/, '')
  return ['.png', '.atlas'].map((ending) => folder + ending)
}

/** What a panel fetched for the pieces that it shows. */
export class WearAtlases {
  private readonly files = new Set<string>()

  /** Nobody waits for them: pictures appear when they are in. */
  fetch(...pieces: readonly ClothingData[]): void {
    if (!UtilManager.getInstance().onGamePlatform()) return
    const files = pieces.filter(({ image }) => image !== '').flatMap(filesOf)
    for (const file of files) this.files.add(file)
    loader.load(files)
  }

  /** Lets go of all but what the pet has on, of either kind. */
  release(): void {
    const { clothesID, thingsID } = EggData.petInfo
    const worn = [clothesID, thingsID].flatMap((id) => {
      const piece = LocalDataReader.getInstance().getClothingDataById(id)
      return piece ? filesOf(piece) : []
    })
    for (const file of this.files) if (!worn.includes(file)) loader.release(file)
    this.files.clear()
  }
}
