// Bodies, limbs and tails, each around the point on which it turns. Arms and legs are open at the top: their fur runs
// into the body's, whichever way they swing.
import { shadeOf } from './colours.ts'
import type { Look } from './look.ts'
import { LINE, type Pen } from './pen.ts'

const HOOF = '#8a6a5c'

/** The body; a long neck rises out of it. */
export const torsoShape = (neck = 0): string =>
  neck > 0
    ? `M-20 ${-54 - neck} C-21 ${-40 - neck / 2} -23 -48 -27 -42 C-35 -30 -39 -16 -38 -4 C-36 9 -20 14 0 14 C21 14 36 9 38 -4 C39 -16 36 -30 28 -42 C24 -48 22 ${-40 - neck / 2} 20 ${-54 - neck} Z`
    : 'M-22 -50 C-33 -36 -39 -20 -38 -4 C-36 9 -20 14 0 14 C21 14 36 9 38 -4 C39 -20 34 -36 22 -50 C12 -58 -12 -58 -22 -50 Z'

export const torso = (p: Pen, look: Look, neck = 0): string => {
  const shape = torsoShape(neck)
  const fur = look.coat ?? look.fur
  const spots =
    look.marks === 'giraffe'
      ? p.oval(26, -14, 10, 9, look.mark) +
        p.oval(-18, -46 - neck / 3, 8, 9, look.mark) +
        p.oval(14, -52 - neck / 2, 8, 8, look.mark)
      : ''
  return (
    p.soft(shape, fur, shadeOf(fur), -5, -3) + p.on(shape, spots + p.oval(-7, -25, 21, 17, look.belly)) + p.line(shape)
  )
}

export const leg = (p: Pen, look: Look): string => {
  const edge = 'M-17 -8 C-17 4 -19 9 -20 16 C-21 25 -14 27 -2 27 C10 27 14 24 14 15 C15 7 15 3 15 -1'
  if (look.limbs === 'wing') {
    const foot = 'M-22 20 C-24 8 12 6 14 18 C14 27 8 27 -4 27 C-16 27 -21 27 -22 20 Z'
    const colour = look.muzzle === 'dog' ? look.fur : look.nose
    return p.soft(foot, colour, shadeOf(colour), -2, -3) + p.line(foot)
  }
  if (look.limbs === 'tentacle') {
    const arm = 'M-16 -8 C-16 6 -20 12 -26 14 C-34 18 -28 28 -16 27 C4 27 14 18 15 -1'
    return (
      p.fill(`${arm} C12 -11 -12 -12 -16 -8 Z`, look.fur) +
      p.oval(-12, 20, 3, 2.4, look.belly) +
      p.oval(-2, 16, 3, 2.6, look.belly) +
      p.line(arm)
    )
  }
  const hoof = look.limbs === 'hoof' ? p.on(`${edge} Z`, p.fill('M-30 15 L30 15 L30 40 L-30 40 Z', HOOF)) : ''
  return (
    p.fill(`${edge} C12 -11 -12 -12 -17 -8 Z`, look.socks ? look.mark : (look.coat ?? look.fur)) + hoof + p.line(edge)
  )
}

/** The near arm; the far one is the same one mirrored. */
const ARM = 'M-8 8 C-9 18 -9 26 -6 32 C-2 41 14 41 18 31 C20 18 16 4 9 -4'
const WING = 'M-8 8 C-10 20 -8 32 2 40 C14 37 24 28 23 14 C20 4 15 -1 9 -4'

/** Raised arms lie on the chin, so they are closed but for a small gap on the body. */
const ARM_UP = 'M-4 -5 C-12 -2 -11 24 -8 33 C-3 42 13 42 17 32 C20 18 15 -2 5 -6'
const WING_UP = 'M-4 -5 C-12 0 -12 34 2 42 C14 39 24 28 23 14 C20 2 13 -5 5 -6'

