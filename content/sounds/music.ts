// The music that goes on and on while the game is played: 32 bars, whose end leads back into their beginning.
import { seeded } from '../../src/core/chance.ts'
import {
  bass,
  bell,
  flute,
  glide,
  lay,
  levelled,
  marimba,
  noise,
  pad,
  pluck,
  rate,
  room,
  type Sound,
  silence,
  type Wave,
} from '../kit/synth.ts'

const beat = 60 / 100
const bars = 32
const length = bars * 4 * beat

/** The second eighth of a beat comes a little late: the music rocks. */
const swing = 0.07
const timeOf = (eighth: number): number =>
  (Math.floor(eighth / 2) + (eighth % 2) * 0.5 + (eighth % 2 >= 1 ? swing : 0)) * beat

/** Chords by bar: bass note, then the notes that strings pick. */
const chords: Readonly<Record<string, readonly [string, ...string[]]>> = {
  C: ['C3', 'G4', 'C5', 'E5'],
  Em: ['E3', 'G4', 'B4', 'E5'],
  Am: ['A2', 'A4', 'C5', 'E5'],
  F: ['F2', 'A4', 'C5', 'F5'],
  Dm: ['D3', 'A4', 'D5', 'F5'],
  G: ['G2', 'G4', 'B4', 'D5'],
  G7: ['G2', 'B4', 'D5', 'F5'],
}

/** A part of eight bars: chords (two in a bar where there is a "/"), and a tune of notes with their eighths. */
interface Part {
  chords: string
  tune: string
}

const walk: Part = {
  chords: 'C Am F G C Em F/G C',
  tune: `G5:2 E5:2 G5:1 A5:1 G5:2  E5:2 C5:2 D5:1 E5:1 D5:2  C5:2 A4:2 C5:1 D5:1 F5:2  E5:3 D5:1 D5:3 -:1
    G5:2 E5:2 G5:1 A5:1 C6:2  B5:2 G5:2 A5:1 G5:1 E5:2  F5:2 A5:1 G5:1 F5:1 E5:1 D5:2  C5:4 -:1 E5:1 F5:1 G5:1`,
}
const meadow: Part = {
  chords: 'F G Em Am Dm G C G7',
  tune: `A5:3 G5:1 F5:2 A5:2  G5:4 D5:2 G5:2  G5:3 F5:1 E5:2 G5:2  E5:4 C5:2 E5:2
    F5:3 E5:1 D5:2 F5:2  E5:2 D5:2 B4:2 D5:2  E5:2 G5:2 C6:3 B5:1  A5:2 G5:2 D5:3 -:1`,
}
const evening: Part = {
  chords: 'Am Em F C Dm Am F/G G7',
  tune: `C6:3 B5:1 A5:2 E5:2  G5:4 -:2 E5:2  F5:3 G5:1 A5:2 C6:2  G5:4 -:2 E5:1 G5:1
    A5:3 G5:1 F5:2 D5:2  E5:4 -:2 C5:2  D5:2 F5:2 E5:2 D5:2  D5:3 E5:1 F5:2 -:2`,
}

interface Track {
  wave: Wave
  /** From -1, left, to 1. */
  side: number
  gain: number
}

/** Lays notes into a track at an eighth of the piece, never twice exactly alike. */
class Player implements Track {
  readonly wave = silence(length)
  private readonly made = new Map<string, Wave>()
  private readonly chance: () => number

  constructor(
    private readonly instrument: (note: string, seconds?: number) => Wave,
    readonly side: number,
    readonly gain: number,
  ) {
    this.chance = seeded(Math.round(gain * 1000))
  }

  play(note: string, eighth: number, loud = 1, eighths?: number): void {
    const seconds = eighths && eighths * 0.5 * beat
    const key = `${note} ${seconds}`
    const wave = this.made.get(key) ?? this.instrument(note, seconds)
    this.made.set(key, wave)
    const late = this.chance() * 0.009
    lay(this.wave, wave, timeOf(eighth) + late, loud * (0.86 + this.chance() * 0.24), true)
  }
}

interface Note {
  note: string
  at: number
  eighths: number
}

function notesOf({ tune }: Part): Note[] {
  let at = 0
  const notes = tune.split(/\s+/).map((text) => {
    const [note = '', eighths = '1'] = text.split(':')
    const begin = at
    at += Number(eighths)
    return { note, at: begin, eighths: Number(eighths) }
  })
  if (at !== 64) throw new Error(`a tune of ${at} eighths does not fill eight bars`)
  return notes.filter(({ note }) => note !== '-')
}

/** What a piece is played with, from one part to the next. */
interface Scene {
  part: Part
  lead: 'marimba' | 'flute' | 'bell'
  /** A second voice below the tune, or small bells above it. */
  second?: 'below' | 'above'
  drums: 0 | 1 | 2
  /** Strings pick the chords note by note, or strike them off the beat, over held ones. */
  strings: 'pick' | 'strike'
}

