// The tune of the wedding: bells for the ceremony, then a cheerful ride. It takes the place of the game's music meanwhile.
import {
  bass,
  bell,
  flute,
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
} from '../kit/synth.ts'

/** Seconds of an eighth in the ceremony. The ride begins where the couple leaves, after 271 frames, and is twice as fast. */
const slow = 271 / 24 / 32
const quick = slow / 2
const ride = 32 * slow
const length = 26

const chords: Readonly<Record<string, readonly [string, ...string[]]>> = {
  C: ['C3', 'G4', 'C5', 'E5'],
  Am: ['A2', 'A4', 'C5', 'E5'],
  F: ['F2', 'A4', 'C5', 'F5'],
  G: ['G2', 'G4', 'B4', 'D5'],
}

/** Notes with their eighths; "-" is a rest. */
const ceremony = 'E5:3 F5:1 G5:4  C6:3 B5:1 A5:4  A5:2 C6:2 F5:2 A5:2  G5:3 A5:1 B5:4'
const dance = `G5:1 E5:1 G5:1 C6:3 G5:2  A5:1 F5:1 A5:1 C6:3 A5:2  G5:2 B5:2 D6:2 B5:2  C6:1 B5:1 C6:1 E6:3 C6:2
  E5:1 C5:1 E5:1 A5:3 E5:2  F5:1 A5:1 C6:1 F6:3 C6:2  D6:2 B5:2 G5:2 B5:2  C6:2 E6:2 C6:4`

const notesOf = (tune: string) => {
  let at = 0
  return tune.split(/\s+/).map((text) => {
    const [note = '', eighths = '1'] = text.split(':')
    at += Number(eighths)
    return { note, at: at - Number(eighths), eighths: Number(eighths) }
  })
}

function play(): Float32Array[] {
  const [left, right] = [silence(length), silence(length)]
  const add = (wave: Float32Array, seconds: number, gain: number, side = 0) => {
    lay(left, wave, seconds, gain * (1 - side))
    lay(right, wave, seconds, gain * (1 + side))
  }
  for (const { note, at, eighths } of notesOf(ceremony)) {
    add(bell(note, 2), at * slow, 0.5, 0.1)
    add(flute(note, eighths * slow * 0.95), at * slow, 0.14, -0.1)
  }
  for (const [bar, name] of ['C', 'Am', 'F', 'G'].entries()) {
    const [root, ...notes] = chords[name] as [string, ...string[]]
    add(pad(notes, 8 * slow), bar * 8 * slow, 0.3, -0.2)
    add(bass(root, 2), bar * 8 * slow, 0.3)
    for (let step = 0; step < 8; step++) {
      add(pluck(notes[[0, 1, 2, 1][step % 4] as number] as string), (bar * 8 + step) * slow, 0.16, 0.35)
    }
  }
  for (const { note, at } of notesOf(dance)) {
    add(marimba(note), ride + at * quick, 0.6, -0.1)
    if (at % 8 === 0) add(bell(note.replace('5', '6')), ride + at * quick, 0.12, 0.4)
  }
  for (const [bar, name] of ['C', 'F', 'G', 'C', 'Am', 'F', 'G', 'C'].entries()) {
    const [root, ...notes] = chords[name] as [string, ...string[]]
    for (let step = 0; step < 8; step++) {
      const seconds = ride + (bar * 8 + step) * quick
      if (step % 4 === 0) add(bass(root, 0.5), seconds, 0.32)
      if (step % 4 === 2) for (const note of notes) add(pluck(note), seconds, 0.16, 0.3)
      add(noise(5200, shake, 1.2, 11), seconds, step % 2 ? 0.03 : 0.06, -0.35)
    }
  }
  for (const [index, note] of ['C5', 'E5', 'G5', 'C6', 'E6'].entries()) {
    add(bell(note, 2.4), ride + 64 * quick + index * 0.07, 0.3, index * 0.1 - 0.2)
  }
  return [left, right].map((ear, index) => lay(ear.slice(), room(ear, index * 23), 0, 0.2))
}

const shake = [
  [0, 0],
  [0.012, 1],
  [0.06, 0],
] as const

export const sounds: Record<string, Sound> = {
  wedding: { rate, render: () => levelled(play(), -25) },
}
