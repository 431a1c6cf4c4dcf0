import { expect, test } from 'vitest'
import fingers, { controls } from '../../../content/tables/tuFinger.ts'

test('every finger of the tutorial means a control that is on the screen', () => {
  expect(fingers.map(({ name }) => name)).toEqual(Object.keys(controls))
  const outside = fingers.filter(
    ({ x, y, x2, y2 }) =>
      [x, x2].some((each) => !(each > 0 && each < 750)) || [y, y2].some((each) => !(each > 0 && each < 1334)),
  )
  expect(outside).toEqual([])
})