const scenes: readonly Scene[] = [
  { part: walk, lead: 'marimba', drums: 1, strings: 'pick' },
  { part: meadow, lead: 'flute', drums: 2, strings: 'strike' },
  { part: walk, lead: 'marimba', second: 'above', drums: 2, strings: 'pick' },
  { part: evening, lead: 'bell', second: 'below', drums: 0, strings: 'pick' },
]

function compose(): Track[] {
  const leads = {
    marimba: new Player(marimba, -0.1, 0.62),
    flute: new Player((note, seconds = 1) => flute(note, seconds), 0.05, 0.44),
    bell: new Player(bell, 0.12, 0.62),
  }
  const sparkle = new Player(bell, 0.5, 0.14)
  const below = new Player(marimba, 0.35, 0.2)
  const strings = new Player(pluck, 0.42, 0.2)
  const low = new Player(bass, 0, 0.3)
  const ground: Track = { wave: silence(length), side: -0.25, gain: 0.3 }
  const kick = new Player(
    () =>
      glide(
        [
          [0, 120],
          [0.06, 52],
        ],
        [
          [0, 0],
          [0.004, 1],
          [0.16, 0],
        ],
      ),
    0,
    0.42,
  )
  const shaker = new Player(
    () =>
      noise(
        5200,
        [
          [0, 0],
          [0.012, 1],
          [0.06, 0],
        ],
        1.2,
        11,
      ),
    -0.45,
    0.075,
  )
  const block = new Player(
    () =>
      glide(
        880,
        [
          [0, 0],
          [0.002, 1],
          [0.05, 0],
        ],
        0.4,
      ),
    -0.35,
    0.075,
  )

  for (const [index, { part, lead, second, drums, strings: style }] of scenes.entries()) {
    const start = index * 64
    for (const { note, at, eighths } of notesOf(part)) {
      leads[lead].play(note, start + at, at % 8 === 0 ? 1.08 : 1, lead === 'flute' ? eighths * 0.94 : undefined)
      if (second === 'above' && at % 8 === 0) sparkle.play(raised(note), start + at)
      if (second === 'below' && eighths > 1)
        below.play(
          note.replace(/\d/, (octave) => String(Number(octave) - 1)),
          start + at,
        )
    }
    for (const [bar, names] of part.chords.split(' ').entries()) {
      const halves = names.split('/')
      for (const [half, name] of halves.entries()) {
        const [root, ...notes] = chords[name] ?? ['C3']
        const [first, count] = [start + bar * 8 + half * 4, 8 / halves.length]
        if (lead !== 'marimba') lay(ground.wave, pad(notes, count * 0.5 * beat), timeOf(first), 1, true)
        low.play(root, first, 1, Math.min(2.5, count))
        if (count === 8) low.play(root, first + 4, 0.8, 2)
        for (let eighth = 0; eighth < count; eighth++) {
          if (style === 'pick')
            strings.play(
              notes[[0, 1, 2, 1][eighth % 4] as number] as string,
              first + eighth,
              eighth % 4 === 0 ? 1 : 0.75,
            )
          else if (eighth % 4 > 1)
            for (const note of notes) strings.play(note, first + eighth, eighth % 4 === 2 ? 0.8 : 0.4)
        }
      }
    }
    for (let eighth = 0; eighth < 64 && drums > 0; eighth++) {
      shaker.play('', start + eighth, eighth % 4 === 2 ? 1.3 : eighth % 2 ? 0.5 : 0.8)
      if (drums === 2 && eighth % 8 === 0) kick.play('', start + eighth)
      if (drums === 2 && eighth % 8 === 5) kick.play('', start + eighth, 0.6)
      if (eighth % 8 === 4) block.play('', start + eighth)
    }
  }
  return [...Object.values(leads), sparkle, below, strings, low, ground, kick, shaker, block]
}

const raised = (note: string): string => note.replace(/\d/, (octave) => String(Number(octave) + 1))

function mix(tracks: readonly Track[]): Wave[] {
  const ears = [silence(length), silence(length)] as const
  for (const { wave, side, gain } of tracks) {
    lay(ears[0], wave, 0, gain * Math.cos(((side + 1) * Math.PI) / 4))
    lay(ears[1], wave, 0, gain * Math.sin(((side + 1) * Math.PI) / 4))
  }
  return ears.map((ear, index) => lay(ear.slice(), room(ear, index * 23, true), 0, 0.2))
}

export const sounds: Record<string, Sound> = {
  // the game plays its music at a fifth of this
  bg: { rate, render: () => levelled(mix(compose()), -14) },
}
