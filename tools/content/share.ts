import { existsSync } from 'node:fs'
import { join } from 'node:path'
import sharp from 'sharp'
import { singlePicture } from './images.ts'
import { root } from './sources.ts'
import { put } from './write.ts'

/** What home screens show in the page's place: iPhones take the small one. */
export const icons = { small: 180, large: 512 } as const

/** What stands for the game elsewhere, on home screens and in messages. */
export async function compileCards(): Promise<void> {
  // drawn with the start screen; a game without one has none of them
  if (!existsSync(join(root, 'content/art/ui/load.ts'))) return
  const { appIcon, card } = await import('../../content/art/ui/load.ts')
  for (const size of Object.values(icons)) {
    const { path, ...drawing } = appIcon(size)
    put(
      path,
      await sharp(await singlePicture(drawing))
        .png({ palette: true })
        .toBuffer(),
    )
  }
  const { width, height, svg, scale = 1 } = card()
  // the phone app shares pictures as data text: the one for all messages lies ready like that
  const picture = await sharp(await singlePicture({ width, height, svg, scale }))
    .jpeg({ quality: 82 })
    .toBuffer()
  put('lineui/share/shareImage.txt', `data:image/jpeg;base64,${picture.toString('base64')}`)
}
