import { expect, test } from 'vitest'
import { compress, decompress } from '../../../src/data/lzw.ts'

const rows = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id, name: `苹果${id}🍎`, image: `food/${(id * 7919) % count}.png` }))

test.each([
  ['nothing', ''],
  ['one character', '7'],
  ['an entry used while it is made', JSON.stringify('aaaaaaaaaaaaaaaa')],
  ['Chinese and emoji', JSON.stringify(rows(50))],
  ['more than the dictionary holds', JSON.stringify(rows(20000))],
])('a packed table reads back: %s', (_, json) => {
  const packed = compress(json)
  const back = decompress(packed)
  if (json) expect(JSON.parse(back)).toEqual(JSON.parse(json))
  expect(new TextDecoder().decode(new TextEncoder().encode(packed))).toBe(packed)
  expect(packed).not.toMatch(/[\ud800-\uffff\x80-\x9f]/)
})

test('a text that was never packed is refused', () => {
  expect(() => decompress('[\u5b57]')).toThrow('not a packed text')
})
