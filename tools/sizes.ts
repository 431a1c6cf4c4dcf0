import { readdirSync, statSync } from 'node:fs'
import { relative } from 'node:path'
import { filesIn } from './content/sources.ts'

/** Bytes of the packages of a built page: a folder with its atlas each; "first" has the program and all the rest. */
export function packageSizes(folder: string): Map<string, number> {
  const folders = readdirSync(folder, { withFileTypes: true }).filter((entry) => entry.isDirectory())
  const packages = new Set(folders.map(({ name }) => name).filter((name) => name !== 'assets'))
  const sizes = new Map<string, number>()
  for (const file of filesIn(folder)) {
    const [name = ''] = relative(folder, file).split(/[\\/~.]/)
    const part = packages.has(name) ? name : 'first'
    sizes.set(part, (sizes.get(part) ?? 0) + statSync(file).size)
  }
  return sizes
}

export const sum = (numbers: Iterable<number>): number => [...numbers].reduce((total, each) => total + each, 0)

export const megabytes = (bytes: number): number => Math.round(bytes / 10_000) / 100
