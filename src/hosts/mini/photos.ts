import type { Photos } from '../Host.ts'
import type { MiniApi } from './api.ts'

const albumScope = 'scope.writePhotosAlbum'
/** The host keeps files of the game's own; there is one picture at a time. */
const fileName = 'photo.png'

/** The player's album. The host takes files only, so pictures are written to one first. */
export function photosOf(api: MiniApi): Photos {
  return {
    save(image, done) {
      const { authorize, saveImageToPhotosAlbum: save } = api
      const file = fileOf(api, image)
      if (!file || !authorize || !save) {
        done('failed')
        return
      }
      const success = () => save({ filePath: file, success: () => done('saved'), fail: () => done('failed') })
      authorize({ scope: albumScope, success, fail: () => done('refused') })
    },
  }
}

/** A file of the host with the picture that comes as data text; null when it cannot be written. */
export function fileOf(api: MiniApi, image: string): string | null {
  if (!image.startsWith('data:')) return image
  if (!api.env) return null
  const file = `${api.env.USER_DATA_PATH}/${fileName}`
  try {
    api.getFileSystemManager().writeFileSync(file, image.slice(image.indexOf(',') + 1), 'base64')
    return file
  } catch {
    return null
  }
}
