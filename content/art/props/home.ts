// Parties, dreams, the part-time job, a runaway's luggage, television and comics.
import type { PictureSource } from '../../kit/draw.ts'
import { head } from '../ui/icons.ts'
import { at, bit, dots, fill, gloss, heart, oval, picture, puff, rect, solid, sparkle, star, stroke } from './pen.ts'

/**
 * The stem ends at y -38, exactly where the ball begins (2 - 40). The coloured tiles are 20 by 20
 * to fill cells of the grid, whose lines are 20 apart, so moving a line means moving its tiles
 * too.
 */
const discoBall =
  stroke('M0 -56V-38', 5) +
  solid(oval(0, 2, 40), '#b8c9ee', {
    inside:
      stroke('M-44 -18H44M-44 2H44M-44 22H44M-20 -44V44M0 -44V44M20 -44V44', 3, '#dfe8fb') +
      fill(rect(-20, -18, 20, 20), '#ffffff') +
      fill(rect(20, 2, 20, 20), '#ff9dbb') +
      fill(rect(-40, 2, 20, 20), '#ffd45e'),
  }) +
  sparkle(-34, -30, 12) +
  sparkle(36, 30, 9)

/**
 * Here y is the level the candle stands on, not its middle. With y 18 the wax runs from -2 to 20,
 * sinking 2 units below that level, and the flame rises from -2 to -20.
 */
const candle = (x: number, y: number, paint: string) =>
  bit(rect(x - 4, y - 20, 8, 22, 2), paint, { w: 3.5 }) +
  bit(
    `M${x} ${y - 38}C${x + 9} ${y - 28} ${x + 6} ${y - 20} ${x} ${y - 20}C${x - 6} ${y - 20} ${x - 9} ${y - 28} ${x} ${y - 38}z`,
    '#ffb44d',
    { w: 3 },
  )
/**
 * The tier is centred on x 0 with its top at y. Seven icing drops are spaced w / 6 apart so the
 * first and last land on the side edges. For w 96 that is a step of 16 with a radius of about 8.7,
 * so neighbours overlap slightly. Changing the count means changing the divisor as well.
 */
const tier = (y: number, w: number, h: number, paint: string) =>
  solid(rect(-w / 2, y, w, h, 8), paint, {
    inside: fill(
      Array.from({ length: 7 }, (_, i) => oval(-w / 2 + (i * w) / 6, y, w / 11, h * 0.36)).join(''),
      '#fffaf0',
    ),
  })
/**
 * Tiers go from the bottom up, each dipping 2 units into the one below: the middle one ends at y
 * 20, while the lowest starts at 18.
 */
const tallCake =
  solid(oval(0, 50, 56, 8), '#d4f0ff') +
  tier(18, 96, 32, '#ffb8c8') +
  tier(-12, 68, 32, '#fff0c2') +
  tier(-38, 42, 28, '#bfe6f5')
/**
 * Candles are painted before the cake so its top edge at y 18 hides their feet. Colours are picked
 * by index, so the list needs one for each x position.
 */
const cakeTop =
  [-14, 0, 14].map((x, i) => candle(x, 18, ['#8fd3ff', '#ff9dbb', '#ffd45e'][i] as string)).join('') +
  solid('M-30 18H30V36Q0 46 -30 36z', '#ffb8c8') +
  fill(heart(0, 30, 8), '#fffaf0')
/**
 * Body and cream start along the same top edge, but the cream stops higher up, leaving the filling
 * stripe visible beneath it.
 */
const slice =
  solid('M-46 14L30 -24Q48 -14 46 12V36L-46 42z', '#fff0d4', { inside: fill('M-60 22L60 14V24L-60 32z', '#ff9f8f') }) +
  solid('M-46 14L30 -24Q48 -14 46 6L-46 20z', '#fffaf0') +
  bit(oval(16, -18, 11, 10), '#ff6f6a')

/**
 * Flag heights follow the string's sag with a straight-line estimate. The middle flag starts at y
 * -16 and the outer ones at about -28, a few units above the string, so each flag overlaps it.
 * Changing the curve means adjusting the 0.28 slope.
 */
