// The game's type. Every text is set in one of these styles, so that panels read alike and nothing is too small: a phone that
// is 360 points wide shows about half of each size.
import { colour, ink } from './draw.ts'

export const styles = {
  /** Names a panel, or is the one thing that it says. */
  title: { fontSize: 44, color: ink },
  /** What is read first: sentences, names, buttons. */
  text: { fontSize: 34, color: ink },
  /** What stands beside: amounts, labels, explanations. */
  note: { fontSize: 28, color: ink },
  /** A note that steps back behind the others. */
  aside: { fontSize: 28, color: colour.soft },
  /** What animals say: twenty characters fill a line of the widest bubble. */
  speech: { fontSize: 30, color: ink },
  /** A number or a word that is looked at like a picture. */
  figure: { fontSize: 60, color: ink },
  /** … and one that fills the screen. */
  giant: { fontSize: 110, color: ink },
} as const

export type TextStyle = keyof typeof styles
