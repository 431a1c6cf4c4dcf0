import { expect, test } from 'vitest'
import { IsID, IsName } from '../../src/core/identityNumber.ts'

const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2]
/** With the check character that belongs to the first 17. */
const whole = (digits: string) =>
  digits + '10X98765432'[weights.reduce((sum, weight, place) => sum + weight * Number(digits[place]), 0) % 11]

const inProvince = (code: string) => whole(`${code}010519900101002`)
const bornOn = (day: string) => whole(`110105${day}002`)

test('an identity number has the form, the day, the province and the check character of one', () => {
  const real = ['11010519491231002X', '11010519491231002x', ...['20000229', '19900101'].map(bornOn)]
  const wrong = [
    '110105194912310021',
    '11010519491231002',
    ...['20010229', '20000431', '20001301', '17000101'].map(bornOn),
  ]
  real.push(...['71', '81', '82'].map(inProvince))
  wrong.push(...['10', '16', '20', '39', '70', '83'].map(inProvince))
  expect([real.filter((number) => !IsID(number)), wrong.filter(IsID)]).toEqual([[], []])
})

test('a name has two characters, and not only Latin letters', () => {
  expect(['王小明', '阿·明', '王', 'Li Ming', ''].map(IsName)).toEqual([true, true, false, false, false])
})
