// Garments by themselves, from the front: with seams, folds and a shine on the cloth, in an icon's square from -56 to 56.
// On the figures they hang in pieces, which are drawn in figures/parts/wear.ts.
import {
  bit,
  dark,
  dots,
  fill,
  gloss,
  heart,
  light,
  oval,
  paw,
  rect,
  solid,
  sparkle,
  star,
  stroke,
  times,
} from '../things/pen.ts'

/** Stitches along a seam. */
const seam = (path: string, paint: string, width = 2.2): string =>
  `<path d="${path}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-dasharray="4.5 4"/>`

/** Where the cloth falls into folds. */
const folds = (path: string, paint: string): string => stroke(path, 3, dark(paint, 0.3), 0.55)

const both = (path: string): string => path + mirrored(path)

/** The same on the other side: paths of absolute commands only. */
const mirrored = (path: string): string => {
  let index = 0
  return path.replace(/-?\d+(\.\d+)?/g, (text) => (index++ % 2 ? text : String(-Number(text))))
}

const TEE =
  'M-17 -36C-8 -27 8 -27 17 -36L32 -31C43 -26 51 -14 55 0L39 11L33 2C34 18 35 30 36 43C13 50 -13 50 -36 43C-35 30 -34 18 -33 2L-39 11L-55 0C-51 -14 -43 -26 -32 -31Z'
const ROBE =
  'M-17 -36C-8 -28 8 -28 17 -36L31 -31C42 -25 52 -8 55 14L40 20L34 4C37 20 41 34 44 46C15 53 -15 53 -44 46C-41 34 -37 20 -34 4L-40 20L-55 14C-52 -8 -42 -25 -31 -31Z'

const hemOf = (shape: string): string => (shape === TEE ? 'M-34 38C-12 44 12 44 34 38' : 'M-41 40C-14 47 14 47 41 40')
const cuffsOf = (shape: string): string => both(shape === TEE ? 'M-50 -4L-38 5' : 'M-52 8L-39 14')

const striped = (): string =>
  solid(TEE, '#fffdf6', {
    inside:
      times(5, (row) =>
        stroke(`M-60 ${-14 + row * 13}C-20 ${-8 + row * 13} 20 ${-8 + row * 13} 60 ${-14 + row * 13}`, 6, '#ff8f7a'),
      ) + folds('M-24 34C-20 20 -22 10 -26 0M24 36C18 24 20 12 25 2', '#fffdf6'),
  }) +
  stroke('M-17 -36C-8 -27 8 -27 17 -36', 9) +
  stroke('M-17 -35C-8 -26 8 -26 17 -35', 4, '#ff6f61') +
  seam(hemOf(TEE), '#d98a76') +
  seam(cuffsOf(TEE), '#d98a76') +
  bit(heart(17, -8, 9), '#ffd45e', { w: 3.5 })

const dungarees = (): string =>
  [-1, 1]
    .map((side) =>
      solid(`M${side * 12} -12L${side * 20} -48L${side * 31} -46L${side * 24} -8Z`, '#5f8fd0', { shade: [0, 0] }),
    )
    .join('') +
  solid(
    'M-25 -18C-9 -13 9 -13 25 -18C25 -8 28 -2 38 4C43 20 44 34 43 50C32 55 16 55 4 51L0 30L-4 51C-16 55 -32 55 -43 50C-44 34 -43 20 -38 4C-28 -2 -25 -8 -25 -18Z',
    '#6f9fd8',
    {
      inside:
        fill('M-50 40H50V60H-50z', '#a9c9ee') +
        folds('M-34 14C-30 22 -30 28 -34 36M34 14C30 22 30 28 34 36M-10 26C-6 28 6 28 10 26', '#6f9fd8') +
        gloss(-30, 12, 4, 9, 10, 0.35),
    },
  ) +
  bit('M-13 -8H13V8C8 13 -8 13 -13 8Z', '#84b0e4', { w: 3.5, inside: paw(0, 0, 7, '#ffd45e') }) +
  seam('M-22 -13C-8 -9 8 -9 22 -13M-43 40C-30 44 -16 44 -4 41M43 40C30 44 16 44 4 41', '#ffe09a') +
  seam('M0 14V29M-35 8C-28 12 -26 14 -25 18M35 8C28 12 26 14 25 18', '#ffe09a') +
  [-21, 21]
    .map((x) => bit(oval(x, -16, 5), '#ffd45e', { w: 3.2 }) + fill(oval(x - 1.5, -17.5, 1.6), '#ffffff'))
    .join('')

