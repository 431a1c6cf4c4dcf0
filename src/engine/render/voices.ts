import { Howl, Howler } from 'howler'
import type { SoundPlayer } from '../Sounds.ts'

/** Sounds that were not heard for this many others are forgotten. */
const kept = 40

/**
 * Plays through the browser. Until the player has touched the page it may be silent; a sound then ends at once. Some
 * browsers cannot play one form of file: `otherForm` tells where the same sound lies in another.
 */
export function pageVoices(base = '', otherForm = (path: string) => path): SoundPlayer {
  const loaded = new Map<string, Howl>()
  const find = (path: string): Howl => {
    const howl = loaded.get(path) ?? new Howl({ src: [base + path, base + otherForm(path)] })
    // the last one heard stands last
    loaded.delete(path)
    loaded.set(path, howl)
    for (const [old, each] of loaded) {
      if (loaded.size <= kept) break
      if (each.playing()) continue
      each.unload()
      loaded.delete(old)
    }
    return howl
  }
  return {
    play(path, { volume, loop, ended }) {
      const howl = find(path)
      // music waits for the first touch; an effect that comes late would only startle
      if (!loop && Howler.ctx?.state === 'suspended') {
        const wait = setTimeout(ended)
        return { stop: () => clearTimeout(wait) }
      }
      const id = howl.play()
      howl.volume(volume, id)
      howl.loop(loop, id)
      if (!loop) howl.once('end', ended, id)
      howl.once('loaderror', ended)
      howl.once('playerror', ended, id)
      // every kind by its name: the library knows no other way
      const forget = () => howl.off('end', ended, id).off('loaderror', ended).off('playerror', ended, id)
      return { stop: () => void forget().stop(id) }
    },
  }
}
