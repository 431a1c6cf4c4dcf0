// Faces. The point between the eyes is (0, 0); the head looks a little to the left, so the far eye is narrower. One
// picture an expression holds both eyes, so that eyes can be inherited as one thing.
import { at } from '../../kit/draw.ts'
import { DARK } from './colours.ts'
import type { Look } from './look.ts'
import { mix, type Pen } from './pen.ts'

const FAR = -38
const NEAR = 38
const TONGUE = '#ff9a92'
const MOUTH = '#a8433c'

export const eyeNames = [
  'eyesOpen',
  'eyesHappy',
  'eyesClosed',
  'eyesSleepy',
  'eyesWide',
  'eyesCry',
  'eyesTight',
  'eyesAngry',
  'eyesWink',
] as const
export type EyeName = (typeof eyeNames)[number]

export const mouthNames = [
  'mouthSmile',
  'mouthOpen',
  'mouthSad',
  'mouthWail',
  'mouthO',
  'mouthKiss',
  'mouthChew',
  'mouthGrit',
] as const
export type MouthName = (typeof mouthNames)[number]

/** Draws the same thing at both eyes. */
const both = (p: Pen, draw: (side: -1 | 1) => string): string => {
  const [far, near] = [p.point(FAR, 0), p.point(NEAR, 0)]
  return `<g transform="translate(${far}) scale(.93 1)">${draw(-1)}</g><g transform="translate(${near})">${draw(1)}</g>`
}

const ball = (p: Pen, iris: string): string =>
  p.oval(0, 0, 11.5, 15.5, DARK) +
  p.oval(0, 6, 8.4, 7.8, iris) +
  p.oval(-3.4, -6, 5.6, 6, '#ffffff') +
  p.oval(4.6, 6, 2.8, 3, '#ffffff')

const lashes = (p: Pen, side: -1 | 1): string =>
  side < 0 ? p.line('M-9 -10 L-17 -14', 4.5, DARK) : p.line('M9 -10 L17 -14', 4.5, DARK)

export const eyes = (p: Pen, look: Look, name: EyeName): string => {
  const lash = (side: -1 | 1): string => (look.lashes ? lashes(p, side) : '')
  const arc = (path: string, width = 6.5): string => p.line(path, width, DARK)
  const brow = (side: -1 | 1, path: string): string =>
    `<g transform="scale(${side} 1)">${p.line(path, 5.5, look.brows ? DARK : mix(look.fur, DARK, 0.72))}</g>`
  const calm = (side: -1 | 1): string => (look.brows ? brow(side, 'M-8 -25 C-2 -30 6 -29 11 -25') : '')
  switch (name) {
    case 'eyesOpen':
      return both(p, (side) => ball(p, look.iris) + lash(side) + calm(side))
    case 'eyesHappy':
      return both(p, (side) => arc('M-14 6 C-10 -10 10 -10 14 6', 7) + calm(side))
    case 'eyesClosed':
      return both(
        p,
        (side) =>
          arc('M-14 0 C-9 12 9 12 14 0', 7) +
          (look.lashes ? arc(side < 0 ? 'M-12 4 L-19 7' : 'M12 4 L19 7', 4.5) : '') +
          calm(side),
      )
    case 'eyesSleepy':
      return both(
        p,
        (side) =>
          `<g transform="scale(${side} 1)">${p.on('M-20 -1 C-10 -6 8 -4 20 6 L20 22 L-20 22 Z', `<g transform="scale(${side} 1)">${ball(p, look.iris)}</g>`)}${arc('M-13 -1 C-6 -5 8 -3 15 5', 6.5)}</g>` +
          calm(side),
      )
    case 'eyesWide':
      return both(
        p,
        (side) =>
          p.oval(0, -1, 16, 19, DARK) +
          p.oval(0, -1, 11.6, 14.6, '#ffffff') +
          p.oval(-1, 0, 5.4, 7, DARK) +
          p.oval(-2.6, -3, 2.2, 2.4, '#ffffff') +
          brow(side, 'M-10 -29 C-4 -35 6 -35 11 -30'),
      )
    case 'eyesCry':
      return both(
        p,
        (side) =>
          p.oval(0, 0, 12.5, 16, DARK) +
          p.oval(0, 7, 9.4, 7.4, '#7fc4ee') +
          p.oval(-3.6, -5, 6, 6.4, '#ffffff') +
          p.oval(5, 4, 3.4, 3.6, '#ffffff') +
          p.oval(-2, 10, 4.6, 2.4, '#ffffff') +
          lash(side) +
          brow(side, 'M-11 -30 C-4 -30 6 -26 12 -21'),
      )
    case 'eyesTight':
      return both(p, (side) => `<g transform="scale(${side} 1)">${arc('M12 -11 L-9 0 L12 11', 7)}</g>`)
    case 'eyesAngry':
      return both(
        p,
        (side) =>
          `<g transform="scale(${side} 1)">${p.on('M-24 -9 L-18 -7 L20 -20 L24 24 L-24 24 Z', `<g transform="scale(${side} 1)">${ball(p, look.iris)}</g>`)}${arc('M-16 -5 L15 -17', 7.5)}</g>`,
      )
    case 'eyesWink':
      return both(p, (side) =>
        side < 0 ? ball(p, look.iris) + lash(side) + calm(side) : arc('M-14 5 C-9 -9 9 -9 14 5', 7) + calm(side),
      )
  }
}

