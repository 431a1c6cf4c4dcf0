// Still pictures of every kind of pet: standing for lists and cards, cheering for the family album.
import { figures as eggs } from '../../figures/egg.ts'
import { born } from '../../figures/grown.ts'
import { outlineOf, posed } from '../../figures/parts/posed.ts'
import { figures as singles } from '../../figures/singles.ts'
import { figures as young } from '../../figures/young.ts'
import { at, type PictureSource } from '../../kit/draw.ts'
import type { FigureSource } from '../../kit/rig.ts'
import pets, { composed } from '../../tables/pet.ts'

const SIZE = 200

const own = new Map([...eggs, ...young, ...singles].map((each) => [each.path, each]))

const figureOf = (id: number, path: string): FigureSource | undefined => (composed[id] ? born(id) : own.get(path))

/** Undressed, as the kind is known. */
const bare = (source: FigureSource): FigureSource => ({
  ...source,
  document: { ...source.document, slots: source.document.slots.filter(({ name }) => name !== 'cts') },
})

/** As large as its own ears, horns and tail allow. */
const still = (path: string, source: FigureSource, clip: string): PictureSource => {
  const svg = posed(bare(source), clip)
  const { left, top, right } = outlineOf(svg)
  const scale = Math.min(1.05, (SIZE - 6) / (right - left), (SIZE - 18) / -top)
  return {
    path,
    width: SIZE,
    height: SIZE,
    svg: at(SIZE / 2 - ((left + right) / 2) * scale, SIZE - 14, svg, scale),
  }
}

export const pictures: PictureSource[] = pets
  .filter(({ id }) => id >= 0)
  .flatMap(({ id, image, spinePath }) => {
    const source = figureOf(id, spinePath)
    if (!source) return []
    return [still(image, source, 'normal1'), still(image.replace('cp', 'family'), source, 'happy2')]
  })
