// Cooking, make-up, art, science and sport: what lessons and toys are played with.
import type { PictureSource } from '../../kit/draw.ts'
import {
  at,
  bit,
  dots,
  fill,
  gloss,
  heart,
  leaf,
  oval,
  picture,
  puff,
  rect,
  smile,
  solid,
  sparkle,
  star,
  steam,
  stroke,
} from './pen.ts'

const flame = (size: number) =>
  at(
    0,
    0,
    solid('M0 -40C10 -22 28 -14 26 12C24 34 -24 34 -26 12C-26 -2 -14 -8 -12 -22C-6 -18 -2 -26 0 -40z', '#ff9a4a', {
      inside: fill('M0 -8C8 4 14 8 12 18C10 30 -12 30 -12 18C-12 8 -4 4 0 -8z', '#ffe27a'),
    }),
    size,
  )

const flour =
  solid('M-32 -30Q-40 10 -34 46Q0 52 34 46Q40 10 32 -30z', '#fffaf0', {
    inside: fill(rect(-40, -4, 80, 30), '#ffd45e') + fill(heart(0, 10, 9), '#fffaf0'),
  }) + solid('M-28 -48Q-14 -42 0 -48Q14 -42 28 -48L32 -28Q0 -24 -32 -28z', '#fffaf0')
const dough =
  stroke('M14 -22L44 -54', 12) +
  stroke('M14 -22L44 -54', 5, '#d99b62') +
  solid(puff(0, -8, 38, 18, 9), '#fff0c2') +
  solid('M-50 -6H50Q46 44 14 46H-14Q-46 44 -50 -6z', '#8fd3ff', {
    inside: fill(rect(-60, 8, 120, 10), '#fffaf0') + gloss(-30, 24, 4, 12, 20),
  })
const egg = solid('M0 -34C20 -34 32 -4 30 12C28 40 -28 40 -30 12C-32 -4 -20 -34 0 -34z', '#fff0dc', {
  inside: gloss(-12, -8, 5, 10, 20),
})
const rollingPin = at(
  0,
  0,
  bit(rect(-56, -8, 112, 16, 8), '#c98f5c') +
    solid(rect(-36, -17, 72, 34, 10), '#e8b27c', { inside: gloss(0, -8, 24, 4, 0, 0.5) }),
  1,
  -28,
)
const carrot = at(
  0,
  4,
  leaf(30, '#7cc47f') +
    solid('M-20 -12Q0 -26 20 -12Q14 26 0 46Q-14 26 -20 -12z', '#ff9a4a', {
      inside: stroke('M-14 2H-2M4 12H14M-8 22H2', 4, '#ffc48f'),
    }) +
    at(-4, -18, leaf(26), 1, -30) +
    at(4, -18, leaf(26), 1, 30),
  1,
  18,
)
const pot =
  [-1, 1].map((side) => bit(rect(side * 54 - 10, -12, 20, 14, 6), '#8a6455')).join('') +
  solid('M-46 -20H46V22Q46 44 24 44H-24Q-46 44 -46 22z', '#ff9f8f', {
    inside: fill(heart(0, 14, 12), '#fffaf0') + gloss(-32, 8, 4, 14, 0),
  }) +
  solid('M-50 -20Q-48 -40 0 -40Q48 -40 50 -20z', '#ffc2b5') +
  bit(oval(0, -44, 9, 7), '#ffd45e')
const fish =
  solid('M-50 0Q-28 -32 8 -26Q26 -22 32 -6L52 -22V24L32 8Q24 26 0 28Q-34 28 -50 0z', '#9bc9f0', {
    inside:
      fill('M-50 6Q-10 44 40 12V50H-50z', '#f4fbff') + stroke('M-8 -14Q2 0 -8 14M10 -14Q20 0 10 14', 4, '#6d9fcf'),
  }) + fill(oval(-30, -6, 4, 5), '#5b3a2e')
const omelette =
  solid(oval(0, 28, 56, 20), '#fffaf0', { inside: stroke(oval(0, 26, 44, 13), 3.5, '#8fd3ff') }) +
  solid('M-38 22Q-40 -14 0 -18Q40 -14 38 22Q0 34 -38 22z', '#ffd45e', { inside: gloss(-20, -2, 5, 10, 50) }) +
  fill(heart(4, 4, 11), '#ff6f5e') +
  [-12, 12].map((x) => steam(x, -26)).join('')
const mushroom =
  solid('M-14 6H14Q18 40 0 42Q-18 40 -14 6z', '#fff3dc') +
  solid('M-42 10Q-42 -34 0 -36Q42 -34 42 10Q0 22 -42 10z', '#ff8f7a', {
    inside: dots('-18 -8, 8 -20, 26 -2', 7, '#fffaf0'),
  })
