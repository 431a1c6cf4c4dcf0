// What the small games show besides their boards.
import { at, type PictureSource, picture } from '../../kit/draw.ts'
import { paw, tones } from './kit.ts'

export const pictures: PictureSource[] = [
  // counts the moves
  picture(
    'lineui/combine/steps.png',
    64,
    64,
    `${at(20, 42, paw(tones.coral.deep, 1.05), 1, -14)}${at(45, 20, paw(tones.coral.base, 1.05), 1, 12)}`,
  ),
]
