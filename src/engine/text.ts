import type { FontMetrics } from './formats.ts'

// Text is measured with the game font's own widths, not with the screen's, so that lines break at the same places
// everywhere, also where there is no screen.

let metrics: FontMetrics = { widths: {}, other: 1000, lineHeight: 1.2, ascent: 0.9 }

export function setFontMetrics(font: FontMetrics): void {
  metrics = font
}

export function fontMetrics(): FontMetrics {
  return metrics
}

export function textWidth(text: string, fontSize: number): number {
  let width = 0
  for (const character of text) width += metrics.widths[character] ?? metrics.other
  return (width * fontSize) / 1000
}

/** Punctuation that must not begin a line. */
const clinging = new Set('，。！？、；：）》」』”’…,.!?;:)%')

type Measure = typeof textWidth

/** Breaks text at its line ends and, with a `wrap` width above 0, wherever a line would grow wider. */
export function breakLines(text: string, fontSize: number, wrap: number, measure: Measure = textWidth): string[] {
  const paragraphs = text.split('\n')
  return wrap > 0 ? paragraphs.flatMap((paragraph) => wrapLine(paragraph, fontSize, wrap, measure)) : paragraphs
}

function wrapLine(paragraph: string, fontSize: number, wrap: number, measure: Measure): string[] {
  const lines: string[][] = [[]]
  let current = ''
  for (const piece of pieces(paragraph)) {
    if (current && measure(current + piece.trimEnd(), fontSize) > wrap) {
      lines.push([])
      current = ''
    }
    if (!current && lines.length > 1 && !piece.trim()) continue
    lines.at(-1)?.push(piece)
    current += piece
  }
  keepCompany(lines)
  return lines.map((line, index) => (index < lines.length - 1 ? line.join('').trimEnd() : line.join('')))
}

/** A character does not stand alone on the last line: one of the line before comes with it. */
function keepCompany(lines: string[][]): void {
  const [before, last] = lines.slice(-2)
  if (!before || last?.length !== 1 || isLatin(last[0]?.[0] ?? '') || before.length < 4) return
  last.unshift(before.pop() as string)
}

/** What a line may not be broken inside: a word of letters, or a character with the punctuation that follows it. */
function pieces(text: string): string[] {
  const list: string[] = []
  for (const character of text) {
    const last = list.length - 1
    const before = list[last]
    const joins = before !== undefined && (clinging.has(character) || (isLatin(character) && isLatin(before.slice(-1))))
    if (joins) list[last] = before + character
    else list.push(character)
  }
  return list
}

const isLatin = (character: string): boolean => /[A-Za-z0-9'+-]/.test(character)