const stove =
  solid(rect(-52, -8, 104, 56, 12), '#a9b8d9', {
    inside: fill(rect(-34, 12, 68, 26, 6), '#5f5566') + fill(oval(-30, 2, 4) + oval(-12, 2, 4), '#fffaf0'),
  }) +
  [-24, 0, 24].map((x) => at(x, 26, flame(0.36))).join('') +
  bit(rect(-38, -18, 76, 12, 5), '#5f5566')

const compact =
  solid(oval(0, 14, 46, 30), '#ff9dbb', { inside: fill(oval(0, 8, 34, 18), '#ffe2c9') }) +
  solid('M-40 -2Q-40 -50 0 -52Q40 -50 40 -2Q0 -14 -40 -2z', '#ff9dbb', {
    inside: fill('M-30 -8Q-28 -42 0 -42Q28 -42 30 -8Q0 -18 -30 -8z', '#d4f0ff'),
  }) +
  at(10, 8, bit(puff(0, 0, 16, 12, 7), '#fffaf0'))
const brush = at(
  0,
  0,
  stroke('M0 -6V52', 15) +
    stroke('M0 -6V52', 6, '#b8a2ee') +
    bit(rect(-13, -16, 26, 16, 3), '#ffd45e') +
    solid('M-16 -16Q-26 -50 0 -56Q26 -50 16 -16z', '#ffb8c8'),
  1,
  30,
)
const lipstick =
  solid(rect(-20, 6, 40, 46, 6), '#b8a2ee') +
  bit(rect(-15, -12, 30, 20, 3), '#ffd45e') +
  solid('M-12 -12V-36Q-8 -52 12 -46V-12z', '#ff5f74', { inside: gloss(-4, -28, 3, 9, 0) })
const smudge = solid(
  'M-40 -8Q-50 -34 -20 -34Q-6 -54 14 -38Q44 -44 42 -14Q58 8 30 20Q20 46 -8 32Q-42 40 -42 12Q-56 4 -40 -8z',
  '#ff8fa6',
  { inside: fill(oval(-14, -12, 16, 10), '#ffc2d0') + fill(oval(18, 10, 14, 8), '#ffd9a8') },
)

const clay =
  solid('M-40 40Q-46 0 -24 -16Q-8 -34 12 -24Q40 -20 42 10Q44 32 40 40Q0 48 -40 40z', '#d9a47c', {
    inside: stroke('M-24 6Q-8 -6 8 6M2 26Q16 16 28 24', 5, '#c08a62'),
  }) + bit(rect(-52, 38, 104, 14, 6), '#8a6455')
const crookedPot =
  bit(rect(-52, 38, 104, 14, 6), '#8a6455') +
  solid('M-30 38Q-50 10 -22 -8Q-34 -28 -10 -34L30 -24Q24 -10 40 4Q44 28 26 38z', '#b99a8a', {
    inside: stroke('M6 -28L-4 -6L12 10L2 30', 4.5),
  })
const statue =
  bit(rect(-40, 38, 80, 14, 6), '#8a6455') +
  [-20, 20].map((x) => solid(oval(x, -40, 10, 13), '#ffd9a8')).join('') +
  solid('M-28 -22Q-28 -48 0 -48Q28 -48 28 -22Q28 -6 16 -2Q26 12 22 38H-22Q-26 12 -16 -2Q-28 -6 -28 -22z', '#ffd9a8') +
  smile(0, -24, 0.9) +
  fill(heart(0, 16, 9), '#ff9f8f') +
  sparkle(38, -34, 11) +
  sparkle(-40, -8, 8)

const flask = (liquid: string, inside = '') =>
  solid('M-12 -46H12V-18L40 32Q44 46 30 46H-30Q-44 46 -40 32L-12 -18z', '#eef8ff', {
    inside: fill('M-60 10Q-20 2 0 10T60 8V60H-60z', liquid) + inside + gloss(-14, 0, 4, 14, 24),
  }) + bit(rect(-18, -54, 36, 11, 5), '#fffaf0')
const soot =
  solid(puff(0, 0, 46, 36, 9), '#6b6278', { inside: fill(puff(-8, -8, 26, 18, 7), '#857c93') }) +
  fill(star(34, -34, 14, 0.45, 6), '#ffb44d')
