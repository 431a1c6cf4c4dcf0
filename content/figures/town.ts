// The people of the town, by their place in the table of companions.
import { type Build, builds, type FigureSource, shaped } from '../kit/rig.ts'
import { figure } from './parts/figure.ts'
import { animal, type Look } from './parts/look.ts'

const person = (id: number, look: Look, build?: Build): FigureSource => figure(`npc/npc${id}.sk`, look, build)

const tall = shaped({ neck: 54, head: 0.8, face: 0.85 })
const woolly = shaped({ neck: 32, head: 0.86, face: 0.9 })
const stilted = shaped({ neck: 44, head: 0.74, face: 0.82, legs: 1.5, torso: [0.86, 0.78], tail: 0.86 })
const swan = shaped({ neck: 46, head: 0.76, face: 0.84, torso: [1.08, 0.9] })
const big = shaped({ torso: [1.2, 1.06], arms: 1.08, head: 1.04 })
const round = shaped({ torso: [1.16, 1], arms: 1.04 })
const small = shaped({}, builds.youth)
const tiny = shaped({}, builds.child)

export const figures: FigureSource[] = [
  // a pedlar with his tray at his side
  person(
    0,
    animal('fox', '#ff9f5c', {
      wear: [
        ['waistcoat', '#7d9a5a', '#fff6e4'],
        ['satchel', '#c98f5c', '#8a6248'],
        ['cap', '#7d9a5a', '#5f7a42'],
      ],
    }),
  ),
  person(
    1,
    animal('pelican', '#ffffff', {
      lashes: true,
      wear: [
        ['uniform', '#5fb4e8', '#ffd45e'],
        ['officer', '#5fb4e8', '#ffffff'],
      ],
    }),
  ),
  person(
    2,
    animal('raccoon', '#bdb8c0', {
      mark: '#6b5f6e',
      wear: [
        ['apron', '#ffffff', '#ffe0c8'],
        ['chef', '#ffffff'],
        ['ladle', '#cfd6e2'],
      ],
    }),
  ),
  person(
    3,
    animal('kangaroo', '#dba06a', {
      brows: true,
      wear: [
        ['track', '#f0604a', '#ffffff'],
        ['whistle', '#ffffff', '#ffd45e'],
        ['headband', '#f0604a', '#ffffff'],
      ],
    }),
  ),
  person(
    4,
    animal('owl', '#b98a63', {
      belly: '#fff0d8',
      mark: '#8a6248',
      wear: [['coat', '#ffffff', '#8fd3ff'], ['glasses'], ['mortarboard', '#4f4a6a', '#ffd45e']],
    }),
    shaped({ torso: [1.6, 1.04], arms: 1.1, head: 0.94, neck: -13 }),
  ),
  person(
    5,
    animal('squirrel', '#dd8f52', {
      marks: 'heart',
      mark: '#f7bd84',
      lashes: true,
      wear: [
        ['apron', '#7ed07b', '#fff6e4'],
        ['bow', '#ffd45e'],
      ],
    }),
  ),
  person(
    6,
    animal('giraffe', '#ffdc8a', {
      mark: '#d99450',
      belly: '#fff4dc',
      lashes: true,
      wear: [['coat', '#8f7fc8', '#ffffff'], ['glasses'], ['pearls', '#fffaf0']],
    }),
    tall,
  ),
  person(
    7,
    animal('pig', '#ffc2c2', {
      nose: '#ff9fa6',
      wear: [
        ['apron', '#f0604a', '#ffd45e'],
        ['tie', '#ffffff'],
        ['paperHat', '#ffffff', '#f0604a'],
      ],
    }),
    big,
  ),
  person(
    8,
    animal('beaver', '#b0805a', {
      mark: '#7d5a48',
      lashes: true,
      wear: [
        ['apron', '#ffd0dc', '#ffffff'],
        ['chef', '#ffe6ec'],
      ],
    }),
  ),
  person(
    9,
    animal('hedgehog', '#f2d6b2', {
      mark: '#9c7458',
      wear: [
        ['coat', '#ffffff', '#7ed07b'],
        ['goggles', '#8a6248', '#a8dcf5'],
      ],
    }),
  ),
  person(
    10,
    animal('peacock', '#4fb8c4', { mark: '#ffd45e', lashes: true, nose: '#ffb44d', wear: [['pearls', '#ffffff']] }),
  ),
  person(
    11,
    animal('cheetah', '#ffd27a', {
      wear: [
        ['track', '#4f9fd6', '#ffffff'],
        ['medal', '#f0504a', '#ffd45e'],
        ['headband', '#ffffff', '#4f9fd6'],
      ],
    }),
  ),
  person(
    12,
    animal('chameleon', '#9ddc8a', {
      lashes: true,
      wear: [
        ['gown', '#fff6e4', '#ff8f7a'],
        ['beret', '#f0604a'],
      ],
    }),
  ),
  person(
    13,
    animal('mole', '#93839a', {
      wear: [
        ['striped', '#4f4a6a', '#9d8df0'],
        ['sunglasses', '#3f3a52'],
        ['headphones', '#7ed07b', '#ffffff'],
      ],
    }),
    shaped({ arms: 1.2 }, builds.youth),
  ),
  person(
    14,
    animal('tortoise', '#b9dc8f', {
      mark: '#b58a5a',
      brows: true,
      wear: [['glasses'], ['scarf', '#ffb44d', '#ffffff']],
    }),
    shaped({ head: 0.7, face: 0.78, neck: 44 }),
  ),
  person(
    16,
    animal('elephant', '#b9c6dc', {
      lashes: true,
      wear: [
        ['uniform', '#7fb56c', '#ffd45e'],
        ['straw', '#ffe6b0', '#7fb56c'],
      ],
    }),
    big,
  ),
  person(
    17,
    animal('alpaca', '#f3dcc0', {
      belly: '#fffaf0',
      lashes: true,
      wear: [
        ['scarf', '#ff8fae', '#ffffff'],
        ['satchel', '#9d8df0', '#7a6ac8'],
      ],
    }),
    woolly,
  ),
  person(
    22,
    animal('pigeon', '#b9c3d6', {
      mark: '#7f8ba6',
      nose: '#ffb44d',
      wear: [
        ['uniform', '#4f86c8', '#ffd45e'],
        ['satchel', '#c98f5c', '#8a6248'],
        ['officer', '#4f86c8', '#ffd45e'],
      ],
    }),
    shaped({ torso: [1.3, 1.02], head: 0.78, face: 0.74, neck: 12, tail: 1.1 }),
  ),
  person(
    23,
    animal('bird', '#ff9fb4', {
      limbs: 'stilt',
      muzzle: 'hook',
      nose: '#fff0e0',
      lashes: true,
      wear: [
        ['tutu', '#ffffff', '#ff6f8f'],
        ['flower', '#ffd45e', '#ff8f4d'],
      ],
    }),
    stilted,
  ),
  person(
    24,
    animal('octopus', '#ff8f7a', {
      brows: true,
      wear: [
        ['scarf', '#8fd3ff', '#ffffff'],
        ['beret', '#5f6fb8'],
        ['brush', '#5fb4e8', '#c98f5c'],
      ],
    }),
  ),
  person(
    25,
    animal('duck', '#ffffff', {
      tail: 'feathers',
      lashes: true,
      wear: [
        ['gown', '#ffb3c4', '#ffffff'],
        ['pearls', '#fffaf0'],
        ['bow', '#f0504a'],
      ],
    }),
    swan,
  ),
  person(
    26,
    animal('bird', '#5b6680', {
      belly: '#ffffff',
      muzzle: 'long',
      marks: 'heart',
      top: 'swept',
      mark: '#f05a4a',
      nose: '#ffcf6a',
      wear: [
        ['dungarees', '#6f9fd8', '#ffd45e'],
        ['paste', '#fff0d8', '#8fd3ff'],
      ],
    }),
  ),
  person(
    27,
    animal('hippo', '#c3b0d6', {
      lashes: true,
      wear: [
        ['tutu', '#fff0a8', '#ffb44d'],
        ['bow', '#ffb44d'],
      ],
    }),
    big,
  ),
  person(
    28,
    animal('bird', '#ffd9c4', {
      coat: '#5f5566',
      limbs: 'stilt',
      top: 'tuft',
      mark: '#5f5566',
      belly: '#8a7f94',
      wear: [['tie', '#ffd45e']],
    }),
    stilted,
  ),
  person(
    32,
    animal('otter', '#a87a5a', {
      wear: [
        ['tee', '#ffd45e', '#ffffff'],
        ['cap', '#f0604a', '#ffffff'],
      ],
    }),
    small,
  ),
  person(
    36,
    animal('ox', '#c98f5c', {
      brows: true,
      wear: [
        ['dungarees', '#5f86b8', '#ffd45e'],
        ['straw', '#ffe09a', '#f0604a'],
      ],
    }),
    big,
  ),
  person(
    37,
    animal('bird', '#fff8ea', {
      top: 'comb',
      tail: 'fan',
      lashes: true,
      wear: [
        ['apron', '#ff8f7a', '#fff6e4'],
        ['pearls', '#ffd45e'],
      ],
    }),
    round,
  ),
  person(
    41,
    animal('crab', '#ff8a62', {
      mark: '#f3dcc0',
      brows: true,
      wear: [
        ['bandana', '#4fb8c4', '#ffffff'],
        ['patch', '#4a3430'],
      ],
    }),
    shaped({ arms: 1.1, head: 0.88, face: 0.92 }),
  ),
  person(
    45,
    animal('bird', '#f0655a', {
      muzzle: 'hook',
      top: 'swept',
      tail: 'train',
      marks: 'heart',
      belly: '#fff6e6',
      mark: '#ffd45e',
      lashes: true,
      wear: [
        ['flowers', '#4fb8c4', '#ffffff'],
        ['garland', '#ffffff', '#ff8fae'],
      ],
    }),
  ),
  person(
    46,
    animal('duck', '#ffe58a', {
      top: 'tuft',
      mark: '#ffe58a',
      lashes: true,
      wear: [['schoolHat', '#ff9f6a', '#ffffff']],
    }),
    shaped({ torso: [1.16, 0.72], head: 0.74, face: 0.78, tail: 0.8, neck: 2 }, builds.child),
  ),

  // stray guests of the back garden
  person(47, animal('cat', '#fffaf0', { marks: 'calico', mark: '#ffb05c', lashes: true }), small),
  person(48, animal('hedgehog', '#f6dfc0', { mark: '#8a6a5c' }), tiny),
  person(
    49,
    animal('bird', '#56607e', {
      limbs: 'flipper',
      tail: 'stub',
      marks: 'heart',
      belly: '#ffffff',
      wear: [['scarf', '#f0604a', '#ffffff']],
    }),
    shaped({ torso: [1.12, 1.06], head: 0.84 }, builds.youth),
  ),
  person(
    50,
    animal('sparrow', '#c98f64', { marks: 'heart', mark: '#8a5a3c', belly: '#fff3e0', nose: '#8f7680', lashes: true }),
    shaped({ torso: [1.56, 1.06], head: 0.8, face: 0.76, legs: 0.7, neck: -8 }, builds.youth),
  ),
  person(51, animal('fox', '#ffa45f'), tiny),
  person(52, animal('sloth', '#b59a80', { mark: '#8a6a56' }), shaped({ arms: 1.34 })),
  person(53, animal('bat', '#9a88bc', { mark: '#75659e', lashes: true }), tiny),
  person(54, animal('rabbit', '#fdfbff', { marks: 'star', mark: '#ffe07a', inner: '#cfe0ff', iris: '#5f7fc8' }), small),
]
