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

/** Punctuation that must not begin a line, and what must not end one. */
const clinging = new Set('，。！？、；：）》」』】”’…～,.!?;:)%')
const opening = new Set('（《「『【“‘(')

/** After these a reader takes a breath: a good place to begin a new line. */
const breath = /[，。！？、；：…～,.!?;:]$/

type Measure = typeof textWidth

/**
 * Breaks text at its line ends and, with a `wrap` width above 0, wherever a line would grow wider. Then the lines are made
 * as even as they can be without more of them: nothing is left alone on the last one.
 */
export function breakLines(text: string, fontSize: number, wrap: number, measure: Measure = textWidth): string[] {
  const paragraphs = text.split('\n')
  return wrap > 0 ? paragraphs.flatMap((paragraph) => wrapLine(paragraph, fontSize, wrap, measure)) : paragraphs
}

function wrapLine(paragraph: string, fontSize: number, wrap: number, measure: Measure): string[] {
  if (measure(paragraph, fontSize) <= wrap) return [paragraph]
  const parts = pieces(paragraph).map((text) => ({ text, width: measure(text, fontSize) }))
  const unevenness = (lines: readonly string[]): number => {
    const widths = lines.map((line) => measure(line, fontSize))
    const last = (widths.at(-1) as number) / Math.max(...widths)
    const torn = lines.slice(0, -1).filter((line) => !breath.test(line)).length
    return Math.max(0, 0.5 - last) + (0.2 * torn) / lines.length
  }
  let best = fill(parts, wrap)
  for (let share = 0.96; share > 0.5; share -= 0.04) {
    const narrower = fill(parts, wrap * share)
    if (narrower.length > best.length) break
    if (unevenness(narrower) < unevenness(best)) best = narrower
  }
  return best
}

/** Puts as much on each line as it holds. */
function fill(parts: readonly { text: string; width: number }[], wrap: number): string[] {
  const lines = ['']
  let filled = 0
  for (const { text, width } of parts) {
    const isSpace = !text.trim()
    if (filled > 0 && !isSpace && filled + width > wrap) {
      lines.push('')
      filled = 0
    }
    if (filled === 0 && isSpace && lines.length > 1) continue
    lines[lines.length - 1] += text
    filled += width
  }
  return lines.map((line, index) => (index < lines.length - 1 ? line.trimEnd() : line))
}

/** What a line may not be broken inside: a word of letters, or a character with the punctuation around it. */
function pieces(text: string): string[] {
  const list: string[] = []
  for (const character of text) {
    const last = list.length - 1
    const before = list[last]
    const joins =
      before !== undefined &&
      (clinging.has(character) || opening.has(before.slice(-1)) || (isLatin(character) && isLatin(before.slice(-1))))
    if (joins) list[last] = before + character
    else list.push(character)
  }
  return list
}

const isLatin = (character: string): boolean => /[A-Za-z0-9'+\-./\\]/.test(character)
