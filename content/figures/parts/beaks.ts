// Beaks, around the point between the eyes. A beak has no lips, so its whole shape tells the mood: the corners go up or
// down, the lower half drops, presses or makes a small round hole.
import { DARK, MOUTH, TONGUE } from './colours.ts'
import type { MouthName } from './face.ts'
import type { Look } from './look.ts'
import { mix, type Pen } from './pen.ts'

/** How a mood bends a beak: how high its corners stand above its middle, and how far it is open. */
const moods: Record<MouthName, { bend: number; open: number }> = {
  mouthSmile: { bend: 6, open: 0 },
  mouthOpen: { bend: 7, open: 20 },
  mouthSad: { bend: -9, open: 0 },
  mouthWail: { bend: -10, open: 17 },
  mouthO: { bend: 0, open: 13 },
  mouthKiss: { bend: 2, open: 0 },
  mouthChew: { bend: 4, open: 4 },
  mouthGrit: { bend: -3, open: 0 },
  mouthTongue: { bend: 3, open: 5 },
}

export const beak = (p: Pen, look: Look, name: MouthName): string => {
  const tone = { upper: look.nose, lower: mix(look.nose, '#c0552a', 0.32), light: mix(look.nose, '#ffffff', 0.5) }
  const draw = look.muzzle === 'pouch' || look.muzzle === 'long' ? sideways : frontal
  return draw(p, look.muzzle, name, tone)
}

type Draw = (
  p: Pen,
  muzzle: Look['muzzle'],
  name: MouthName,
  tone: { upper: string; lower: string; light: string },
) => string

/** [half its width, height of the upper half, how far its tip hangs down] */
const sizes: Partial<Record<Look['muzzle'], [number, number, number]>> = {
  beak: [18, 16, 4],
  bill: [33, 15, 2],
  hook: [18, 20, 17],
}

/** A beak that points at us. */
const frontal: Draw = (p, muzzle, name, tone) => {
  const { bend, open } = moods[name]
  const [width, height, tip] = sizes[muzzle] ?? [18, 16, 4]
  const small = name === 'mouthO' || name === 'mouthKiss' ? 0.72 : 1
  const w = width * small
  // where the two halves meet: the corners, and the middle of the line between them
  const corner = 19 - bend
  const middle = 19 + bend * 0.6
  const lip = `C${w * 0.5} ${middle + tip} ${-w * 0.5} ${middle + tip} ${-w} ${corner}`
  const upper = `M${-w} ${corner} C${-w * 0.9} ${19 - height} ${-w * 0.4} ${17 - height} 0 ${17 - height} C${w * 0.4} ${17 - height} ${w * 0.9} ${19 - height} ${w} ${corner} ${lip} Z`
  const jaw = middle + Math.max(open, bend < 0 ? 1 : 5) + tip * 0.5
  const spread = bend < 0 && open ? 0.92 : 0.7
  const lower = `M${-w * 0.86} ${corner + 2} C${-w * spread} ${jaw + 5} ${w * spread} ${jaw + 5} ${w * 0.86} ${corner + 2} ${lip.replace(`${-w} ${corner}`, `${-w * 0.86} ${corner + 2}`)} Z`
  const inside = open
    ? p.fill(lower, MOUTH) + p.on(lower, p.oval(0, jaw, w * 0.55, 6, TONGUE))
    : p.fill(lower, tone.lower)
  // a crease at each corner
  const crease = (side: number): string => {
    const [x, y] = [side * (w + 1), corner]
    return `M${x} ${y} L${x + side * 5} ${y - Math.sign(bend) * 5}`
  }
  const pressed = `M${-w} ${corner} L${-w * 0.5} ${corner - 5} L0 ${corner + 1} L${w * 0.5} ${corner - 5} L${w} ${corner}`
  return (
    (name === 'mouthO'
      ? p.disc(0, 24, w * 0.72, 12, MOUTH, 5) + p.oval(0, 30, w * 0.4, 4, TONGUE)
      : inside + p.line(lower, 5)) +
    p.soft(upper, tone.upper, tone.lower, 0, -4) +
    p.line(`M${-w * 0.45} ${22 - height} L${-w * 0.1} ${20.5 - height}`, 4, tone.light) +
    p.line(upper, 5) +
    (name === 'mouthGrit' ? p.line(pressed, 4.5, DARK) : '') +
    (Math.abs(bend) > 4 ? p.line(crease(-1) + crease(1), 4.5, DARK) : '') +
    (name === 'mouthChew' ? p.oval(-w - 7, 26, 2.2, 2.2, '#e9a45c') + p.oval(w + 6, 31, 2.4, 2.4, '#e9a45c') : '')
  )
}

/** A long beak that points to the side, past the cheek. */
const sideways: Draw = (p, muzzle, name, tone) => {
  const { bend, open } = moods[name]
  const pouch = muzzle === 'pouch'
  const [tipX, tipY] = pouch ? [-112, 38] : [-106, 32]
  const deep = pouch ? 12 : 9
  const upper = `M16 ${20 - bend} C10 4 -18 10 -40 17 C-64 22 -90 ${tipY - 12} ${tipX} ${tipY} C-84 ${tipY + 4} -40 ${22 + deep + bend * 0.4} 16 ${20 - bend} Z`
  const drop = open * 1.1
  const bag = pouch ? 34 : 7
  const lower = `M13 ${22 - bend} C14 ${30 + bag * 0.7 + drop} -22 ${34 + bag + drop} -52 ${34 + bag * 0.7 + drop} C-74 ${36 + bag * 0.3 + drop} -92 ${tipY + 5 + drop} ${tipX + 8 + open * 0.5} ${tipY + 2 + drop} C-84 ${tipY + 4 + drop * 0.7} -40 ${26 + deep + drop * 0.4} 13 ${22 - bend} Z`
  const gap = `M13 ${21 - bend} L${tipX + 6} ${tipY + 1} L${tipX + 8 + open * 0.5} ${tipY + 2 + drop} C-84 ${tipY + 4 + drop * 0.7} -40 ${26 + deep + drop * 0.4} 13 ${22 - bend} Z`
  const crease = bend > 0 ? `M16 ${20 - bend} L23 ${13 - bend}` : `M16 ${20 - bend} L23 ${27 - bend}`
  return (
    p.soft(lower, pouch ? tone.light : tone.lower, tone.lower, 0, -5) +
    (open ? p.fill(gap, MOUTH) : '') +
    p.line(lower, 5.5) +
    p.soft(upper, tone.upper, tone.lower, 0, -4) +
    p.line(upper, 5.5) +
    p.oval(-14, 17, 2.6, 1.8, DARK) +
    (name === 'mouthGrit' ? p.line('M-4 28 L-16 23 L-28 31 L-40 26 L-52 33', 4.5, DARK) : '') +
    (Math.abs(bend) > 4 ? p.line(crease, 4.5, DARK) : '')
  )
}