const bunting =
  stroke('M-58 -34Q0 6 58 -34', 4.5) +
  [-44, -22, 0, 22, 44]
    .map((x, i) =>
      at(
        x,
        -16 - Math.abs(x) * 0.28,
        bit('M-11 0H11L0 24z', ['#ff9f8f', '#ffd45e', '#8fd3ff', '#8ed07a', '#b8a2ee'][i] as string, { w: 4 }),
      ),
    )
    .join('')
/**
 * The bow is placed at x -20, the centre of the left box's ribbon, which spans -26 to -14.
 */
const presents =
  at(-18, 16, solid(rect(-30, -18, 56, 46, 6), '#8fd3ff', { inside: fill(rect(-8, -30, 12, 70), '#fffaf0') })) +
  at(24, 24, solid(rect(-24, -14, 48, 36, 6), '#ffd45e', { inside: fill(rect(-6, -30, 12, 70), '#ff9f8f') })) +
  at(-20, -4, bit('M0 0C-24 -24 -28 0 0 0C24 -24 28 0 0 0z', '#fffaf0', { w: 4 }))

/**
 * Opacity sits on the group, so the cloud fades as one image and its overlapping parts do not show
 * through each other.
 */
const dream = (w: number, h: number) =>
  `<g opacity=".92">${solid(puff(0, 0, w, h, 10, 0.1), '#fffdf8', { tone: '#dfe4fb' })}</g>`

const mannequin =
  stroke('M0 20V48M-22 50H22', 6) +
  solid('M-22 -30Q-30 -4 -16 6Q-28 26 0 28Q28 26 16 6Q30 -4 22 -30Q8 -22 0 -30Q-8 -22 -22 -30z', '#ffe2c9', {
    inside: stroke('M0 -30V30', 3, '#e3bfa0'),
  }) +
  bit(oval(0, -42, 9, 10), '#d99b62')
const tray =
  bit(rect(-54, 16, 108, 14, 7), '#c9d3e2') +
  solid('M-44 16Q-42 -32 0 -34Q42 -32 44 16z', '#dfe8f5', { inside: gloss(-22, -6, 6, 14, 40) }) +
  bit(oval(0, -38, 8, 7), '#ffd45e')
/**
 * Coins are listed from the bottom of the pile upwards, because each later one paints over those
 * before it.
 */
const coins = [
  [-18, 26],
  [18, 28],
  [0, 8],
  [0, -16],
]
  .map(([x = 0, y = 0]) => solid(oval(x, y, 26, 17), '#ffd45e', { inside: fill(oval(x, y - 1, 15, 9), '#ffe9a3') }))
  .join('')

/**
 * The stick is drawn after the cloth so that it passes in front of the knot.
 */
const bundle =
  at(
    6,
    10,
    solid(oval(0, 8, 40, 34), '#ff9f8f', { inside: dots('-20 -4, 8 -10, 24 14, -8 18', 6, '#fffaf0') }) +
      bit('M-6 -22C-34 -50 -40 -22 -4 -20C32 -50 36 -20 4 -20z', '#ff9f8f'),
  ) +
  stroke('M-50 44L48 -46', 11) +
  stroke('M-50 44L48 -46', 4.5, '#d99b62')
/**
 * The folded flap shares the doorway's left edge, from 0 -24 to -20 44, so those two shapes must
 * be moved together.
 */
const tent =
  solid('M0 -48L56 44H-56z', '#8fc9b8', { inside: fill('M0 -60L26 50H70z', '#7ab6a6') }) +
  solid('M0 -24L20 44H-20z', '#5f5566', { w: 5 }) +
  bit('M0 -24L-20 44L-30 44z', '#ffe7a8', { w: 4 }) +
  stroke('M0 -48V-58', 5) +
  bit('M0 -60L22 -53L0 -46z', '#ff9f8f', { w: 4 })

const television =
  stroke('M-16 -34L-34 -56M16 -34L34 -56', 5) +
  solid(rect(-56, -36, 112, 80, 14), '#d99b62', {
    inside: fill(rect(-46, -26, 72, 60, 12), '#5f5566') + fill(oval(41, -14, 7) + oval(41, 6, 7), '#fffaf0'),
  }) +
  stroke('M-34 46L-40 56M34 46L40 56', 7)
