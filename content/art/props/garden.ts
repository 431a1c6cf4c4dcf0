// What the pet works its farm plot with.
import type { PictureSource } from '../../kit/draw.ts'
import { at, bit, fill, gloss, heart, leaf, oval, picture, rect, solid, sparkle, star, stroke } from './pen.ts'

/**
 * The caller's artwork is joined on after the two coloured bands, so it paints over them. The
 * bands run from x -40 to 40 while the outline reaches only -36 to 36, which leaves no bare strip
 * along the sides.
 */
const packet = (inside: string) =>
  solid('M-34 -46L34 -46L36 46H-36z', '#fff3d8', {
    inside: fill(rect(-40, 10, 80, 50), '#a9dd8f') + fill(rect(-40, -50, 80, 14), '#ff9f8f') + inside,
  })

/** Seeds fall out of a packet that is held upside down. */
const seeds =
  at(
    4,
    -12,
    packet(
      at(0, 14, leaf(24, '#5fb45f') + at(0, 0, leaf(18, '#7cc47f'), 1, 62) + at(0, 0, leaf(18, '#7cc47f'), 1, -62)),
    ),
    1,
    158,
  ) +
  [
    [-18, 46],
    [-4, 52],
    [-30, 54],
  ]
    .map(([x = 0, y = 0]) => bit(oval(x, y, 5, 7), '#b9814f', { w: 3.5, shade: [1, 2] }))
    .join('')

/**
 * Handle and spout come first so that the body, painted later, covers the ends where they join it.
 * The handle is one path stroked twice, 15 wide and then 5 in blue, which leaves a 5-unit border
 * on each side. Both path strings have to stay identical for that border to be even.
 */
const kettle =
  stroke('M26 -22C58 -34 62 22 30 22', 15) +
  stroke('M26 -22C58 -34 62 22 30 22', 5, '#8fd3ff') +
  solid('M-62 -30L-44 -40L-20 -2L-34 12z', '#6fbdf0') +
  solid('M-72 -24Q-74 -38 -60 -46L-40 -50L-46 -30z', '#a9ddff') +
  solid('M-30 -26H32Q38 -26 38 -18V30Q38 42 26 42H-24Q-36 42 -36 30V-18Q-36 -26 -30 -26z', '#8fd3ff', {
    inside: fill(rect(-40, 16, 84, 12), '#fffaf0'),
  }) +
  bit(heart(2, 0, 10), '#ff9f8f', { w: 3.5, shade: [1, 2] }) +
  gloss(-22, -8, 4, 11, 0)

/**
 * The coloured tie is drawn last because it hides the seam where the sack's top edge and the
 * ruffled neck meet, both near y -34 at the sides.
 */
const fertilizer =
  solid('M-32 -34Q-40 0 -36 44Q0 52 36 44Q40 0 32 -34Q0 -28 -32 -34z', '#e6c08d', {
    inside: fill(rect(-30, -10, 60, 40, 10), '#fffaf0') + at(0, 24, leaf(28, '#6cbf69')),
  }) +
  solid('M-24 -52Q-12 -44 0 -52Q12 -44 24 -52L28 -34Q0 -28 -28 -34z', '#e6c08d') +
  stroke('M-28 -34Q0 -27 28 -34', 8, '#ff8f7a')

/**
 * The shaft is drawn in two pieces around the grip. They overlap from y -20 to -14, so no gap
 * shows, and the blade comes last to cover the lower end.
 */
const shovel =
  stroke('M0 -20V34', 17) +
  stroke('M0 -20V34', 7, '#d99b62') +
  solid('M-22 -52H22Q26 -52 26 -46Q26 -40 22 -40H-22Q-26 -40 -26 -46Q-26 -52 -22 -52z', '#d99b62', { shade: [0, 3] }) +
  stroke('M0 -40V-14', 17) +
  stroke('M0 -40V-14', 7, '#d99b62') +
  solid('M-24 10H24V36Q24 58 0 66Q-24 58 -24 36z', '#c9d3e2', { inside: gloss(-11, 34, 4, 16, 0) })

const glint = solid(star(0, 0, 44, 0.5), '#ffe27a', { inside: gloss(-14, -12, 6, 10, 40) }) + sparkle(30, -30, 12)

/** A grumpy caterpillar, and a surprised frog that jumps along with the pet. */
const caterpillar =
  [
    [34, 12],
    [16, 2],
    [-4, 10],
  ]
    .map(([x = 0, y = 0]) => bit(oval(x, y, 17, 16), '#a6d96c'))
    .join('') +
  solid(oval(-26, 0, 22, 21), '#c4e88a') +
  stroke('M-36 -19L-44 -34M-18 -20L-12 -36', 4.5) +
  fill(oval(-34, -2, 3.4, 4.4) + oval(-18, -2, 3.4, 4.4), '#5b3a2e') +
  stroke('M-41 -11L-31 -8M-11 -11L-21 -8M-31 10q5 -5 10 0', 3.6)

/**
 * Feet and body share one path. The eyes follow it because they sit across the body's top edge at
 * y -22, and each pupil is centred one unit below its white.
 */
const frog =
  solid(
    'M-44 30Q-58 40 -46 46H-20M44 30Q58 40 46 46H20M-40 20Q-46 -22 0 -22Q46 -22 40 20Q36 46 0 46Q-36 46 -40 20z',
    '#8fd67c',
    {
      inside: fill(oval(0, 36, 24, 20), '#f4f9d8'),
    },
  ) +
  [-22, 22]
    .map(
      (x) => solid(oval(x, -24, 15), '#8fd67c') + fill(oval(x, -24, 8.5), '#ffffff') + fill(oval(x, -23, 5), '#5b3a2e'),
    )
    .join('') +
  stroke('M-12 4Q0 12 12 4', 4.5) +
  fill(oval(-27, 6, 6, 4) + oval(27, 6, 6, 4), '#ff8f9a', 0.7)

/**
 * Takes a bare name, without folder or extension, and builds the image path from it. Entries that
 * give no size get 120.
 */
const thing = (name: string, svg: string, size = 120) => picture(`lineui/nongchangGame/${name}.png`, size, svg)

/**
 * Each name becomes part of a path, so renaming an entry changes which image it supplies. The
 * kettle reaches about x -72 at the spout but only about 52 at the handle, hence its shift to the
 * right.
 */
export const pictures: PictureSource[] = [
  thing('seed', at(2, -2, seeds, 0.84)),
  thing(
    'drop',
    solid('M0 -44C-16 -20 -28 -4 -28 14C-28 50 28 50 28 14C28 -4 16 -20 0 -44z', '#8fd3ff', {
      inside: gloss(-12, 12, 5, 11, 10),
    }),
    36,
  ),
  thing('grain', solid(oval(0, 0, 40, 34), '#c9975f'), 26),
  thing('kettle1', at(6, 4, kettle, 0.86), 170),
  thing('fertilizer1', fertilizer),
  thing('shovel', at(0, -6, shovel, 0.92), 130),
  thing('star1', glint),
  thing('bug', caterpillar, 90),
  thing('buuuuuu', frog, 140),
]
