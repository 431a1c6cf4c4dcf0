import { loader } from '../../engine/index.ts'
import type { FrontClips } from './FrontClips.ts'

interface Crop {
  picture: string
  /** Ripe on the plant, and being picked. */
  ripe: string
  picked: string
}

const crop = (picture: string, kind: string, ending: string): Crop => ({
  picture: `subpackage/${picture}.png`,
  ripe: `backg/SecondImageAnimation/Plant${kind}${ending}.ani`,
  picked: `backg/SecondImageAnimation/Plant${kind}2${ending}.ani`,
})

/** By the id of the item that the plant gives. */
const flowers: Readonly<Record<number, Crop>> = {
  48: crop('toy/f3', 'Flower', ''),
  49: crop('toy/f1', 'Flower', 'mei'),
  50: crop('toy/f2', 'Flower', 'yu'),
}

/** By the id of the food that the plant gives. */
const fruits: Readonly<Record<number, Crop>> = {
  50: crop('food/apple', 'Furit', ''),
  51: crop('food/cherry', 'Furit', 'che'),
  52: crop('food/lemon', 'Furit', 'lemon'),
}

/** What the plant of the farm garden bears. */
export class Harvest {
  constructor(private readonly clips: FrontClips) {}

  readonly LoadFlower = (id: number) => load(flowers[id])
  readonly LoadFurit = (id: number) => load(fruits[id])
  readonly ShowPlantFlower = (id: number) => this.ripen(flowers[id])
  readonly ShowPlantFurit = (id: number) => this.ripen(fruits[id])
  readonly ShowPlantFlower2 = (id: number) => this.pick(flowers[id])
  readonly ShowPlantFurit2 = (id: number) => this.pick(fruits[id])

  private ripen(ripe: Crop | undefined): void {
    if (ripe) this.clips.playBgAnimationWithoutRemove([ripe.picture], ripe.ripe)
  }

  private pick(ripe: Crop | undefined): void {
    if (ripe) this.clips.playBgAnimation([ripe.picture], ripe.picked)
  }
}

function load(ripe: Crop | undefined): void {
  if (ripe) loader.load([ripe.picture, ripe.ripe, ripe.picked])
}
