import { existsSync } from 'node:fs'
import { join } from 'node:path'
import sharp from 'sharp'
import { singlePicture } from './images.ts'
import { root } from './sources.ts'
import { put } from './write.ts'

/** The phone app shares pictures as data text. The one for all messages lies ready like that. */
export async function compileShareCard(): Promise<void> {
  // drawn with the start screen; a game without one has nothing to share
  if (!existsSync(join(root, 'content/art/ui/load.ts'))) return
  const { card } = await import('../../content/art/ui/load.ts')
  const { width, height, svg, scale = 1 } = card()
  const picture = await sharp(await singlePicture({ width, height, svg, scale }))
    .jpeg({ quality: 82 })
    .toBuffer()
  put('lineui/share/shareImage.txt', `data:image/jpeg;base64,${picture.toString('base64')}`)
}
