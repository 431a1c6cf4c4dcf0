import { expect, it } from 'vitest'
import type { ProgressBar } from '../../../src/engine/index.ts'
import { buildNode } from '../../../src/engine/views.ts'

it.each([
  [-1, 0],
  [0, 0],
  [0.25, 50],
  [7, 200],
])('a progress bar of 200 at %s fills %s, and keeps its share when it grows', (value, filled) => {
  const bar = buildNode({ type: 'ProgressBar', props: { width: 200, height: 20, value } }) as ProgressBar
  expect(bar.bar.parent?.width).toBe(filled)
  bar.width = 400
  expect(bar.bar.parent?.width).toBe(filled * 2)
})