export const arm = (p: Pen, look: Look, near: boolean, up = false): string => {
  const edge = look.limbs === 'wing' ? (up ? WING_UP : WING) : up ? ARM_UP : ARM
  const colour = look.socks ? look.mark : (look.coat ?? look.fur)
  let hand = ''
  if (look.limbs === 'hoof') hand = p.on(`${edge} Z`, p.fill('M-30 28 L30 28 L30 50 L-30 50 Z', HOOF))
  if (look.limbs === 'tentacle') hand = p.oval(-1, 28, 3, 3, look.belly) + p.oval(0, 18, 2.6, 2.6, look.belly)
  let svg = p.fill(up ? `${edge} Z` : `${edge} C2 -12 -8 -9 -10 0 Z`, colour) + hand + p.line(edge)
  if (look.limbs === 'claw') {
    const claw = 'M2 14 C-20 12 -26 40 -12 48 C-6 50 -1 46 2 38 C6 47 14 50 20 46 C32 36 24 12 2 14 Z'
    svg += p.soft(claw, colour, shadeOf(colour), -2, -3) + p.line(claw)
  }
  return near ? svg : `<g transform="scale(-1 1)">${svg}</g>`
}

/** What grows on the back, behind body and tail. */
export const pack = (p: Pen, look: Look): string => {
  const { fur, mark, belly } = look
  switch (look.pack) {
    case 'none':
      return ''
    case 'shell': {
      const shape = 'M-62 -20 C-60 -62 20 -72 54 -52 C84 -34 82 8 56 16 C20 24 -40 22 -56 8 C-62 2 -62 -8 -62 -20 Z'
      return (
        p.soft(shape, mark, shadeOf(mark)) +
        p.on(
          shape,
          p.line(
            'M50 -70 C60 -40 60 -10 50 24 M40 -32 L90 -26 M40 -4 L90 0 M-80 -24 L-30 -30 M-80 2 L-30 -2',
            5,
            shadeOf(shadeOf(mark)),
          ),
        ) +
        p.line(shape)
      )
    }
    case 'conch': {
      const shape = 'M-24 -46 C-6 -84 50 -96 70 -66 C100 -52 96 2 64 12 C34 24 -20 16 -32 -8 Z'
      return (
        p.soft(shape, mark, shadeOf(mark)) +
        p.on(
          shape,
          p.line('M96 -44 C74 -70 38 -54 40 -26 C42 -4 74 -4 74 -26 C74 -40 58 -40 56 -28', 6, shadeOf(shadeOf(mark))),
        ) +
        p.line(shape)
      )
    }
    case 'fan':
      // a wheel of feathers that stands out behind the head
      return [-78, 78, -52, 52, -26, 26, 0]
        .map((angle) => {
          const feather = 'M-8 0 C-32 -80 -42 -168 0 -174 C42 -168 32 -80 8 0 Z'
          const eye =
            p.oval(0, -138, 18, 20, mark) + p.oval(0, -134, 11, 13, '#5f6fd0') + p.oval(0, -131, 5, 6.5, belly)
          return `<g transform="translate(${p.point(4, -26).join(' ')}) rotate(${angle + 4})">${p.soft(feather, shadeOf(fur), shadeOf(shadeOf(fur)), -2, -2)}${eye}${p.line(feather)}</g>`
        })
        .join('')
    case 'wings': {
      const wing =
        'M0 -40 C20 -70 56 -74 70 -62 C66 -50 68 -38 72 -28 C60 -30 52 -26 48 -16 C40 -22 28 -20 22 -10 C14 -14 4 -16 0 -12 Z'
      const one = p.soft(wing, mark, shadeOf(mark), -3, -4) + p.line(wing)
      return `<g transform="translate(${p.point(10, 0).join(' ')})">${one}</g><g transform="translate(${p.point(-10, 0).join(' ')}) scale(-1 1)">${one}</g>`
    }
    case 'arms': {
      const one = 'M18 -20 C36 -10 38 6 48 8 C62 10 68 -6 60 -14 C72 -18 80 6 66 18 C50 32 24 26 10 8 Z'
      const arm = p.soft(one, fur, shadeOf(fur), -2, -4) + p.line(one)
      return `${arm}<g transform="scale(-1 1)">${arm}</g>`
    }
  }
}

/** A tube of fur with the line on both sides. */
const tube = (p: Pen, path: string, width: number, colour: string): string =>
  p.line(path, width) + p.line(path, width - 2 * LINE, colour)

