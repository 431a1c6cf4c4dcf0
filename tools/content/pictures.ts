import { dirname } from 'node:path'
import type { PictureSource } from '../../content/kit/draw.ts'
import type { AtlasDocument, FileMap } from '../../src/engine/formats.ts'
import { packPictures, singlePicture } from './images.ts'
import { ContentError, modulesIn } from './sources.ts'
import { putJson, putPicture } from './write.ts'

/** Pictures with more units than this are files of their own: an atlas would hold little else. */
const atlasLimit = 360 * 360

/** Draws every picture; small ones of a folder share an atlas. Gives the map by which the game finds them. */
export async function compilePictures(): Promise<FileMap> {
  const sources = new Map<string, PictureSource & { file: string }>()
  for (const { file, exports } of await modulesIn<{ pictures?: PictureSource[] }>('content/art')) {
    for (const picture of exports.pictures ?? []) {
      const before = sources.get(picture.path)
      if (before && before.file !== file) {
        throw new ContentError(`${file}: ${picture.path} is drawn in ${before.file} too`)
      }
      sources.set(picture.path, { ...picture, file })
    }
  }
  const map: FileMap = { atlas: {}, sizes: {} }
  const folders = new Map<string, PictureSource[]>()
  const singles: PictureSource[] = []
  for (const picture of sources.values()) {
    map.sizes[picture.path] = [picture.width, picture.height]
    if (picture.width * picture.height > atlasLimit) singles.push(picture)
    else folders.set(dirname(picture.path), [...(folders.get(dirname(picture.path)) ?? []), picture])
  }
  await Promise.all(singles.map(async (picture) => putPicture(picture.path, await singlePicture(drawing(picture)))))
  const atlases = await Promise.all([...folders].map(([folder, pictures]) => compileAtlas(folder, pictures)))
  Object.assign(map.atlas, ...atlases)
  return map
}

/** Tells in which atlas each picture of a folder lies. */
async function compileAtlas(folder: string, pictures: PictureSource[]): Promise<FileMap['atlas']> {
  const atlas: FileMap['atlas'] = {}
  const sheets = await packPictures(Object.fromEntries(pictures.map((picture) => [picture.path, drawing(picture)])))
  for (const [page, { pixels, frames }] of sheets.entries()) {
    const name = page === 0 ? folder : `${folder}~${page + 1}`
    putPicture(`${name}.png`, pixels)
    putJson(`${name}.atlas`, { image: `${name}.png`, pictures: frames } satisfies AtlasDocument)
    for (const path of [...Object.keys(frames), `${name}.png`]) atlas[path] = `${name}.atlas`
  }
  return atlas
}

const drawing = ({ width, height, svg, scale }: PictureSource) => ({ width, height, svg, ...(scale && { scale }) })
