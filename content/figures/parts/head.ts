// Heads and ears. A head is drawn around its middle; an ear around the point where it sits on the head, open at the
// bottom so that its fur runs into the head's.
import { shadeOf } from './colours.ts'
import type { Look } from './look.ts'
import { mix, type Pen } from './pen.ts'

const ROUND = 'M4 -59 C50 -59 82 -34 84 4 C86 40 46 59 -4 59 C-54 59 -89 40 -86 5 C-82 -34 -42 -59 4 -59 Z'
const shapes: Record<Look['head'], string> = {
  round: ROUND,
  // a tuft of fur at each cheek
  fluff:
    'M4 -59 C48 -59 79 -37 82 -6 C83 1 85 5 89 10 C86 13 84 14 81 14 C82 18 84 21 87 24 C83 27 78 28 74 27 C64 50 34 59 -4 59 C-42 59 -68 50 -77 28 C-81 29 -86 28 -90 25 C-87 22 -85 19 -84 15 C-87 15 -89 14 -92 11 C-88 6 -86 1 -85 -5 C-80 -37 -42 -59 4 -59 Z',
  wide: 'M4 -50 C40 -50 92 -30 92 12 C92 44 46 59 -4 59 C-54 59 -96 44 -95 13 C-94 -30 -34 -50 4 -50 Z',
  wool: ROUND, // the face inside a cloud
  bird: 'M4 -60 C48 -60 78 -32 80 6 C81 42 44 59 -4 59 C-50 59 -84 42 -82 7 C-79 -32 -40 -60 4 -60 Z',
  // cheeks full of nuts
  bulb: 'M3 -58 C44 -58 73 -34 79 -4 C88 4 92 26 80 39 C66 54 34 60 -4 60 C-40 60 -74 54 -86 39 C-97 26 -92 4 -84 -4 C-76 -34 -40 -58 3 -58 Z',
}

const light = (colour: string): string => mix(colour, '#ffffff', 0.55)

/** A cloud: bumps round an oval. */
const cloud = (count: number, rx: number, ry: number, bump: number): string => {
  const point = (index: number, out: number): string => {
    const angle = ((index + 0.5) / count) * Math.PI * 2
    return `${(Math.cos(angle) * (rx + out) - 1).toFixed(1)} ${(Math.sin(angle) * (ry + out)).toFixed(1)}`
  }
  const bumps = Array.from(
    { length: count },
    (_, index) => `C${point(index + 0.08, bump)} ${point(index + 0.92, bump)} ${point(index + 1, 0)}`,
  )
  return `M${point(0, 0)} ${bumps.join(' ')} Z`
}

export const head = (p: Pen, look: Look): string => {
  const shape = shapes[look.head]
  if (look.head === 'wool') {
    const wool = cloud(13, 80, 56, 17)
    return (
      p.soft(wool, look.fur, shadeOf(look.fur), -4, -7) +
      p.on(
        wool,
        p.fill(
          'M-11 -30 C34 -30 56 -6 54 16 C52 42 22 50 -11 50 C-44 50 -74 42 -74 16 C-74 -6 -52 -30 -11 -30 Z',
          look.belly,
        ),
      ) +
      p.line(wool) +
      top(p, look)
    )
  }
  return (
    behind(p, look) +
    p.soft(shape, look.fur, shadeOf(look.fur), -4, -8) +
    p.on(shape, marks(p, look)) +
    p.line('M-60 -22 C-55 -33 -48 -39 -38 -44', 7, light(look.fur)) +
    p.line(shape) +
    top(p, look)
  )
}

