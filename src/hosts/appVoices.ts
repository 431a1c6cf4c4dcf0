import type { SoundPlayer, Track, Voice } from '../engine/Sounds.ts'
import type { AppFiles } from './AppFiles.ts'

/**
 * Sounds of a page that was not served. Its browser can only play what is there already, so each is read before `player` gets
 * it, by the address that `addressOf` then has.
 */
export function appVoices(
  files: AppFiles,
  playerOf: (files: { addressOf(path: string): string; free(): Promise<void> }) => SoundPlayer,
  formOf: (path: string) => string,
): SoundPlayer {
  const sounds = new Map<string, string>()
  const read = async (path: string): Promise<void> => {
    const form = formOf(path)
    if (!sounds.has(form)) sounds.set(form, (await files.readData(form)) ?? 'none.mp3')
  }
  const player = playerOf({ addressOf: (path) => sounds.get(formOf(path)) ?? 'none.mp3', free: async () => {} })
  return {
    play(path, options) {
      if (sounds.has(formOf(path))) return player.play(path, options)
      let voice: Voice | null = null
      let wanted = true
      read(path).then(() => {
        if (wanted) voice = player.play(path, options)
      })
      return {
        stop() {
          wanted = false
          voice?.stop()
        },
      }
    },
    prepare: (paths) => paths.forEach(read),
    open(path, options) {
      let track: Track | null = null
      let state: 'play' | 'pause' | 'close' = 'pause'
      const ask = (next: typeof state) => () => {
        state = next
        track?.[next]()
      }
      read(path).then(() => {
        // music is large
        const forget = () => sounds.delete(formOf(path))
        if (state !== 'close') track = player.open(path, options)
        if (state === 'play') track?.play()
        forget()
      })
      return { play: ask('play'), pause: ask('pause'), close: ask('close') }
    },
  }
}
