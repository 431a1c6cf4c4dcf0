import { reportMissing } from '../../engine/faults.ts'
import type { SoundPlayer } from '../../engine/Sounds.ts'
import type { HostAudio, MiniApi } from './api.ts'

/** Phones play no more at a time. */
const mostVoices = 10
/** Players that wait for their sound to be wanted again. */
const mostIdle = 12

/** Plays through the host. */
export function miniVoices(api: MiniApi, placeOf: (path: string) => string): SoundPlayer {
  const playing = new Set<Voice>()
  /** The one that was heard last stands last. */
  let idle: Voice[] = []

  const take = (path: string): Voice => {
    const known = idle.find((voice) => voice.path === path)
    idle = idle.filter((voice) => voice !== known)
    return known ?? new Voice(path, api.createInnerAudioContext(), placeOf(path))
  }
  const rest = (voice: Voice) => {
    playing.delete(voice)
    idle.push(voice)
    if (idle.length > mostIdle) idle.shift()?.audio.destroy()
  }

  // in the background everything falls silent, and no sound tells that it is over
  api.onHide(() => {
    for (const voice of [...playing]) {
      if (voice.audio.loop) continue
      voice.audio.stop()
      voice.end()
    }
  })
  api.onAudioInterruptionEnd?.(() => {
    for (const { audio } of playing) if (audio.loop) audio.play()
  })

  return {
    play(path, { volume, loop, ended }) {
      if (playing.size >= mostVoices && !loop) {
        const wait = setTimeout(ended)
        return { stop: () => clearTimeout(wait) }
      }
      const voice = take(path)
      playing.add(voice)
      voice.onEnd = () => {
        rest(voice)
        ended()
      }
      Object.assign(voice.audio, { volume, loop })
      voice.audio.play()
      return {
        stop() {
          if (!playing.has(voice)) return
          voice.onEnd = null
          voice.audio.stop()
          rest(voice)
        },
      }
    },
  }
}

/** One sound file with a player of its own. */
class Voice {
  onEnd: (() => void) | null = null

  constructor(
    readonly path: string,
    readonly audio: HostAudio,
    place: string,
  ) {
    audio.src = place
    audio.onEnded(() => this.end())
    audio.onError(() => {
      reportMissing(`sound ${path}`)
      this.end()
    })
  }

  end(): void {
    const { onEnd } = this
    this.onEnd = null
    onEnd?.()
  }
}