const raincoat = (): string =>
  solid('M-24 -30C-30 -52 -14 -56 0 -56C14 -56 30 -52 24 -30C12 -20 -12 -20 -24 -30Z', dark('#ffd45e', 0.12), {
    shade: [0, 0],
  }) +
  both('M-20 -48C-26 -60 -14 -62 -10 -54')
    .split('M')
    .filter(Boolean)
    .map((ear) => bit(`M${ear}Z`, '#ffd45e', { w: 4 }))
    .join('') +
  solid(ROBE, '#ffd45e', {
    inside:
      stroke('M-48 34C-16 42 16 42 48 34', 7, '#fff6d8') +
      folds('M-28 40C-25 26 -27 14 -30 6M28 40C25 26 27 14 30 6M-14 44C-13 34 -13 28 -15 22', '#ffd45e') +
      gloss(-26, -16, 4, 11, 24),
  }) +
  stroke('M0 -29V48', 4) +
  [-16, 2, 20].map((y) => stroke(`M-9 ${y}H9`, 7) + stroke(`M-9 ${y}H9`, 2.6, '#fff6e4')).join('') +
  both('M-32 22H-15')
    .split('M')
    .filter(Boolean)
    .map((line) => stroke(`M${line}`, 4))
    .join('') +
  fill(
    'M40 -38C36 -32 34 -29 34 -26C34 -20 46 -20 46 -26C46 -29 44 -32 40 -38ZM-46 -48C-49 -43 -50 -41 -50 -39C-50 -34 -42 -34 -42 -39C-42 -41 -43 -43 -46 -48Z',
    '#8fd3ff',
  )

// red silk on strings, with a golden lotus
const bib = (): string =>
  stroke('M-14 -34C-26 -58 26 -58 14 -34M-46 2C-56 6 -54 16 -46 16M46 2C56 6 54 16 46 16', 8) +
  stroke('M-14 -34C-26 -58 26 -58 14 -34M-46 2C-56 6 -54 16 -46 16M46 2C56 6 54 16 46 16', 3, '#ffd45e') +
  solid(
    'M-17 -35C-8 -27 8 -27 17 -35C24 -20 36 -6 50 4C38 26 18 44 0 53C-18 44 -38 26 -50 4C-36 -6 -24 -20 -17 -35Z',
    '#ee5a4a',
    {
      inside:
        stroke(
          'M-17 -35C-8 -27 8 -27 17 -35C24 -20 36 -6 50 4C38 26 18 44 0 53C-18 44 -38 26 -50 4C-36 -6 -24 -20 -17 -35Z',
          17,
          '#ffcf5a',
        ) + gloss(-26, -2, 4, 10, 34, 0.4),
    },
  ) +
  fill(
    both('M0 22C-22 24 -28 10 -26 2C-16 2 -6 10 0 22Z') +
      both('M0 20C-14 12 -16 -2 -11 -10C-4 -6 0 4 0 20Z') +
      'M0 20C-8 8 -6 -8 0 -16C6 -8 8 8 0 20Z',
    '#ffe48f',
  ) +
  stroke(
    'M0 20C-8 8 -6 -8 0 -16C6 -8 8 8 0 20M0 21C-14 12 -16 -2 -11 -10M0 21C14 12 16 -2 11 -10M0 22C-22 24 -28 10 -26 2M0 22C22 24 28 10 26 2',
    2.4,
    '#c9583c',
  ) +
  stroke('M-12 30C-6 34 6 34 12 30', 3, '#ffe48f')

const sailor = (): string =>
  solid(TEE, '#fffefa', {
    inside:
      stroke('M-40 36C-14 43 14 43 40 36', 5, '#5f86c8') +
      stroke(both('M-54 -7L-36 5'), 5, '#5f86c8') +
      folds('M-22 30C-19 20 -20 14 -24 6M23 30C19 20 20 14 24 6', '#fffefa'),
  }) +
  solid('M-17 -36L-34 -30L-31 -6L0 14L31 -6L34 -30L17 -36L0 0Z', '#5f86c8', {
    w: 4.5,
    inside: stroke('M-29 -26L-27 -9L0 8L27 -9L29 -26', 2.6, '#ffffff'),
  }) +
  solid('M0 12C-7 4 -20 2 -22 10C-22 20 -8 20 0 14C8 20 22 20 22 10C20 2 7 4 0 12Z', '#ff6f61', {
    w: 4,
    shade: [2, 3],
  }) +
  bit('M-4 15L-13 33L-3 29L1 17ZM4 15L13 33L3 29L-1 17Z', '#ff6f61', { w: 3.6 }) +
  bit(oval(0, 12, 5, 5), '#ff8f7a', { w: 3.6 }) +
  stroke('M24 18V30M19 26C20 32 28 32 29 26M21 20H27', 2.8, '#5f86c8')

