import { statSync } from 'node:fs'
import { join, relative, sep } from 'node:path'
import { filesIn } from './content/sources.ts'

/** Bytes of the parts of a built page: each folder is a package of its own, and the files beside them are "first". */
export function packageSizes(folder: string): Map<string, number> {
  const sizes = new Map<string, number>()
  for (const file of filesIn(folder)) {
    const [name = '', ...below] = relative(folder, file).split(sep)
    const part = below.length > 0 ? name : 'first'
    sizes.set(part, (sizes.get(part) ?? 0) + statSync(join(file)).size)
  }
  return sizes
}

export const megabytes = (bytes: number): number => Math.round(bytes / 10_000) / 100