/** Nose and muzzle, under the mouth. */
export const nose = (p: Pen, look: Look): string => {
  const shade = mix(look.nose, '#ffffff', 0.45)
  switch (look.muzzle) {
    case 'cat':
      return p.fill('M-7 9 C-4 6.5 6 6.5 9 9 C9 13 4 16.5 1 16.5 C-2 16.5 -7 13 -7 9 Z', look.nose)
    case 'tiny':
    case 'fang':
      return p.oval(1, 12, 5, 3.8, look.nose)
    case 'dog':
      return (
        p.fill('M0 2 C18 2 30 12 30 24 C30 36 16 41 0 41 C-17 41 -30 36 -30 24 C-30 12 -18 2 0 2 Z', look.belly) +
        p.fill('M-12 7 C-8 2 10 2 13 7 C15 13 6 19 0 19 C-6 19 -14 13 -12 7 Z', look.nose) +
        p.oval(-4, 7.5, 4, 2, shade)
      )
    case 'bear':
      return (
        p.oval(0, 22, 27, 19, look.belly) +
        p.fill('M-10 9 C-7 5 8 5 11 9 C12 14 5 18 0 18 C-5 18 -12 14 -10 9 Z', look.nose) +
        p.oval(-3, 9, 3.4, 1.8, shade)
      )
    case 'koala':
      return (
        p.fill('M-12 0 C-12 -10 13 -10 13 0 C15 12 11 20 0 20 C-11 20 -14 12 -12 0 Z', look.nose) +
        p.oval(-4, -1, 3.6, 4, shade)
      )
    case 'pig':
      return (
        p.soft(
          'M0 2 C15 2 21 8 21 15 C21 24 12 28 0 28 C-12 28 -21 24 -21 15 C-21 8 -15 2 0 2 Z',
          look.nose,
          mix(look.nose, DARK, 0.14),
          -2,
          -3,
        ) +
        p.line('M0 2 C15 2 21 8 21 15 C21 24 12 28 0 28 C-12 28 -21 24 -21 15 C-21 8 -15 2 0 2 Z', 5) +
        p.oval(-7, 15, 3, 4.6, DARK) +
        p.oval(7, 15, 3, 4.6, DARK)
      )
    case 'snout':
      return (
        p.fill('M0 0 C24 0 40 12 40 26 C40 40 22 46 0 46 C-22 46 -40 40 -40 26 C-40 12 -24 0 0 0 Z', look.belly) +
        p.oval(-9, 11, 3.4, 4.2, look.nose) +
        p.oval(11, 11, 3.4, 4.2, look.nose)
      )
    case 'frog':
      return p.oval(-5, 8, 2, 2.4, DARK) + p.oval(7, 8, 2, 2.4, DARK)
    case 'teeth': {
      const teeth = 'M-7 27 C-7 38 -6 42 1 42 C8 42 9 38 9 27 Z'
      return (
        p.oval(1, 21, 25, 15, look.belly) +
        p.fill(teeth, '#ffffff') +
        p.line('M1 30 L1 40', 3, DARK) +
        p.line(teeth, 4.5, DARK) +
        p.fill('M-10 7 C-7 3 9 3 12 7 C13 13 5 17 1 17 C-4 17 -12 13 -10 7 Z', look.nose)
      )
    }
    case 'mole':
      return (
        p.soft(
          'M1 -6 C15 -6 18 4 18 9 C18 18 10 22 1 22 C-8 22 -16 18 -16 9 C-16 4 -13 -6 1 -6 Z',
          look.nose,
          mix(look.nose, DARK, 0.16),
          -2,
          -3,
        ) +
        p.line('M1 -6 C15 -6 18 4 18 9 C18 18 10 22 1 22 C-8 22 -16 18 -16 9 C-16 4 -13 -6 1 -6 Z', 5) +
        p.oval(-4, 3, 4, 3, '#ffffff')
      )
    case 'trunk': {
      const trunk = 'M-14 -2 C-16 14 -18 26 -28 32 C-38 36 -40 46 -32 49 C-16 54 2 44 8 28 C12 16 14 6 15 -2'
      return (
        p.soft(`${trunk} C8 -10 -8 -10 -14 -2 Z`, look.fur, mix(look.fur, DARK, 0.12), -4, -3) +
        p.line('M-13 14 L-3 16 M-18 27 L-7 30', 3.5, mix(look.fur, DARK, 0.35)) +
        p.line(trunk)
      )
    }
    case 'none':
    case 'beak':
    case 'bill':
    case 'pouch':
    case 'hook':
    case 'long':
      return ''
  }
}