const testTube = at(
  0,
  0,
  solid('M-13 -50H13V34Q13 48 0 48Q-13 48 -13 34z', '#eef8ff', {
    inside: fill(rect(-20, -8, 40, 70), '#ff9dbb') + fill(oval(-3, 8, 4) + oval(4, 24, 3), '#ffffff'),
  }) + bit(rect(-19, -54, 38, 10, 5), '#fffaf0'),
  1,
  24,
)
const rainbow =
  flask('#ffd45e', fill('M-60 22Q-20 14 0 22T60 20V34H-60z', '#ff9dbb') + fill('M-60 34H60V60H-60z', '#b8a2ee')) +
  fill(star(0, -2, 9), '#fffaf0')
const bubbles = [
  [-20, 16, 20],
  [18, 2, 15],
  [-6, -26, 12],
  [26, 34, 10],
]
  .map(([x = 0, y = 0, r = 0]) =>
    solid(oval(x, y, r), '#c8f0d8', { w: 4.5, inside: gloss(x - r * 0.4, y - r * 0.4, r * 0.2, r * 0.34, 40) }),
  )
  .join('')
const burner = solid('M-34 48Q-34 28 -12 26L-8 0H8L12 26Q34 28 34 48z', '#a9b8d9') + at(0, -18, flame(0.72))

/** A goal with its net. */
const goal = `${stroke('M-44 -30V46M-28 -30V46M-12 -30V46M4 -30V46M20 -30V46M36 -30V46M-52 -14H52M-52 4H52M-52 22H52', 3, '#fffaf0')}${stroke('M-52 48V-36H52V48', 13)}${stroke('M-52 48V-36H52V48', 5.5, '#fffdf4')}`

const cake =
  solid(oval(0, 40, 56, 14), '#d4f0ff') +
  solid('M-42 -8H42V34Q0 50 -42 34z', '#fff0d4', { inside: fill(rect(-50, 12, 100, 9), '#ff9f8f') }) +
  solid(
    'M-44 -10Q-44 -26 0 -26Q44 -26 44 -10V6Q36 16 28 6Q20 16 12 6Q4 18 -4 6Q-14 16 -22 6Q-32 16 -44 4z',
    '#fffaf0',
  ) +
  [-22, 0, 22].map((x) => bit(oval(x, -24, 8, 7), '#ff6f6a', { w: 4 })).join('')

/** What is left of it when everybody had a piece: its layers can be seen. */
const cakeLeft =
  solid(oval(0, 40, 56, 14), '#d4f0ff') +
  [
    [24, 40, 4],
    [34, 36, 3],
    [14, 46, 3],
    [40, 44, 2.4],
  ]
    .map(([x = 0, y = 0, r = 0]) => fill(oval(x, y, r), '#d9a36c'))
    .join('') +
  solid('M-42 -8H12L2 44Q-24 44 -42 34z', '#fff0d4', { inside: fill(rect(-50, 12, 100, 9), '#ff9f8f') }) +
  solid('M12 -12L20 30L2 44L-6 0z', '#f3c98c', {
    w: 5,
    inside: stroke('M-12 14L20 6M-8 30L22 20', 6, '#fffaf0') + stroke('M-12 20L22 12', 3, '#ff9f8f'),
  }) +
  solid('M-44 -10Q-44 -26 0 -26Q12 -26 20 -22L-4 4Q-14 16 -22 6Q-32 16 -44 4z', '#fffaf0') +
  [-24, -4].map((x) => bit(oval(x, -24, 8, 7), '#ff6f6a', { w: 4 })).join('')

const shown: Record<string, readonly [svg: string, size: number]> = {
  cook1: [flour, 110],
  cook2: [dough, 150],
  cook3: [egg, 64],
  cook4: [rollingPin, 130],
  cook5: [carrot, 90],
  cook6: [pot, 150],
  cook7: [fish, 100],
  cook8: [omelette, 150],
  cook9: [mushroom, 80],
  cook10: [stove, 170],
  makeup1: [compact, 110],
  makeup2: [brush, 100],
  makeup3: [lipstick, 80],
  makeup4: [smudge, 130],
  artb: [clay, 150],
  artn: [crookedPot, 150],
  arty: [statue, 160],
  science1: [soot, 150],
  science2: [flask('#8ed07a'), 120],
  science3: [testTube, 110],
  science4: [rainbow, 130],
  science5: [bubbles, 100],
  science6: [burner, 110],
  tiyu2: [goal, 300],
  hcake1: [cake, 170],
  hcake2: [cakeLeft, 170],
}

export const pictures: PictureSource[] = Object.entries(shown).map(([name, [svg, size]]) =>
  picture(`lineui/${name}.png`, size, svg),
)
