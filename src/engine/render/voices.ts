import { Howl, Howler } from 'howler'
import { reportMissing } from '../faults.ts'
import type { SoundPlayer, Voice, VoiceOptions } from '../Sounds.ts'

/** Sounds that were not heard for this many others are forgotten. */
const kept = 40

/**
 * Plays through the browser. Until the player has touched the page it may be silent; a sound then ends at once. Some
 * browsers cannot play one form of file: `otherForm` tells the path of the same sound in another.
 */
export function pageVoices(addressOf: (path: string) => string, otherForm = (path: string) => path): SoundPlayer {
  // else the library falls asleep after half a minute of silence, which looks as if the page had never been touched
  Howler.autoSuspend = false
  const recordings = new Map<string, Recording>()
  const find = (path: string): Recording => {
    const forget = () => recordings.delete(path)
    const recording = recordings.get(path) ?? new Recording([path, otherForm(path)].map(addressOf), forget)
    // the last one heard stands last
    recordings.delete(path)
    recordings.set(path, recording)
    for (const [old, { howl }] of recordings) {
      if (recordings.size <= kept) break
      if (howl.playing()) continue
      howl.unload()
      recordings.delete(old)
    }
    return recording
  }
  return {
    play(path, options) {
      const { loop, ended } = options
      const recording = find(path)
      // music waits for the first touch; an effect that comes late would only startle
      if (!loop && Howler.ctx?.state === 'suspended') {
        const wait = setTimeout(ended)
        return { stop: () => clearTimeout(wait) }
      }
      return recording.play(options)
    },
  }
}

/** One sound file and who waits for the end of its copies. */
class Recording {
  readonly howl: Howl
  private readonly waiting = new Map<number, Set<() => void>>()

  /** @param failed Called when no form of the file can be had. It may be there the next time. */
  constructor(forms: string[], failed: () => void) {
    this.howl = new Howl({
      src: forms,
      onend: (copy) => this.end(copy),
      onplayerror: (copy) => this.end(copy),
      onloaderror: () => {
        reportMissing(`sound ${forms[0]}`)
        failed()
        for (const copy of [...this.waiting.keys()]) this.end(copy)
      },
    })
  }

  play({ volume, rate, loop, ended }: VoiceOptions): Voice {
    const copy = this.howl.play()
    this.howl.volume(volume, copy)
    this.howl.rate(rate, copy)
    this.howl.loop(loop, copy)
    // two that are asked for while the file is on its way become one copy
    const waiting = this.waiting.get(copy) ?? new Set()
    // a loop comes to its end again and again
    if (!loop) this.waiting.set(copy, waiting.add(ended))
    return {
      stop: () => {
        waiting.delete(ended)
        if (waiting.size === 0) this.howl.stop(copy)
      },
    }
  }

  private end(copy: number): void {
    const waiting = this.waiting.get(copy) ?? []
    this.waiting.delete(copy)
    for (const ended of waiting) ended()
  }
}
