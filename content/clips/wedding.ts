// What happens all over the scene at a wedding.
import type { ClipDocument } from '../../src/engine/formats.ts'
import { clip, falling } from './kit.ts'

const thrown = [1, 2, 1, 3].map((kind) => `lineui/marry/petal${kind}.png`)

export const clips: Record<string, ClipDocument> = {
  // as long as the ceremony, and as the ride through the town
  'mainui2/ImageAnimation/Petals.ani': clip(288, [
    falling(thrown, { from: 0, to: 288, count: 44, life: 96, size: 0.8, sway: 60, turns: 1 }),
  ]),
}