const marks = (p: Pen, look: Look): string => {
  const { mark, belly } = look
  const stroke = (path: string, width = 10): string => p.line(path, width, mark)
  switch (look.marks) {
    case 'none':
      return ''
    case 'tabby':
      return (
        stroke('M-4 -62 C-5 -52 -5 -48 -4 -39') +
        stroke('M-25 -60 C-23 -52 -21 -49 -18 -44') +
        stroke('M17 -61 C15 -54 13 -50 10 -44') +
        stroke('M92 -4 L70 -1', 9) +
        stroke('M96 13 L72 13', 9) +
        stroke('M-94 -3 L-73 -1', 9) +
        stroke('M-96 14 L-74 13', 9)
      )
    case 'mask':
      return (
        p.fill(
          'M-98 24 C-80 8 -70 -2 -52 -6 C-34 -10 -18 4 -11 18 C-2 4 14 -10 34 -6 C56 -2 74 8 98 24 L98 70 L-98 70 Z',
          belly,
        ) +
        p.oval(-44, -26, 7, 4.5, belly) +
        p.oval(24, -26, 7.5, 4.5, belly)
      )
    case 'heart':
      return p.fill(
        'M-11 -2 C-24 -20 -62 -14 -70 14 C-76 42 -40 64 -4 64 C34 64 66 42 58 14 C48 -14 6 -22 -11 -2 Z',
        belly,
      )
    case 'calico':
      return (
        p.fill('M10 -66 C56 -66 96 -30 92 0 C80 14 44 8 30 -10 C16 -28 4 -40 10 -66 Z', mark) +
        p.fill(
          'M-34 -66 C-70 -60 -100 -30 -92 -2 C-76 2 -58 -14 -50 -30 C-42 -42 -30 -48 -34 -66 Z',
          mix(mark, '#4a3430', 0.72),
        )
      )
    case 'panda':
      return (
        `<g transform="rotate(24 ${p.point(-50, 16).join(' ')})">${p.oval(-50, 16, 20, 25, mark)}</g>` +
        `<g transform="rotate(-24 ${p.point(29, 16).join(' ')})">${p.oval(29, 16, 21, 25, mark)}</g>`
      )
    case 'bandit':
      return (
        p.fill(
          'M-98 -4 C-72 -16 -30 -12 -11 4 C8 -12 58 -16 98 -4 L98 28 C60 38 10 40 -11 22 C-30 40 -70 38 -98 28 Z',
          mark,
        ) +
        p.fill('M-98 -10 C-70 -22 -36 -22 -24 -12 C-44 -14 -76 -10 -98 2 Z', belly) +
        p.fill('M98 -10 C64 -22 14 -22 2 -12 C26 -14 70 -10 98 2 Z', belly) +
        p.oval(-11, 40, 30, 22, belly)
      )
    case 'blaze':
      return p.fill(
        'M-8 -66 C-18 -40 -16 -10 -26 10 C-50 34 -30 66 -8 66 C16 66 36 34 6 10 C-6 -10 0 -40 12 -66 Z',
        belly,
      )
    case 'spots':
      return (
        p.oval(-22, -44, 7, 5.5, mark) +
        p.oval(2, -48, 6.5, 5, mark) +
        p.oval(24, -42, 7, 5.5, mark) +
        p.oval(-6, -32, 5.5, 4.5, mark) +
        p.oval(62, -18, 7, 6, mark) +
        p.oval(-70, -14, 6, 6, mark)
      )
    case 'drip':
      // caramel that runs down a pudding
      return p.fill(
        'M-98 -70 L98 -70 L98 -20 C90 -10 80 -10 74 -22 C66 -34 56 -34 50 -24 C44 -8 32 -8 27 -22 C20 -36 4 -38 -4 -26 C-10 -12 -24 -10 -30 -24 C-38 -36 -50 -32 -56 -20 C-62 -4 -80 -2 -98 -16 Z',
        mark,
      )
    case 'cheetah':
      return (
        [
          [-30, -46],
          [-8, -50],
          [16, -46],
          [-18, -36],
          [5, -38],
          [64, -18],
          [72, 2],
          [-74, -14],
          [-80, 4],
        ]
          .map(([x = 0, y = 0]) => p.oval(x, y, 4.6, 3.8, mark))
          .join('') +
        p.line('M-36 16 C-35 26 -33 32 -30 36', 5, mark) +
        p.line('M15 16 C14 26 11 32 8 36', 5, mark)
      )
    case 'giraffe':
      return (
        p.fill('M-40 -66 L-12 -66 C-12 -48 -24 -42 -36 -46 C-42 -50 -42 -58 -40 -66 Z', mark) +
        p.fill('M6 -66 L34 -66 C36 -54 30 -42 18 -42 C8 -46 4 -54 6 -66 Z', mark) +
        p.fill('M60 -44 C72 -34 80 -22 92 -10 C82 -2 66 -8 60 -20 C56 -28 56 -36 60 -44 Z', mark) +
        p.fill('M-66 -40 C-78 -28 -84 -18 -98 -6 C-84 2 -72 -4 -66 -16 C-62 -26 -62 -32 -66 -40 Z', mark)
      )
    case 'discs':
      return (
        p.oval(-48, 12, 33, 33, belly) +
        p.oval(27, 12, 35, 33, belly) +
        p.fill('M-60 -66 L44 -66 C24 -46 4 -28 -11 -14 C-26 -28 -44 -46 -60 -66 Z', mark, 'opacity=".55"')
      )
    case 'sloth':
      return (
        p.oval(-11, 10, 66, 44, belly) +
        p.fill('M-26 4 C-40 -8 -62 0 -82 30 C-64 34 -40 34 -30 24 C-24 18 -22 10 -26 4 Z', mark) +
        p.fill('M4 4 C18 -8 42 0 64 30 C44 34 20 34 8 24 C2 18 0 10 4 4 Z', mark)
      )
    case 'star':
      return p.fill('M-9 -50 L-5 -40 L6 -39 L-2 -32 L1 -21 L-9 -27 L-19 -21 L-16 -32 L-24 -39 L-13 -40 Z', mark)
    case 'freckles':
      return [
        [-62, 26],
        [-52, 34],
        [-44, 25],
        [36, 25],
        [45, 34],
        [55, 26],
      ]
        .map(([x = 0, y = 0]) => p.oval(x, y, 2.2, 3, mark))
        .join('')
  }
}