/**
 * Scenes fill the whole 100 by 80 picture area and are separate images, not placed inside the
 * television drawing. Backgrounds may overrun the edges, as the cartoon's ground does at x -60 and
 * 60.
 */
const screen = (inside: string, paint: string) =>
  solid(rect(-50, -40, 100, 80, 16), paint, { w: 0, shade: [0, 0], inside })
const cartoon = screen(
  fill(rect(-60, 14, 120, 40), '#8ed07a') + at(0, 4, head({ mood: 'happy', mark: '#f0ad6a' }), 0.66),
  '#9bdcff',
)
const romance = screen(fill(heart(0, 2, 28), '#ff8fa6') + sparkle(-30, -22, 10) + sparkle(32, 22, 8), '#fff0c2')

const comics =
  at(0, 24, solid(rect(-46, -8, 92, 22, 4), '#8fd3ff', { inside: fill(rect(-50, 4, 100, 8), '#fffaf0') })) +
  at(4, 2, solid(rect(-44, -10, 88, 22, 4), '#ffd45e', { inside: fill(rect(-50, 2, 100, 8), '#fffaf0') })) +
  at(-4, -20, solid(rect(-42, -10, 84, 22, 4), '#ff9f8f', { inside: fill(rect(-50, 2, 100, 8), '#fffaf0') }))
/**
 * The same rectangle is filled and then stroked, which keeps the border on top of the paint.
 */
const panel = (x: number, y: number, w: number, h: number, paint: string) =>
  fill(rect(x, y, w, h, 3), paint) + stroke(rect(x, y, w, h, 3), 2.5)
/**
 * Panels keep clear of the fold at x 0: the left page's end at -8 and the right page's begin at
 * 10. The fold line is drawn last, over both pages.
 */
const openComic =
  solid('M0 -30Q-26 -44 -56 -34V34Q-26 24 0 38Q26 24 56 34V-34Q26 -44 0 -30z', '#fffdf4', {
    inside:
      panel(-46, -26, 38, 22, '#ffd9cf') +
      panel(-46, 2, 16, 22, '#cfeafb') +
      panel(-26, 2, 18, 24, '#fff0a8') +
      panel(10, -26, 16, 24, '#d9f0cf') +
      panel(30, -28, 18, 26, '#e2d9fb') +
      panel(10, 4, 38, 20, '#ffe0b8'),
  }) + stroke('M0 -30V38', 4)
const laugh =
  solid('M-46 -34Q0 -50 46 -34Q58 -8 46 18Q20 30 0 26L-18 46L-20 24Q-40 22 -46 18Q-58 -8 -46 -34z', '#fffdf4') +
  [-24, 0, 24].map((x) => fill(star(x, -8, 10), '#ffb44d')).join('')

/**
 * Keys are used exactly as spelled to form image paths, and a slash in a key adds a subfolder.
 * Each value holds the drawing first and its size second.
 */
const shown: Record<string, readonly [svg: string, size: number]> = {
  d1: [discoBall, 150],
  cake3: [tallCake, 260],
  caketop: [cakeTop, 110],
  cake: [slice, 110],
  'scence/birthday7': [bunting, 360],
  'scence/birthday4': [presents, 170],
  paoapao1: [dream(30, 26), 60],
  paopao2: [dream(48, 36), 420],
  model: [mannequin, 200],
  resturan1: [tray, 140],
  money: [coins, 90],
  bag: [bundle, 130],
  tent: [tent, 300],
  tv: [television, 300],
  tv1: [cartoon, 180],
  tv2: [romance, 180],
  book1: [comics, 150],
  book2: [openComic, 170],
  book3: [laugh, 120],
}

/**
 * The size and drawing swap places on the way into picture. For example, cake3 becomes
 * lineui/cake3.png with size 260.
 */
export const pictures: PictureSource[] = Object.entries(shown).map(([name, [svg, size]]) =>
  picture(`lineui/${name}.png`, size, svg),
)