/** Where the mouth's middle stands under the eyes. */
const places: Record<Look['muzzle'], [number, number]> = {
  cat: [0, 19],
  tiny: [0, 18],
  fang: [0, 18],
  none: [0, 15],
  teeth: [0, 19],
  dog: [0, 22],
  bear: [0, 21],
  koala: [0, 25],
  mole: [0, 27],
  pig: [0, 33],
  snout: [0, 26],
  frog: [0, 20],
  trunk: [25, 20],
  beak: [0, 10],
  bill: [0, 10],
  pouch: [0, 8],
  hook: [0, 8],
  long: [0, 10],
}

export const mouth = (p: Pen, look: Look, name: MouthName): string => {
  const place = p.point(...places[look.muzzle])
  if (look.muzzle in beaks) return at(...place, beak(p, look, name))
  const wide = look.muzzle === 'frog' || look.muzzle === 'snout'
  const draw = (): string => {
    switch (name) {
      case 'mouthSmile':
        if (wide) return p.line('M-24 0 C-14 12 16 12 26 0', 5.5, DARK)
        return (
          (look.muzzle === 'fang'
            ? p.fill('M2 5 L14 5 L8 17 Z', '#ffffff') + p.line('M2 6 L8 17 L14 5', 3, DARK)
            : '') + p.line('M-13 1 C-11 9 0 9 1 0 C2 9 13 9 15 1', 5.5, DARK)
        )
      case 'mouthOpen': {
        const shape = wide
          ? 'M-26 0 C-12 5 14 5 28 0 C28 20 16 26 1 26 C-14 26 -26 20 -26 0 Z'
          : 'M-16 0 C-8 4 10 4 18 0 C19 16 12 23 1 23 C-10 23 -17 16 -16 0 Z'
        return p.fill(shape, MOUTH) + p.on(shape, p.oval(1, 22, 12, 9, TONGUE)) + p.line(shape, 5.5, DARK)
      }
      case 'mouthSad':
        return p.line('M-11 9 C-7 1 -3 1 1 5 C5 9 9 8 12 3', 5.5, DARK)
      case 'mouthWail': {
        const shape = 'M-17 21 C-20 10 -13 1 1 1 C15 1 22 10 19 21 C12 16 -10 16 -17 21 Z'
        return p.fill(shape, MOUTH) + p.on(shape, p.oval(1, 21, 11, 6, TONGUE)) + p.line(shape, 5.5, DARK)
      }
      case 'mouthO':
        return p.oval(1, 9, 9.5, 11.5, DARK) + p.oval(1, 9.5, 5.4, 7.2, MOUTH) + p.oval(1, 13.5, 4, 3, TONGUE)
      case 'mouthKiss':
        return p.line('M-5 -1 C5 -3 7 5 -1 6 C7 6 6 15 -5 13', 5.5, DARK)
      case 'mouthChew':
        return (
          p.line('M-10 3 C-5 10 6 10 11 3', 5.5, DARK) +
          p.oval(-17, 8, 2, 2, '#e9a45c') +
          p.oval(17, 13, 2.2, 2.2, '#e9a45c')
        )
      case 'mouthGrit': {
        const shape = 'M-15 3 C-8 0 10 0 17 3 C18 9 17 13 15 14 C8 12 -6 12 -13 14 C-16 12 -16 8 -15 3 Z'
        return (
          p.fill(shape, '#ffffff') +
          p.line('M-5 2 L-5 12', 3.5, DARK) +
          p.line('M7 2 L7 12', 3.5, DARK) +
          p.line(shape, 5, DARK)
        )
      }
    }
  }
  return at(...place, draw())
}

