import sharp from 'sharp'
import { card } from '../../content/art/ui/load.ts'
import { singlePicture } from './images.ts'
import { put } from './write.ts'

/** The phone app shares pictures as data text. The one for all messages lies ready like that. */
export async function compileShareCard(): Promise<void> {
  const { width, height, svg, scale = 1 } = card()
  const picture = await sharp(await singlePicture({ width, height, svg, scale }))
    .jpeg({ quality: 82 })
    .toBuffer()
  put('lineui/share/shareImage.txt', `data:image/jpeg;base64,${picture.toString('base64')}`)
}
