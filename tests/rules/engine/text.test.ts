import { expect, it } from 'vitest'
import { breakLines } from '../../../src/engine/text.ts'

/** Every character is one wide. */
const measure = (text: string) => text.length

it.each([
  ['where a line would grow wider', '今天天气真的非常好', ['今天天气真', '的非常好']],
  ['so that no character is left alone', '今天天气真好', ['今天天气', '真好']],
  ['… also with the punctuation after it', '今天天气真好吧。', ['今天天气真', '好吧。']],
  ['never before punctuation', '今天天气真，好吗', ['今天天气', '真，好吗']],
  ['never after a bracket that opens', '今天天气（三点）', ['今天天气', '（三点）']],
  ['so that the last line is not much shorter', '今天天气真的非常好呀。', ['今天天气', '真的非常', '好呀。']],
  ['after a clause where one ends nearby', '今天真好，去玩吧', ['今天真好，', '去玩吧']],
  ['never inside a word, which may stand alone', '今天来 coins', ['今天来', 'coins']],
  ['… nor inside a number', '今天要1.5元', ['今天要', '1.5元']],
])('text is broken %s', (_, text, lines) => {
  expect(breakLines(text, 1, 5, measure)).toEqual(lines)
})