/** Beaks: the upper half, and how the lower half hangs when it is open by a depth. */
const beaks: Partial<Record<Look['muzzle'], { upper: string; lower: (depth: number) => string }>> = {
  beak: {
    upper: 'M-12 7 C-9 -4 10 -4 14 7 C8 12 -6 13 -12 7 Z',
    lower: (depth) => `M-10 7 C-7 ${depth + 8} 8 ${depth + 8} 12 7 C6 11 -5 11 -10 7 Z`,
  },
  bill: {
    upper: 'M-20 9 C-18 -4 18 -4 22 9 C12 15 -10 15 -20 9 Z',
    lower: (depth) => `M-17 9 C-12 ${depth + 8} 14 ${depth + 8} 19 9 C8 13 -8 13 -17 9 Z`,
  },
  pouch: {
    upper: 'M-32 8 C-28 -6 28 -6 33 8 C18 14 -16 14 -32 8 Z',
    lower: (depth) => `M-30 9 C-32 ${depth + 30} 32 ${depth + 30} 31 9 C14 14 -14 14 -30 9 Z`,
  },
  hook: {
    upper: 'M-11 4 C-11 -8 13 -8 14 4 C14 14 6 24 -4 25 C-2 18 -8 14 -11 4 Z',
    lower: (depth) => `M-6 14 C-8 ${depth + 14} 10 ${depth + 14} 10 12 Z`,
  },
  long: {
    upper: 'M10 2 C0 -6 -16 0 -36 9 C-20 13 0 14 11 11 C14 8 13 4 10 2 Z',
    lower: (depth) => `M10 9 C4 ${depth + 8} -12 ${depth + 6} -28 9 C-12 12 0 12 10 9 Z`,
  },
}

/** Beaks change their shape as a whole. */
const beak = (p: Pen, look: Look, name: MouthName): string => {
  const { upper, lower } = beaks[look.muzzle] as NonNullable<(typeof beaks)['beak']>
  const shade = mix(look.nose, '#c0552a', 0.35)
  const top = p.soft(upper, look.nose, shade, 0, -4) + p.line(upper, 5)
  const open = (depth: number): string =>
    p.fill(lower(depth), MOUTH) + p.on(lower(depth), p.oval(1, depth + 4, 8, 5, TONGUE)) + p.line(lower(depth), 5) + top
  switch (name) {
    case 'mouthSmile':
    case 'mouthKiss':
    case 'mouthChew':
      return (
        p.fill(lower(5), look.muzzle === 'pouch' ? mix(look.nose, '#ffffff', 0.3) : shade) + p.line(lower(5), 5) + top
      )
    case 'mouthSad':
    case 'mouthGrit':
      return p.fill(lower(3), shade) + p.line(lower(3), 5) + top + p.line('M-10 20 C-4 16 6 16 12 20', 4, DARK)
    case 'mouthOpen':
      return open(18)
    case 'mouthWail':
      return open(22)
    case 'mouthO':
      return open(13)
  }
}
