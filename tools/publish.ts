// Puts the compiled content beside the program of a built page, so that browsers can keep it: each file is named by what is
// in it, and documents that are read together lie in one pack.
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs'
import { dirname, extname, join, relative } from 'node:path'
import type { AtlasDocument, FileMap } from '../src/engine/formats.ts'
import { pictureFile } from '../src/engine/pictureFile.ts'
import { type Names, writePack } from '../src/hosts/PageFiles.ts'
import { firstScreen } from './content/pictures.ts'
import { eachText } from './content/references.ts'
import { filesIn, output } from './content/sources.ts'

/** Which documents share a pack, by their ending. */
const packs: Readonly<Record<string, string>> = {
  '.txt': 'tables',
  '.ani': 'clips',
  '.atlas': 'documents',
  '.prefab': 'documents',
  '.json': 'documents',
  '.sk': 'documents',
}

/** A picture as text is large, and hardly anybody needs it. */
const isAlone = (path: string) => path.startsWith('lineui/share/')

export interface Published {
  /** The pack that the page reads first. */
  first: string
  /** The files that the first scene is drawn with. */
  early: string[]
  /** Addresses by path. */
  names: Names
}

/** All addresses are relative to the folder of the page. */
export function publishContent(folder: string): Published {
  const put = (path: string, content: Buffer | string): string => {
    const ending = extname(path)
    const hash = createHash('sha256').update(content).digest('hex').slice(0, 10)
    const name = `assets/${path.slice(0, -ending.length)}.${hash}${ending}`
    const file = join(folder, name)
    mkdirSync(dirname(file), { recursive: true })
    const now = new Date()
    if (existsSync(file)) utimesSync(file, now, now)
    else writeFileSync(file, content)
    return name
  }
  const names: Record<string, string> = {}
  const texts = new Map<string, Map<string, string>>()
  for (const file of filesIn(output)) {
    const path = relative(output, file)
    const pack = isAlone(path) ? undefined : packs[extname(path)]
    if (pack) texts.set(pack, (texts.get(pack) ?? new Map()).set(path, readFileSync(file, 'utf8')))
    else names[path] = put(path, readFileSync(file))
  }
  for (const [pack, members] of texts) {
    const name = put(`${pack}.txt`, writePack(members))
    for (const ending of Object.keys(packs)) if (packs[ending] === pack) names[`*${ending}`] = name
  }
  const { documents, pictures } = needsOf(firstScreen.map((path) => path.replace('.scene', '.json')))
  const first = new Map([['version.json', JSON.stringify(names)]])
  for (const path of ['fileconfig.json', 'font/game.json', ...documents]) first.set(path, read(path))
  return {
    first: put('first.txt', writePack(first)),
    early: pictures.map((path) => names[pictureFile(path)] as string),
    names,
  }
}

/** Removes what no build of the last days has used. */
export function sweep(folder: string): void {
  const oldest = Date.now() - 7 * 24 * 60 * 60 * 1000
  for (const file of filesIn(join(folder, 'assets'))) {
    const made = file.replace(/\.(br|gz)$/, '')
    if ((statSync(made, { throwIfNoEntry: false })?.mtimeMs ?? 0) < oldest) rmSync(file)
  }
}

const read = (path: string): string => readFileSync(join(output, path), 'utf8')

/** What views are made of: their own documents, those of their clips and atlases, and the picture files. */
function needsOf(views: readonly string[]): { documents: string[]; pictures: string[] } {
  const map = JSON.parse(read('fileconfig.json')) as FileMap
  const documents = new Set(views)
  const pictures = new Set<string>()
  for (const document of documents) {
    eachText(JSON.parse(read(document)), (text) => {
      if (text.endsWith('.ani')) documents.add(text)
      const atlas = map.atlas[text]
      if (atlas) documents.add(atlas)
      if (atlas) pictures.add((JSON.parse(read(atlas)) as AtlasDocument).image)
      else if (map.sizes[text]) pictures.add(text)
    })
  }
  return { documents: [...documents], pictures: [...pictures] }
}
