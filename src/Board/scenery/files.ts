// Where the scenery's pictures lie. WeChat cannot hold all of them: what its packages lack comes from the remote root.

import { Constant } from '../../core/Constant.ts'
import { UtilManager } from '../../core/UtilManager.ts'
import { DataManager } from '../../data/DataManager.ts'

/** The background of a place. */
export function backgroundFile(path: string): string {
  const root = Constant.BASE_URL
  const here = path.includes('mainui') || DataManager.getInstance().localLoadBg || path.startsWith(root)
  return here ? path : root + path
}

/** Folders whose pictures are never in a package; each has an atlas of its own. */
const remoteFolders = ['lineui/toy', 'lineui'] as const

/** The files that a clip with these pictures needs. */
export function clipFiles(paths: readonly string[]): string[] {
  if (!UtilManager.getInstance().onGamePlatform()) return [...paths]
  const root = Constant.BASE_URL
  const files = new Set<string>()
  for (const path of paths) {
    const remote = path.includes('subpackage')
    files.add(remote ? root + path : path)
    const folder = !remote && remoteFolders.find((name) => path.includes(name))
    if (folder) files.add(`${root}${folder}.atlas`)
  }
  return [...files]
}
