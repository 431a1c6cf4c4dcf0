// Still pictures of every kind of pet: standing for lists and cards, cheering for the family album.
import { figures as eggs } from '../../figures/egg.ts'
import { grownLook } from '../../figures/grown.ts'
import { figure } from '../../figures/parts/figure.ts'
import { posed } from '../../figures/parts/posed.ts'
import { figures as singles } from '../../figures/singles.ts'
import { bornWith } from '../../figures/wardrobe.ts'
import { figures as young } from '../../figures/young.ts'
import { at, type PictureSource } from '../../kit/draw.ts'
import type { FigureSource } from '../../kit/rig.ts'
import pets, { composed } from '../../tables/pet.ts'

const SIZE = 200

const own = new Map([...eggs, ...young, ...singles].map((each) => [each.path, each]))

const figureOf = (id: number, path: string): FigureSource | undefined => {
  const kind = composed[id]
  if (!kind) return own.get(path)
  const wear = bornWith[id]
  return figure(path, { ...grownLook(id, kind.coat), wear: wear ? [wear] : [] })
}

/** Undressed, as the kind is known. */
const bare = (source: FigureSource): FigureSource => ({
  ...source,
  document: { ...source.document, slots: source.document.slots.filter(({ name }) => name !== 'cts') },
})

const still = (path: string, source: FigureSource, clip: string, scale: number): PictureSource => ({
  path,
  width: SIZE,
  height: SIZE,
  svg: at(SIZE / 2, SIZE - 14, posed(bare(source), clip), scale),
})

export const pictures: PictureSource[] = pets
  .filter(({ id }) => id >= 0)
  .flatMap(({ id, type, image, spinePath }) => {
    const source = figureOf(id, spinePath)
    if (!source) return []
    const scale = type > 4 ? 0.74 : type > 2 ? 0.84 : 1
    return [still(image, source, 'normal1', scale), still(image.replace('cp', 'family'), source, 'happy2', scale)]
  })
