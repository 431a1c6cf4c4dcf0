// What is thrown at a wedding.
import type { PictureSource } from '../../kit/draw.ts'
import { bit, fill, picture } from './pen.ts'

/** A petal, curled at one side. */
const petal = (paint: string, bright: string) =>
  bit('M0 50C-52 26 -54 -28 0 -54C54 -28 52 26 0 50z', paint, { w: 4.5 }) +
  fill('M-8 26C-34 10 -32 -20 -8 -34z', bright)

export const pictures: PictureSource[] = [
  picture('lineui/marry/petal1.png', 40, petal('#ff9fb4', '#ffd3dc')),
  picture('lineui/marry/petal2.png', 40, petal('#fff3ea', '#ffffff')),
  picture('lineui/marry/petal3.png', 40, bit('M-40 -26L30 -38L40 24L-30 36z', '#ffd45e', { w: 4.5 })),
]