/** Quills stand behind the head. */
const behind = (p: Pen, look: Look): string => {
  if (look.top !== 'quills') return ''
  const shape =
    'M-86 26 L-99 12 L-90 0 L-101 -16 L-87 -25 L-92 -44 L-73 -47 L-70 -66 L-50 -61 L-40 -78 L-20 -66 L-4 -81 L13 -67 L32 -78 L44 -62 L65 -67 L69 -48 L89 -46 L86 -27 L101 -18 L90 -2 L99 12 L86 26 Z'
  return p.soft(shape, look.mark, shadeOf(look.mark)) + p.line(shape)
}

/** What stands on top of the head. */
const top = (p: Pen, look: Look): string => {
  const { fur, mark } = look
  const lock = (path: string, colour: string): string => p.fill(path, colour) + p.line(path)
  switch (look.top) {
    case 'none':
    case 'quills':
      return ''
    case 'tuft':
      return lock(
        'M-14 -55 C-20 -66 -18 -74 -25 -79 C-11 -80 -4 -74 -2 -67 C1 -75 8 -80 16 -78 C11 -72 13 -64 10 -55',
        mark,
      )
    case 'fringe':
      return lock(
        'M-30 -55 C-34 -42 -30 -32 -24 -26 C-20 -34 -14 -38 -10 -40 C-8 -34 -4 -28 2 -25 C8 -36 22 -44 30 -54 C12 -62 -12 -62 -30 -55 Z',
        mark,
      )
    case 'curl':
      return (
        p.line('M4 -58 C6 -78 -22 -86 -25 -70 C-26 -60 -12 -58 -11 -67', 14) +
        p.line('M4 -55 C6 -78 -22 -86 -25 -70 C-26 -60 -12 -58 -11 -67', 4.5, mark)
      )
    case 'sprout':
      return (
        p.line('M0 -57 C0 -64 0 -67 1 -70', 6) +
        lock('M1 -70 C-8 -84 -24 -82 -26 -76 C-20 -66 -8 -64 1 -70 Z', '#7ed07b') +
        lock('M1 -70 C6 -84 24 -86 28 -78 C22 -66 10 -64 1 -70 Z', '#7ed07b')
      )
    case 'crest':
      return lock(
        'M-14 -56 C-26 -68 -24 -80 -14 -80 C-8 -80 -6 -74 -4 -70 C-4 -82 4 -88 11 -84 C17 -80 14 -72 11 -67 C18 -72 26 -70 26 -63 C26 -58 18 -55 12 -55',
        mark,
      )
    case 'horns':
      return (
        lock('M-44 -44 C-54 -58 -50 -70 -42 -76 C-40 -64 -32 -58 -26 -54', '#fff3dc') +
        lock('M46 -44 C56 -58 52 -70 44 -76 C42 -64 34 -58 28 -54', '#fff3dc')
      )
    case 'ossicones':
      return (
        [-24, 28].map((x) => p.line(`M${x} -54 L${x} -72`, 13) + p.line(`M${x} -54 L${x} -72`, 4, fur)).join('') +
        [-24, 28].map((x) => p.disc(x, -77, 7.25, 6.25, mark, 3.5)).join('')
      )
    case 'comb':
      return lock(
        'M-24 -55 C-34 -66 -30 -80 -20 -78 C-16 -77 -13 -73 -12 -70 C-14 -84 -4 -92 5 -88 C12 -85 12 -76 11 -71 C16 -80 28 -80 31 -71 C33 -62 26 -56 20 -54',
        '#ff6f61',
      )
    case 'plume':
      return [-18, 2, 22]
        .map(
          (x, index) =>
            p.line(`M2 -56 C${x * 0.4} -66 ${x} -70 ${x} -${76 + (index % 2) * 6}`, 5) +
            p.disc(x, -82 - (index % 2) * 6, 6.75, 6.75, mark, 3.5),
        )
        .join('')
    case 'feelers':
      return (
        p.line('M-30 -48 C-34 -66 -44 -76 -56 -80 M34 -48 C38 -66 48 -76 60 -80', 6) +
        p.disc(-58, -81, 6, 6, look.mark, 5) +
        p.disc(62, -81, 6, 6, look.mark, 5)
      )
    case 'casque':
      return lock('M-46 -40 C-34 -58 -10 -76 22 -80 C44 -80 54 -58 60 -38 C30 -50 -16 -52 -46 -40 Z', shadeOf(fur))
    case 'buns':
      // sweets in their wrapping
      return [-1, 1]
        .map((side) => {
          const x = side * 56
          const bun = `M${x - 17} -56 C${x - 17} -78 ${x + 17} -78 ${x + 17} -56 C${x + 17} -34 ${x - 17} -34 ${x - 17} -56 Z`
          return (
            p.soft(bun, mark, shadeOf(mark), -3, -4) +
            p.on(bun, p.line(`M${x - 12} -74 C${x + 4} -66 ${x + 4} -50 ${x - 8} -40`, 6, '#ffffff')) +
            p.line(bun)
          )
        })
        .join('')
    case 'foam': {
      const shape =
        'M-50 -36 C-66 -44 -58 -64 -42 -61 C-42 -76 -20 -82 -11 -70 C-4 -84 20 -82 23 -68 C36 -76 54 -66 49 -53 C62 -48 58 -32 46 -34 C36 -26 24 -30 20 -38 C12 -28 -4 -28 -10 -37 C-18 -28 -34 -28 -38 -36 C-42 -32 -46 -34 -50 -36 Z'
      return (
        p.soft(shape, '#ffffff', '#d9ecf7', -2, -4) +
        p.line(shape) +
        p.oval(-26, -58, 5, 4, '#d9ecf7') +
        p.oval(14, -62, 6, 5, '#d9ecf7')
      )
    }
    case 'mop': {
      const shape =
        'M-52 -30 C-66 -42 -58 -62 -42 -60 C-40 -78 -18 -84 -8 -74 C2 -86 28 -82 28 -66 C44 -72 60 -58 52 -46 C62 -38 56 -24 44 -28 C38 -14 22 -16 18 -26 C10 -12 -8 -12 -12 -25 C-20 -12 -36 -14 -38 -27 C-42 -22 -50 -24 -52 -30 Z'
      return p.soft(shape, look.belly, shadeOf(look.belly), -2, -5) + p.line(shape)
    }
    case 'crisp':
      return lock(
        'M-12 -56 C-30 -62 -34 -80 -22 -86 C-20 -76 -8 -74 4 -80 C18 -86 28 -80 30 -70 C24 -72 18 -66 16 -55',
        mark,
      )
    case 'bolt':
      return lock('M-12 -56 L-22 -72 L-8 -70 L-14 -90 L14 -68 L2 -68 L14 -55', mark)
  }
}

