// The egg, from whole to open. It stands in for a pet too, so it answers to every pose in an egg's way.
import type { SkeletonClip, SkeletonKey } from '../../src/engine/formats.ts'
import { shadow } from '../kit/draw.ts'
import { builds, clipsOf, type FigurePicture, type FigureSource } from '../kit/rig.ts'
import { pen } from './parts/pen.ts'

const p = pen()
const SHELL = '#fffaf0'
const SHADE = '#f3ddc2'
const INSIDE = '#e8c9a6'

/** Around the egg's middle. */
const EGG = 'M0 -76 C34 -76 58 -24 58 14 C58 50 32 70 0 70 C-32 70 -58 50 -58 14 C-58 -24 -34 -76 0 -76 Z'
const BREAK = '-60 2 L-40 -10 L-26 8 L-8 -8 L10 10 L26 -6 L42 8 L60 -4'
const spots =
  p.oval(-20, -14, 11, 13, '#ffc6d0') +
  p.oval(16, -44, 9, 11, '#bfe3f7') +
  p.oval(36, -2, 11, 13, '#ffe08a') +
  p.oval(-42, 26, 10, 12, '#c8e8b4') +
  p.oval(-2, 40, 14, 13, '#d8c8f6') +
  p.oval(34, 46, 9, 8, '#ffc6d0')
const painted =
  p.soft(EGG, SHELL, SHADE, -6, -8) + p.on(EGG, spots) + p.line('M-36 -22 C-32 -38 -26 -50 -18 -58', 7, '#ffffff')

const half = (upper: boolean): string => {
  const cut = `M${BREAK} L70 ${upper ? -100 : 100} L-70 ${upper ? -100 : 100} Z`
  return p.on(cut, painted + p.line(EGG)) + p.on(EGG, p.line(`M${BREAK}`, 6))
}

const picture = (box: [number, number, number, number], svg: string): FigurePicture & { x: number; y: number } => {
  const [left, top, right, bottom] = box
  const [width, height] = [right - left, bottom - top]
  return {
    width,
    height,
    x: left + width / 2,
    y: top + height / 2,
    svg: `<g transform="translate(${-left} ${-top})">${svg}</g>`,
  }
}

const whole: [number, number, number, number] = [-64, -82, 64, 76]
const drawings = {
  shadow: picture([-56, -12, 56, 12], shadow(0, 0, 50, 9)),
  inside: picture(
    [-64, -16, 64, 20],
    p.fill('M-58 2 C-50 -12 50 -12 58 2 C50 18 -50 18 -58 2 Z', INSIDE) + p.line('M-58 2 C-50 -12 50 -12 58 2'),
  ),
  egg: picture(whole, painted + p.line(EGG)),
  crack1: picture(whole, p.line('M-14 -74 L-4 -58 L-18 -46 L-6 -34', 5)),
  crack2: picture(
    whole,
    p.on(EGG, p.line(`M${BREAK}`, 5)) + p.line('M-14 -74 L-4 -58 L-18 -46 L-6 -34 L-16 -18 L-8 -8', 5),
  ),
  bottom: picture(whole, half(false)),
  top: picture(whole, half(true)),
}

const slot = (name: keyof typeof drawings, bone: string, alpha = 1) => {
  const { x, y } = drawings[name]
  return { name, bone, picture: name, x, y, ...(alpha === 1 ? {} : { alpha }) }
}

const open = { egg: 0, inside: 1, bottom: 1, top: 1 }

type Move = [frame: number, rotation: number, scaleY?: number, y?: number]

const clip = (name: string, slots: Record<string, number>, ...moves: Move[]): SkeletonClip => ({
  name,
  keys: moves.map(
    ([frame, rotation, scaleY = 1, y = 0], index): SkeletonKey => ({
      frame,
      ease: index === moves.length - 1 ? 'backOut' : 'sineOut',
      bones: {
        shell: { ...(rotation && { rotation }), ...(scaleY !== 1 && { scaleY, scaleX: 2 - scaleY }), ...(y && { y }) },
        ...(slots.top ? { lid: { x: 30, y: -58, rotation: 34 } } : {}),
      },
      slots,
    }),
  ),
})

/** How an egg hops, droops and leans where a pet would show its mood. */
const asPet = (name: string): SkeletonClip => {
  const side = name.endsWith('2') ? 1 : -1
  if (/^(happy|surprise|angry|kiss)/.test(name)) return clip(name, {}, [4, 6 * side, 1.08, -22], [9, 4 * side, 0.95])
  if (/^(cry|hungry|sleep|shy|toilet)/.test(name)) return clip(name, {}, [7, 9 * side, side > 0 ? 0.9 : 0.96])
  if (name.startsWith('walk')) return clip(name, {}, [3, 0, 1.04, -8], [7, 10 * side])
  return clip(name, {}, [7, 2 * side, side > 0 ? 0.97 : 1.02])
}

export const figures: FigureSource[] = [
  {
    path: 'character/egg.sk',
    document: {
      bones: [
        { name: 'root', x: 0, y: 0 },
        { name: 'shell', parent: 'root', x: 0, y: 0 },
        { name: 'middle', parent: 'shell', x: 0, y: -70 },
        { name: 'lid', parent: 'middle', x: 0, y: 0 },
      ],
      slots: [
        { ...slot('shadow', 'root'), ground: true as const },
        slot('inside', 'middle', 0),
        slot('egg', 'middle'),
        slot('crack1', 'middle', 0),
        slot('crack2', 'middle', 0),
        slot('bottom', 'middle', 0),
        slot('top', 'lid', 0),
      ],
      clips: [
        clip('egg1', {}, [5, 0]),
        clip('eg', {}, [2, -11], [5, 10], [8, -6], [10, 0]),
        clip('egg2', { crack1: 1 }, [2, -9, 0.95], [5, 8, 1.04], [9, 0]),
        clip('egg3', { crack2: 1 }, [2, 10, 0.92], [4, -10, 1.05], [6, 8], [10, 0]),
        clip('egg4', open, [3, 0, 0.9], [8, 0]),
        ...clipsOf(builds.adult).map(({ name }) => asPet(name)),
      ],
    },
    pictures: Object.fromEntries(
      Object.entries(drawings).map(([name, { width, height, svg }]) => [name, { width, height, svg }]),
    ),
  },
]
