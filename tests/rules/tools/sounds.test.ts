import { expect, it } from 'vitest'
import { encode } from '../../../tools/content/sounds.ts'

it('gives one sound the same bytes each time, so that its file keeps its name', async () => {
  const beep = { rate: 32000, render: () => [new Float32Array(3200)] }
  expect(await encode(beep)).toEqual(await encode(beep))
})