const tutu = (): string =>
  [
    ['M-24 4L-54 36C-46 50 -36 40 -28 50C-20 42 -10 54 0 46C10 54 20 42 28 50C36 40 46 50 54 36L24 4Z', '#ffd9e4'],
    ['M-23 2L-47 26C-40 38 -32 30 -24 39C-16 32 -8 42 0 35C8 42 16 32 24 39C32 30 40 38 47 26L23 2Z', '#ffc4d4'],
    ['M-22 0L-38 16C-32 26 -25 20 -18 27C-12 21 -6 29 0 23C6 29 12 21 18 27C25 20 32 26 38 16L22 0Z', '#ffb0c6'],
  ]
    .map(([path = '', paint = '']) =>
      solid(path, paint, {
        w: 4.6,
        inside: folds('M-14 2L-26 46M-5 4L-9 48M5 4L9 48M14 2L26 46', paint),
      }),
    )
    .join('') +
  solid(
    'M-20 -46L-12 -34C-4 -28 4 -28 12 -34L20 -46L26 -42C24 -28 24 -12 25 4C10 10 -10 10 -25 4C-24 -12 -24 -28 -26 -42Z',
    '#ff8fae',
    {
      inside: gloss(-15, -16, 3.5, 10, 4) + seam('M-9 -28C-10 -16 -10 -6 -9 6M9 -28C10 -16 10 -6 9 6', '#ffd9e4'),
    },
  ) +
  solid('M0 2C-7 -7 -19 -7 -19 1C-19 11 -7 10 0 3C7 10 19 11 19 1C19 -7 7 -7 0 2Z', '#fff0f4', {
    w: 4,
    shade: [2, 3],
  }) +
  bit(oval(0, 2, 4.5), '#ffd45e', { w: 3.4 }) +
  sparkle(-36, 26, 7) +
  sparkle(30, 38, 6) +
  sparkle(14, 18, 5)

const trench = (): string =>
  solid(ROBE, '#dcb88e', {
    inside:
      folds('M-30 42C-27 28 -28 20 -31 12M30 42C27 28 28 20 31 12M12 44C14 36 13 30 12 26', '#dcb88e') +
      gloss(-32, -14, 3.5, 9, 26, 0.45) +
      stroke(both('M-54 6L-37 14'), 6, '#b98a62'),
  }) +
  stroke('M2 -6V50', 4) +
  solid('M-17 -37L-36 -30L-26 -10L-16 -14L0 8L16 -14L26 -10L36 -30L17 -37L0 -10Z', '#e8c9a2', { w: 4.5 }) +
  fill('M-13 -33L0 -12L13 -33C6 -28 -6 -28 -13 -33Z', '#b04a40') +
  stroke('M-8 -30L4 -18M8 -30L-4 -18', 2, '#ffe0a8') +
  solid('M-41 14C-14 21 14 21 41 14L42 24C14 31 -14 31 -42 24Z', '#8f6a4c', { w: 4.2, shade: [0, 2] }) +
  bit(rect(-8, 14, 18, 15, 3), '#ffd45e', { w: 3.6, inside: fill(rect(-3, 18, 8, 7, 1), '#8f6a4c') }) +
  dots('-13 0, 15 0, -14 38, 16 38', 3, '#5b3a2e') +
  seam('M-38 41C-14 47 14 47 38 41', '#a87a54')

