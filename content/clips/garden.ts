// Digging: the plot of the farm garden, where the plant stands on the ground at (375, 560), and the beach game.
import type { ClipDocument } from '../../src/engine/formats.ts'
import { burst, clip, falling, prop, rising, twinkling } from './kit.ts'

const tool = (name: string) => `lineui/nongchangGame/${name}.png`
const star = tool('star1')

const rain = (image: string, from: number, to: number, x: number, y: number, size: number) =>
  falling(image, { from, to, count: 16, life: 14, size, sway: 8, turns: 0, x: [x - 34, x + 34], y: [y, 556] })

type Spots = readonly (readonly [x: number, y: number])[]
const crown: Spots = [
  [292, 300],
  [452, 282],
  [372, 232],
  [330, 372],
  [424, 364],
]
const blossoms: Spots = [
  [326, 424],
  [424, 440],
  [376, 352],
]

/** Ripens on the plant, one after the other, and hangs there. */
const ripe = (image: string, spots: Spots, size: number) =>
  clip(40, [
    spots.map(([x, y], index) =>
      prop(image, x, y, size)
        .at(index * 5)
        .pop(9)
        .swing(10, 8, 1),
    ),
    twinkling(star, spots, { from: 6, to: 40, every: 5, size: 0.3, life: 14 }),
  ])

/** Falls from the plant into the arms of the helper, who carries it away to the left. */
const picked = (image: string, spots: Spots, size: number) =>
  clip(98, [
    spots.map(([x, y], index) =>
      prop(image, x, y, size)
        .at(22 + index * 2)
        .shake(6, 5, 1)
        .leap(12, 372 + index * 14, 584 - (index % 3) * 22, 40)
        .at(50)
        .carriedBy('npc.NpcPlantFuritUI', 48, 44 - index * 14, 34 - (index % 3) * 22),
    ),
  ])

const harvest = (name: string, ending: string, image: string, spots: Spots, size: number) => ({
  [`backg/SecondImageAnimation/Plant${name}${ending}.ani`]: ripe(image, spots, size),
  [`backg/SecondImageAnimation/Plant${name}2${ending}.ani`]: picked(image, spots, size),
})

export const clips: Record<string, ClipDocument> = {
  // these begin with their tag, and the plant has changed at frame 30 (seeds) or 60
  'backg/SecondImageAnimation/PlantSeed.ani': clip(40, [
    rain(tool('grain'), 6, 32, 370, 430, 0.8),
    prop(tool('seed'), 385, 370).pop(6).swing(22, 9, 3).out(),
  ]),
  'backg/SecondImageAnimation/PlantWater.ani': clip(66, [
    rain(tool('drop'), 14, 56, 352, 330, 1),
    prop(tool('kettle1'), 460, 300)
      .pop()
      .to(6, { rotation: -32 }, 'sineOut')
      .bob(34, 8, 2)
      .to(5, { rotation: 0 })
      .out(),
    rising('backg/m4.png', { x: 372, y: 560, from: 22, to: 62, every: 8, life: 16, rise: 30, spread: 60, size: 0.35 }),
  ]),
  'backg/SecondImageAnimation/PlantFei.ani': clip(66, [
    rain(tool('grain'), 14, 56, 372, 330, 0.75),
    prop(tool('fertilizer1'), 392, 280)
      .pop()
      .to(6, { rotation: -150 }, 'backOut')
      .shake(34, 7, 4)
      .to(5, { rotation: 0 })
      .out(),
  ]),
  'backg/SecondImageAnimation/PlantBug.ani': clip(66, [
    [
      [320, 470, -90],
      [430, 440, 840],
      [372, 380, -60],
    ].map(([x = 0, y = 0, away = 0], index) =>
      prop(tool('bug'), x, y, 0.8)
        .is({ scaleX: away > 375 ? -1 : 1 })
        .pop(6)
        .bob(10 + index * 10, 6, 1)
        .leap(16, away, 600, 170)
        .gone(),
    ),
    prop(tool('shovel'), 470, 380)
      .at(6)
      .pop(6)
      .to(6, { x: 430, y: 440, rotation: -50 }, 'backIn')
      .to(6, { x: 480, y: 390, rotation: 20 })
      .to(6, { x: 400, y: 400, rotation: -50 }, 'backIn')
      .to(6, { x: 480, y: 390, rotation: 20 })
      .to(6, { x: 350, y: 430, rotation: -60 }, 'backIn')
      .out(),
    [20, 32, 44].map((at, index) =>
      burst('backg/m2.png', { x: [420, 380, 330][index] ?? 0, y: 440, at, count: 1, reach: 4, frames: 12, size: 0.8 }),
    ),
  ]),
  'backg/SecondImageAnimation/PlantStar.ani': clip(40, [
    burst(star, { x: 375, y: 430, at: 0, count: 12, reach: 210, frames: 34, size: 0.5, fall: 30 }),
    burst('backg/stars.png', { x: 375, y: 430, at: 4, count: 7, reach: 130, frames: 30, size: 0.35 }),
  ]),

  ...harvest('Furit', '', 'subpackage/food/apple.png', crown, 0.5),
  ...harvest('Furit', 'che', 'subpackage/food/cherry.png', crown, 0.5),
  ...harvest('Furit', 'lemon', 'subpackage/food/lemon.png', crown, 0.5),
  ...harvest('Flower', '', 'subpackage/toy/f3.png', blossoms, 0.62),
  ...harvest('Flower', 'mei', 'subpackage/toy/f1.png', blossoms, 0.62),
  ...harvest('Flower', 'yu', 'subpackage/toy/f2.png', blossoms, 0.62),

  // --- the beach game: the button calls for a tap, and the shovel goes in above its marker, which is 64 wide
  'backg/SecondImageAnimation/BtnUpNDownAnimation.ani': clip(16, [
    prop('lineui/shatanGame/button1.png', 65, 68).at(8).look('lineui/shatanGame/button2.png'),
  ]),
  'backg/SecondImageAnimation/ShatanGame.ani': clip(
    40,
    [
      prop('lineui/shatanGame/shovel.png', 32, -130)
        .to(8, { y: -190, rotation: -14 }, 'sineOut')
        .to(5, { y: -104, rotation: 0 }, 'backIn')
        .shake(9, 5, 1)
        .to(8, { y: -130 }, 'backOut'),
      burst(tool('grain'), { x: 32, y: -50, at: 13, count: 9, reach: 110, frames: 22, size: 1, spread: 150, fall: 60 }),
    ],
    { 14: '$open' },
  ),
}
