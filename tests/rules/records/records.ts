// What the tests of the records begin with: their views and the rows of their lists can be built, and all figures are there.
import { vi } from 'vitest'
import { texts } from '../../../content/texts.ts'
import { views as album } from '../../../content/views/records/album.ts'
import { views as family } from '../../../content/views/records/family.ts'
import { views as photo } from '../../../content/views/records/photo.ts'
import { views as profile } from '../../../content/views/records/profile.ts'
import { views as school } from '../../../content/views/records/school.ts'
import { AwardObjectLogic } from '../../../src/Board/UI/AwardObjectLogic.ts'
import { EggData } from '../../../src/data/EggData.ts'
import { LocalDataReader } from '../../../src/data/LocalDataReader.ts'
import type { PetData } from '../../../src/data/records.ts'
import type { ViewDocument } from '../../../src/engine/formats.ts'
import { loader, preloadViews, registerScript, Skeleton } from '../../../src/engine/index.ts'
import type { StillHost } from '../../../src/hosts/StillHost.ts'
import { figure } from '../figures.ts'
import { begin as beginPanels } from '../hud/panels.ts'

export { seen } from '../growth/growth.ts'

const views: Record<string, ViewDocument> = { ...album, ...family, ...photo, ...profile, ...school }
const clip = { frameRate: 24, last: 10, images: [], nodes: [] }
const fileOf = (path: string) => views[path] ?? (path.endsWith('.ani') ? clip : path.endsWith('.sk') ? figure : null)

export const view = (name: string): ViewDocument | undefined => views[`mainui/prefab/${name}.prefab`]

export function begin(host?: StillHost): void {
  vi.restoreAllMocks()
  beginPanels(host)
  loader.setFiles({
    readText: (path, done) => done(JSON.stringify(fileOf(path))),
    readImage: (_, done) => done({ width: 10, height: 10 }),
  })
  const { TextStringDatas } = LocalDataReader.getInstance()
  for (const [key, [value, envalue]] of Object.entries(texts)) TextStringDatas.set(key, { key, value, envalue })
  registerScript('Board/UI/AwardObjectLogic', AwardObjectLogic)
  preloadViews(Object.keys(views), {})
}

export const kind = (id: number) => LocalDataReader.getInstance().getPetDataById(id) as PetData

/** The player's pet becomes one of a kind. */
export function raise(id: number, fields: object = {}): void {
  Object.assign(EggData.petInfo, { data: kind(id), Body_info: kind(id).getBodyInfo(), ...fields })
}

/** The clips that figures are asked for from now on. */
export function clips(): string[] {
  const played: string[] = []
  vi.spyOn(Skeleton.prototype, 'play').mockImplementation((name) => void played.push(String(name)))
  return played
}