const space = (): string =>
  solid(ROBE, '#f8fafd', {
    inside:
      stroke('M-46 32C-16 40 16 40 46 32', 6, '#ff8f7a') +
      stroke(both('M-54 4L-37 13'), 6, '#ff8f7a') +
      folds(
        'M-33 26C-30 18 -31 10 -34 4M33 26C30 18 31 10 34 4M-52 -2C-46 -4 -42 -4 -38 0M52 -2C46 -4 42 -4 38 0',
        '#dfe6f0',
      ) +
      gloss(-33, -16, 3.5, 9, 24),
  }) +
  solid(oval(0, -33, 24, 10), '#c3cede', {
    w: 4.6,
    inside: fill(oval(0, -31, 17, 6), '#7d8ba4') + stroke('M-20 -37C-10 -42 4 -42 12 -40', 3, '#ffffff'),
  }) +
  solid(rect(-22, -16, 44, 26, 6), '#7fb2e6', { w: 4.4, inside: gloss(-14, -10, 3, 7, 40, 0.5) }) +
  ['#ff6f61', '#ffd45e', '#7ed07b']
    .map((paint, index) => bit(oval(-11 + index * 11, -6, 4), paint, { w: 2.8, shade: [1, 1] }))
    .join('') +
  stroke('M-14 4H14', 3.4, '#d8ecff') +
  stroke('M22 -2C36 -2 38 14 26 20', 8) +
  stroke('M22 -2C36 -2 38 14 26 20', 3, '#c3cede') +
  bit(oval(-22, 22, 7.5), '#9d8df0', { w: 3 }) +
  stroke('M-32 25C-24 26 -16 22 -12 17', 2.8, '#ffd45e')

// a carp streamer to wear, with its eyes on the shoulders
const koi = (): string => {
  const cloth =
    'M-14 -38C-34 -34 -46 -14 -48 10C-50 24 -52 36 -56 46C-42 44 -32 54 -20 46C-12 56 -6 50 0 40C6 50 12 56 20 46C32 54 42 44 56 46C52 36 50 24 48 10C46 -14 34 -34 14 -38C6 -32 -6 -32 -14 -38Z'
  const scale = (x: number, y: number): string => `M${x - 9} ${y}C${x - 9} ${y + 12} ${x + 9} ${y + 12} ${x + 9} ${y}`
  return (
    solid(cloth, '#f0655a', {
      inside:
        times(4, (row) =>
          stroke(
            times(8, (column) => scale(-63 + column * 18 + (row % 2) * 9, -4 + row * 12)),
            3,
            '#ffd45e',
          ),
        ) +
        fill('M-60 -50H60V-14C30 -4 -30 -4 -60 -14z', '#f0655a') +
        stroke('M-50 -12C-26 -2 26 -2 50 -12', 4.5, '#fff0d8') +
        folds('M-40 44C-36 32 -36 26 -38 18M40 44C36 32 36 26 38 18', '#f0655a'),
    }) +
    [-1, 1]
      .map(
        (side) =>
          bit(oval(side * 25, -18, 8.5, 9), '#ffffff', { w: 3.6, shade: [0, 0] }) +
          fill(oval(side * 25 + 1, -17, 4.4, 5), '#3a2622') +
          fill(oval(side * 25 - 1, -19.5, 1.8), '#ffffff'),
      )
      .join('') +
    stroke('M-14 -38C-6 -31 6 -31 14 -38', 10) +
    stroke('M-14 -37C-6 -30 6 -30 14 -37', 4, '#ffd45e') +
    bit('M0 -28C-6 -20 -8 -12 -5 -4L0 -10L5 -4C8 -12 6 -20 0 -28Z', '#ffd45e', { w: 3.4 }) +
    bit(star(0, -29, 7, 0.6, 8), '#ffe48f', { w: 3.2 })
  )
}

/** By the id in the table of clothes. */
export const garments: Readonly<Record<number, () => string>> = {
  24: striped,
  25: dungarees,
  26: raincoat,
  27: bib,
  28: sailor,
  29: tutu,
  30: trench,
  31: space,
  32: koi,
}

/** A wooden hanger, behind what hangs on it. */
export const hanger =
  stroke('M0 -44V-50C1 -54 8 -55 8 -61C8 -69 -5 -70 -7 -62', 7) +
  stroke('M0 -44V-50C1 -54 8 -55 8 -61C8 -69 -5 -70 -7 -62', 2.4, '#d8dde6') +
  solid('M0 -46L44 -27C48 -24 46 -18 41 -19L0 -33L-41 -19C-46 -18 -48 -24 -44 -27Z', '#d99b62', {
    w: 4.6,
    shade: [1, 2],
    inside: stroke('M-30 -30L0 -42L22 -33', 2.4, light('#d99b62', 0.5)),
  })
