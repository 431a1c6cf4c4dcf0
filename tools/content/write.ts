import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { dirname, join, relative } from 'node:path'
import { filesIn, output } from './sources.ts'

const written = new Set<string>()

/** Writes one file of the game, unless it already stands there as it is. */
export function put(path: string, content: string | Uint8Array): void {
  const file = join(output, path)
  written.add(path)
  const data = typeof content === 'string' ? Buffer.from(content) : content
  if (existsSync(file) && readFileSync(file).equals(data)) return
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(file, data)
}

export const putJson = (path: string, value: unknown): void => put(path, JSON.stringify(value))

export function isWritten(path: string): boolean {
  return written.has(path)
}

/** Removes what an earlier compilation left and this one did not write. */
export function removeLeftovers(): void {
  for (const file of filesIn(output)) if (!written.has(relative(output, file))) rmSync(file)
}

export function writtenFiles(): ReadonlySet<string> {
  return written
}
