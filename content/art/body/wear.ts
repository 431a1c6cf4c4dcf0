// Clothes and accessories: the pictures that hang in the slots of a grown pet, and the pieces by themselves as shops, bags
// and the bedside show them.
import { wornPicture } from '../../figures/parts/figure.ts'
import type { Wear } from '../../figures/parts/wear.ts'
import { bornWith, piecesOf, wardrobe } from '../../figures/wardrobe.ts'
import { at, type PictureSource } from '../../kit/draw.ts'
import { wearFolder } from '../../tables/body.ts'
import clothes from '../../tables/clothes.ts'

/** A piece spread out: garments with their sleeves where the arms would be. */
export const itemSvg = (wear: Wear, scale = 1): string => {
  const piece = piecesOf(wear, scale, 0.78)
  const sleeve = (x: number, y: number, turn: number, svg = ''): string =>
    svg ? at(x * scale, y * scale, svg, 1, turn) : ''
  return [
    piece.cape,
    sleeve(-25, -39, 30, piece.sleeveFar),
    piece.clothes,
    sleeve(26, -37, -30, piece.sleeveNear),
    piece.scarf,
    piece.collar,
    piece.glasses,
    piece.hat,
  ].join('')
}

/** Middle and larger side of each piece, around the point that it is drawn from. */
const frames: Record<number, [x: number, y: number, size: number]> = {
  15: [3, -60, 145],
  16: [44, -50, 59],
  17: [2, 0, 122],
  18: [26, -68, 61],
  19: [4, -4, 145],
  20: [3, -53, 131],
  21: [0, -23, 197],
  22: [3, -72, 81],
  23: [5, -85, 104],
  24: [0, -22, 107],
  25: [0, -15, 90],
  26: [0, -18, 117],
  27: [-3, -12, 80],
  28: [0, -23, 117],
  29: [0, -24, 120],
  30: [0, -18, 117],
  31: [0, -18, 117],
  32: [7, -12, 135],
  101: [0, 30, 34],
  102: [-4, -19, 82],
  103: [40, -62, 51],
  104: [3, -56, 149],
  105: [2, -66, 104],
  106: [1, -43, 165],
  107: [0, -25, 80],
  108: [2, 0, 126],
  109: [-2, -61, 115],
  110: [39, -57, 82],
  111: [3, -63, 131],
  112: [1, -22, 222],
  113: [0, -35, 167],
  114: [3, -72, 97],
  115: [3, -72, 113],
}

const item = (path: string, id: number, wear: Wear, size: number): PictureSource => {
  const [x, y, extent] = frames[id] ?? [0, 0, 200]
  const scale = (size - 14) / extent
  return { path, width: size, height: size, svg: at(size / 2 - x * scale, size / 2 - y * scale, itemSvg(wear, scale)) }
}

const slots = (folder: string, wear: Wear): PictureSource[] =>
  Object.entries(piecesOf(wear)).map(([slot, svg]) => ({ path: `${folder}/${slot}.png`, ...wornPicture(slot, svg) }))

export const pictures: PictureSource[] = [
  ...Object.entries(bornWith).flatMap(([kind, wear]) => slots(`spine/pet${kind}/wear`, wear)),
  ...clothes.flatMap((piece) => {
    const wear = wardrobe[piece.id]
    if (!wear) return []
    const folder = wearFolder(piece)
    // the larger picture is the one on a card
    const large = piece.sleepImage.replace('/ztss.', '/zzts.')
    return [
      item(piece.image, piece.id, wear, 120),
      ...(large === piece.image ? [] : [item(large, piece.id, wear, 180)]),
      ...(piece.bodyId < 0 ? [] : slots(folder, wear)),
      ...(piece.bodyId >= 0 && folder !== piece.image.replace(/\/[^/]*$/, '')
        ? [item(`${folder}/ztss.png`, piece.id, wear, 120)]
        : []),
    ]
  }),
]