/** Where the ears sit, from the middle of the head: far ear, near ear. */
export const earPlaces: Record<Look['ears'], [number, number, number, number]> = {
  none: [-50, -40, 52, -40],
  cat: [-52, -41, 54, -41],
  small: [-50, -43, 52, -43],
  fox: [-52, -39, 54, -39],
  flop: [-62, -36, 66, -36],
  long: [-30, -52, 32, -52],
  bear: [-58, -40, 62, -40],
  big: [-62, -38, 66, -38],
  fluffy: [-74, -22, 76, -22],
  pig: [-46, -48, 50, -48],
  leaf: [-76, -16, 76, -16],
  frog: [-46, -46, 44, -46],
  tufted: [-50, -45, 54, -45],
  roo: [-38, -50, 42, -50],
  elephant: [-74, -14, 78, -14],
  bat: [-50, -42, 52, -42],
}

interface EarShape {
  /** The drawn line, from the outer foot over the tip to the inner foot. */
  edge: string
  /** The rest of the fur, under the head's line. */
  foot: string
  inner: string
}

/** Near ears; the far ear is the same one mirrored. */
const ears: Record<Exclude<Look['ears'], 'none' | 'frog'>, EarShape> = {
  cat: {
    edge: 'M12 16 C24 -4 27 -25 22 -32 C15 -38 -9 -23 -22 -6',
    foot: 'L-12 24 L8 24 Z',
    inner: 'M10 5 C17 -8 19 -18 15 -23 C8 -23 -5 -14 -11 -4 C-5 4 4 7 10 5 Z',
  },
  small: {
    edge: 'M14 14 C20 -6 20 -22 14 -27 C6 -31 -10 -18 -18 -5',
    foot: 'L-10 22 L8 22 Z',
    inner: 'M9 4 C13 -6 13 -15 10 -18 C4 -18 -5 -10 -9 -2 C-4 5 4 6 9 4 Z',
  },
  fox: {
    edge: 'M14 17 C30 -10 34 -38 28 -47 C18 -50 -12 -30 -24 -6',
    foot: 'L-12 24 L8 24 Z',
    inner: 'M12 5 C21 -12 25 -27 21 -35 C12 -34 -6 -18 -12 -3 C-5 5 4 8 12 5 Z',
  },
  flop: {
    edge: 'M-18 -8 C-4 -20 14 -16 22 4 C32 28 30 52 18 58 C6 63 -4 48 -8 30 C-10 18 -14 4 -18 -8',
    foot: 'Z',
    inner: '',
  },
  long: {
    edge: 'M17 4 C26 -16 31 -48 20 -62 C9 -73 -8 -64 -13 -42 C-16 -26 -17 -12 -16 2',
    foot: 'L-12 16 L14 16 Z',
    inner: 'M9 -8 C16 -24 20 -42 13 -51 C6 -57 -3 -48 -6 -34 C-8 -24 -8 -16 -7 -8 Z',
  },
  bear: {
    edge: 'M15 18 C27 8 29 -12 16 -21 C2 -30 -17 -22 -20 -5',
    foot: 'L-16 16 L0 24 Z',
    inner: 'M9 10 C17 3 17 -8 10 -13 C2 -17 -8 -12 -10 -3 C-8 6 0 12 9 10 Z',
  },
  big: {
    edge: 'M16 22 C38 12 42 -20 22 -34 C0 -46 -26 -32 -25 -6',
    foot: 'L-18 18 L0 28 Z',
    inner: 'M10 12 C26 4 28 -16 14 -25 C0 -32 -16 -22 -15 -5 C-11 8 0 14 10 12 Z',
  },
  fluffy: {
    edge: 'M-4 26 C4 33 14 31 18 24 C28 25 34 15 31 7 C39 0 36 -12 28 -14 C28 -25 15 -32 6 -27 C-4 -36 -20 -28 -20 -16',
    foot: 'L-22 20 Z',
    inner: 'M-4 18 C8 20 20 10 20 -4 C16 -16 -2 -20 -11 -12 C-12 0 -10 12 -4 18 Z',
  },
  pig: {
    edge: 'M16 14 C26 0 30 -16 26 -24 C12 -28 -12 -18 -22 -4',
    foot: 'L-12 20 Z',
    inner: 'M26 -22 C26 -6 18 10 8 8 C0 4 -4 -6 -6 -13 C4 -20 18 -24 26 -22 Z',
  },
  leaf: {
    edge: 'M-12 -14 C2 -24 30 -22 40 -4 C34 14 6 20 -12 12',
    foot: 'L-20 10 L-20 -10 Z',
    inner: 'M-4 -6 C6 -12 22 -11 29 -3 C22 6 6 9 -4 5 Z',
  },
  tufted: {
    edge: 'M15 12 C22 -2 24 -16 22 -32 C12 -28 -8 -20 -17 -5',
    foot: 'L-8 20 L10 20 Z',
    inner: 'M9 2 C13 -6 14 -12 13 -18 C6 -15 -3 -10 -8 -2 C-4 4 4 5 9 2 Z',
  },
  roo: {
    edge: 'M14 8 C28 -8 34 -36 26 -48 C12 -50 -8 -32 -15 -3',
    foot: 'L-10 16 L10 18 Z',
    inner: 'M9 -2 C18 -14 22 -28 19 -37 C10 -34 0 -20 -5 -5 C-2 0 4 2 9 -2 Z',
  },
  elephant: {
    edge: 'M-8 34 C10 52 44 42 44 6 C46 -26 10 -40 -14 -22',
    foot: 'L-20 0 Z',
    inner: 'M-2 20 C12 34 32 26 32 4 C32 -16 12 -24 -4 -14 Z',
  },
  bat: {
    edge: 'M14 16 C32 -8 38 -40 30 -52 C20 -52 16 -42 6 -40 C-4 -36 -18 -24 -22 -6',
    foot: 'L-12 24 L8 24 Z',
    inner: 'M12 4 C22 -12 26 -28 23 -38 C14 -32 -4 -22 -11 -4 C-5 4 4 8 12 4 Z',
  },
}

export const ear = (p: Pen, look: Look, near: boolean): string => {
  const { ears: kind, fur, mark } = look
  if (kind === 'none') return ''
  if (kind === 'frog') {
    // only the bumps: the eyes themselves stay on the face
    const bump = 'M-24 8 C-28 -24 28 -24 24 8'
    return p.fill(`${bump} L14 20 L-14 20 Z`, fur) + p.line(bump)
  }
  const { edge, foot, inner } = ears[kind]
  const dark = kind === 'flop' ? near || !look.odd : look.socks || look.marks === 'drip'
  const colour = dark ? mark : fur
  const body = `${edge} ${foot}`
  const svg =
    (kind === 'flop' || kind === 'elephant' ? p.soft(body, colour, shadeOf(colour), -3, -5) : p.fill(body, colour)) +
    (inner ? p.fill(inner, kind === 'pig' ? shadeOf(fur) : look.inner) : '') +
    p.line(edge)
  return near ? svg : `<g transform="scale(-1 1)">${svg}</g>`
}
