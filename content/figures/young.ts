// Children and youths. Each has one thing of its own to wear (the slot "cts"), which stays hidden until it is worn.
import { builds, type FigureSource } from '../kit/rig.ts'
import { figure } from './parts/figure.ts'
import { animal } from './parts/look.ts'

export const figures: FigureSource[] = [
  // a dumpling of a baby with a pink curl
  figure(
    'character/pet1.sk',
    animal('bear', '#fffaf0', {
      head: 'dumpling',
      muzzle: 'tiny',
      top: 'curl',
      mark: '#ff9fb4',
      belly: '#ffe0cf',
      iris: '#a8586a',
      lashes: true,
      tail: 'puff',
      cts: ['dummy', '#ffb3c4', '#ffd45e'],
    }),
    builds.chubby,
  ),
  // the same with a tuft of brown hair and a cheeky tooth
  figure(
    'character/pet2.sk',
    animal('bear', '#fff3dc', {
      muzzle: 'fang',
      top: 'tuft',
      mark: '#b07a52',
      belly: '#ffdcae',
      iris: '#5f7a4a',
      tail: 'puff',
      cts: ['babyBib', '#fffdf6', '#8fd3ff'],
    }),
    builds.chubby,
  ),
  // candy girl
  figure(
    'character/pet3.sk',
    animal('cat', '#ffc9d4', {
      head: 'round',
      ears: 'none',
      top: 'sweets',
      marks: 'none',
      mark: '#ff8fae',
      iris: '#b04a72',
      lashes: true,
      tail: 'curl',
      cts: ['lollipop', '#8fd3ff', '#ffffff'],
    }),
    builds.youth,
  ),
  // bath girl, never without her foam
  figure(
    'character/pet4.sk',
    animal('dog', '#bfe0f7', {
      muzzle: 'cat',
      nose: '#5f86b8',
      top: 'foam',
      mark: '#8fc0ea',
      iris: '#3f78b8',
      lashes: true,
      tail: 'puff',
      cts: ['bathCap', '#ffd0dc', '#ffffff'],
    }),
    builds.youth,
  ),
  // snack boy with a cowlick like a crisp
  figure(
    'character/pet5.sk',
    animal('fox', '#ffb765', {
      ears: 'short',
      tail: 'wag',
      top: 'fries',
      mark: '#ffe07a',
      cts: ['crispBag', '#f0604a', '#fff0d8'],
    }),
    builds.youth,
  ),
  // meat boy, strong and round
  figure(
    'character/pet6.sk',
    animal('bear', '#c9805c', {
      top: 'mane',
      tail: 'lion',
      mark: '#8a5038',
      brows: true,
      iris: '#7a3f28',
      cts: ['headscarf', '#fff0d8', '#e08a4a'],
    }),
    builds.sturdy,
  ),
]
