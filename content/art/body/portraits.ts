// Still pictures of every kind of pet: standing for lists and cards, cheering for the family album.
import { figures as eggs } from '../../figures/egg.ts'
import { born } from '../../figures/grown.ts'
import { type Outline, outlineOf, posed } from '../../figures/parts/posed.ts'
import { figures as singles } from '../../figures/singles.ts'
import { stands, still } from '../../figures/stills.ts'
import { figures as young } from '../../figures/young.ts'
import { at, type PictureSource } from '../../kit/draw.ts'
import type { FigureSource } from '../../kit/rig.ts'
import pets, { composed } from '../../tables/pet.ts'

const own = new Map([...eggs, ...young, ...singles].map((each) => [each.path, each]))

const figureOf = (id: number, path: string): FigureSource | undefined => (composed[id] ? born(id) : own.get(path))

/** Undressed, as the kind is known. */
const bare = (source: FigureSource): FigureSource => ({
  ...source,
  document: { ...source.document, slots: source.document.slots.filter(({ name }) => name !== 'cts') },
})

/** As large as its own ears, horns and tail allow. */
const fitted = ({ left, top, right }: Outline): readonly [size: number, x: number] => {
  const size = Math.min(1.05, (still.side - 6) / (right - left), (still.feet - 4) / -top)
  return [size, (-(left + right) / 2) * size]
}

/** The same with the body in the middle: it stands on a place that is marked. */
const upright = ({ left, top, right }: Outline): readonly [size: number, x: number] => [
  Math.min(0.88, (still.side / 2 - 3) / Math.max(-left, right), (still.feet - 4) / -top),
  0,
]

const portrait = (
  path: string,
  source: FigureSource,
  clip: string,
  stand: (outline: Outline) => readonly [size: number, x: number],
): PictureSource => {
  const svg = posed(bare(source), clip)
  const outline = outlineOf(svg)
  const [size, x] = stand(outline)
  const middle = still.side / 2 + x
  const cut = [
    middle + outline.left * size,
    still.side - middle - outline.right * size,
    still.feet + outline.top * size,
  ]
  if (Math.min(...cut) < 0) throw new Error(`${path} cuts something off: ${cut.map(Math.round)} are left at its edges`)
  return { path, width: still.side, height: still.side, svg: at(middle, still.feet, svg, size) }
}

export const pictures: PictureSource[] = pets
  .filter(({ id }) => id >= 0)
  .flatMap(({ id, image, spinePath }) => {
    const source = figureOf(id, spinePath)
    if (!source) return []
    return [
      portrait(image, source, 'normal1', (outline) => stands[id] ?? fitted(outline)),
      portrait(image.replace('cp', 'family'), source, 'happy2', upright),
    ]
  })