export const tail = (p: Pen, look: Look): string => {
  const { mark, belly } = look
  const fur = look.coat ?? look.fur
  const shape = (path: string, colour: string, extra = ''): string =>
    p.soft(path, colour, shadeOf(colour), -4, -4) + (extra ? p.on(path, extra) : '') + p.line(path)
  switch (look.tail) {
    case 'none':
      return ''
    case 'curl':
      return tube(p, 'M0 0 C24 6 46 -4 48 -22 C50 -38 34 -46 27 -36', 25, fur)
    case 'up':
      return (
        tube(p, 'M0 0 C26 4 38 -12 36 -30 C34 -44 42 -52 50 -56', 25, fur) +
        p.line('M38 -44 C40 -50 45 -54 50 -56', 25 - 2 * LINE, mark)
      )
    case 'puff':
      return shape('M8 -14 C16 -22 32 -18 33 -6 C40 2 32 16 22 14 C12 20 0 10 2 0 C-2 -8 2 -14 8 -14 Z', belly)
    case 'stub':
      return shape('M0 -10 C12 -18 28 -12 28 0 C28 12 12 16 0 10 Z', fur)
    case 'wag':
      return shape(
        'M-4 4 C14 8 28 2 34 -12 C38 -24 46 -30 54 -26 C60 -8 42 22 8 20 Z',
        fur,
        p.fill('M36 -40 L70 -40 L64 -6 L40 -14 Z', mark),
      )
    case 'brush':
      return shape(
        'M-6 6 C10 14 22 8 26 -8 C28 -30 48 -52 66 -50 C78 -26 74 16 40 24 C20 28 2 24 -6 14 Z',
        fur,
        p.fill('M40 -60 L90 -60 L88 -4 C76 -18 66 -12 60 -22 C52 -20 44 -24 40 -34 Z', belly),
      )
    case 'squirrel':
      return shape(
        'M-6 8 C20 16 26 -4 22 -30 C18 -62 40 -82 60 -74 C78 -64 74 -44 62 -42 C76 -20 72 16 40 24 C20 28 2 24 -6 16 Z',
        fur,
        p.line('M16 12 C42 6 50 -20 42 -44 C40 -56 48 -62 56 -58', 12, mark),
      )
    case 'thin':
      return (
        p.line('M0 2 C22 12 40 6 44 -10 C46 -24 54 -28 62 -22', 15) +
        p.line('M0 2 C22 12 40 6 44 -10 C46 -24 54 -28 62 -22', 4, look.inner)
      )
    case 'ringed':
      return shape(
        'M-6 4 C10 10 26 4 34 -12 C42 -30 58 -38 68 -30 C76 -10 62 18 36 24 C16 28 0 24 -6 16 Z',
        fur,
        p.line('M20 -8 C26 4 30 14 32 30', 11, mark) +
          p.line('M38 -30 C46 -12 52 0 60 10', 11, mark) +
          p.line('M62 -44 C64 -30 72 -22 80 -18', 15, mark),
      )
    case 'feathers':
      return shape('M-4 -6 C12 -20 28 -26 38 -22 C38 -14 34 -10 32 -8 C38 -8 42 -4 42 0 C34 10 14 14 -4 8 Z', fur)
    case 'twist':
      return tube(p, 'M0 2 C14 8 26 4 24 -6 C22 -16 10 -12 16 -4 C22 4 36 0 38 -10', 16.5, fur)
    case 'paddle':
      return shape(
        'M-4 2 C12 -2 26 -10 38 -24 C50 -36 70 -30 70 -12 C70 12 40 26 14 22 C4 20 -4 14 -4 8 Z',
        mark,
        p.line(
          'M30 -30 L62 8 M46 -38 L76 -4 M16 -14 L44 24 M20 26 L70 -40 M4 22 L48 -36 M44 30 L84 -20',
          3,
          shadeOf(shadeOf(mark)),
        ),
      )
    case 'roo':
      return shape('M-6 -12 C16 -6 30 6 46 6 C58 6 66 0 70 4 C70 16 56 24 38 24 C18 26 0 22 -8 12 Z', fur)
    case 'spiral':
      return tube(p, 'M0 4 C26 12 54 2 52 -22 C50 -44 20 -42 22 -24 C24 -14 38 -14 37 -23', 17, fur)
    case 'lion':
      return (
        tube(p, 'M0 0 C22 8 42 0 46 -18 C48 -28 50 -32 54 -36', 19, fur) +
        shape('M44 -32 C42 -48 56 -62 66 -60 C76 -50 72 -32 58 -26 C52 -24 46 -26 44 -32 Z', mark)
      )
  }
}
