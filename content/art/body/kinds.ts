// The body parts of the nine composed kinds: eyes and mouths once, head, body and tail in every coat.
import { grownLook } from '../../figures/grown.ts'
import { slotPicture } from '../../figures/parts/figure.ts'
import type { PictureSource } from '../../kit/draw.ts'
import { dressedSlots } from '../../kit/rig.ts'
import { coats, composed } from '../../tables/pet.ts'

/** The near and the far leg are one picture. */
const shared = new Set(['legFar'])

export const pictures: PictureSource[] = Object.keys(composed)
  .map(Number)
  .flatMap((kind) => {
    const parts = (folder: string, coat: (typeof coats)[number], slots: string[]): PictureSource[] =>
      slots
        .filter((slot) => !shared.has(slot))
        .map((slot) => ({
          path: `spine/pet${kind}/${folder}/${slot}.png`,
          ...slotPicture(slot, grownLook(kind, coat), 'cat'),
        }))
    return [
      ...parts('face', 'white', [...dressedSlots.eye, ...dressedSlots.mouth]),
      ...coats.flatMap((coat) => parts(coat, coat, [...dressedSlots.head, ...dressedSlots.body, ...dressedSlots.back])),
    ]
  })
