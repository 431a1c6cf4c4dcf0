// Grown pets with a figure of their own: the singles of the club.
import { type FigureSource, shaped } from '../kit/rig.ts'
import { figure } from './parts/figure.ts'
import { animal } from './parts/look.ts'

const round = shaped({ torso: [1.16, 1], arms: 1.04 })
const pear = shaped({ torso: [1.4, 1.08], arms: 1.12, head: 0.94, face: 0.95 })

export const figures: FigureSource[] = [
  figure(
    'character/pet16.sk',
    animal('deer', '#f2d3a8', {
      lashes: true,
      wear: [
        ['flower', '#ffffff', '#ffd45e'],
        ['scarf', '#b9d99a', '#ffffff'],
      ],
    }),
  ),
  figure(
    'character/pet17.sk',
    animal('hamster', '#ffe9ae', {
      head: 'pudding',
      marks: 'drip',
      mark: '#c9763c',
      top: 'cherry',
      lashes: true,
      wear: [['tie', '#ff8fae']],
    }),
    round,
  ),
  figure(
    'character/pet18.sk',
    animal('fox', '#6f7fc4', {
      marks: 'star',
      mark: '#ffe07a',
      belly: '#dfe4ff',
      inner: '#b9a4ee',
      iris: '#4a4fa0',
      lashes: true,
    }),
  ),
  figure(
    'character/pet19.sk',
    animal('raccoon', '#d9683f', {
      ears: 'fringed',
      marks: 'sloth',
      mark: '#8a3f2a',
      belly: '#fff3e2',
      inner: '#fff3e2',
      socks: false,
      lashes: true,
      wear: [['bandana', '#ffd45e', '#f0604a']],
    }),
  ),
  figure(
    'character/pet20.sk',
    animal('panda', '#ffffff', { top: 'bamboo', wear: [['scarf', '#7ed07b', '#ffffff']] }),
    pear,
  ),
  figure('character/pet21.sk', animal('seal', '#e3eaf2', { wear: [['striped', '#ffffff', '#6f9fd8']] }), round),
  // the first pet's first love
  figure(
    'character/pet22.sk',
    animal('bear', '#c08a5e', {
      top: 'cream',
      mark: '#94603e',
      iris: '#6a4128',
      wear: [['scarf', '#ff8f7a', '#fff0d8']],
    }),
  ),
  figure(
    'character/pet23.sk',
    animal('rabbit', '#c3cad8', {
      ears: 'swept',
      top: 'bolt',
      mark: '#ffd45e',
      iris: '#4a6aa0',
      brows: true,
      wear: [['track', '#4f6fb8', '#ffd45e']],
    }),
  ),
]
