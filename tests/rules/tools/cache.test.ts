import { expect, it, vi } from 'vitest'
import { singlePicture } from '../../../tools/content/images.ts'

const disk = vi.hoisted(() => ({ isFull: false }))
vi.mock('node:fs', async (original) => {
  const fs = await original<typeof import('node:fs')>()
  const writeFileSync = (file: string, data: Uint8Array) => {
    fs.writeFileSync(file, disk.isFull ? data.subarray(0, 9) : data)
    if (disk.isFull) throw new Error('the disk is full')
  }
  return { ...fs, writeFileSync }
})

it('half a picture that a full disk has kept is not taken for a whole one later', async () => {
  // another one in each run, because the cache stays
  const drawing = { width: 9, height: 9, svg: `<rect width="9" height="9" opacity="${Math.random()}"/>` }
  disk.isFull = true
  await expect(singlePicture(drawing)).rejects.toThrow('the disk is full')
  disk.isFull = false
  expect((await singlePicture(drawing)).length).toBeGreaterThan(9)
})
