import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders'
import { cache, modulesIn, root } from './sources.ts'
import { put } from './write.ts'

/** A sound as it is composed: samples from -1 to 1, one list a channel. */
export interface SoundSource {
  rate: number
  render: () => Float32Array[]
}

/** Encodes every sound twice: mini-game hosts take mp3, browsers get the smaller ogg. Gives their names. */
export async function compileSounds(): Promise<Set<string>> {
  const modules = await modulesIn<{ sounds?: Record<string, SoundSource> }>('content/sounds')
  const names = new Set<string>()
  for (const { file, exports } of modules) {
    const key = stateOf(join(root, file))
    for (const [name, sound] of Object.entries(exports.sounds ?? {})) {
      names.add(name)
      const { mp3, ogg } = await encoded(`${name}-${key}`, sound)
      put(`mainui/sound/${name}.mp3`, mp3)
      put(`mainui/soundogg/${name}.ogg`, ogg)
    }
  }
  return names
}

/** A sound is a program: it is the same as long as its module is, with all that it imports and the recordings it names. */
function stateOf(module: string): string {
  const state = createHash('sha1')
  const files = new Set([import.meta.filename, module])
  for (const file of files) {
    const content = readFileSync(file)
    state.update(content)
    if (!file.endsWith('.ts') || file === import.meta.filename) continue
    for (const [, path = ''] of content.toString().matchAll(/'(\.[^'\n]+\.ts|[\w-]+\.sf3)'/g))
      files.add(join(dirname(file), path))
  }
  return state.digest('hex').slice(0, 16)
}

/** One each for all sounds: making them takes longer than most sounds last. */
const encoders = Promise.all([createMp3Encoder(), createOggEncoder()])

async function encoded(name: string, sound: SoundSource): Promise<{ mp3: Uint8Array; ogg: Uint8Array }> {
  const [mp3File, oggFile] = [join(cache, `${name}.mp3`), join(cache, `${name}.ogg`)]
  if (existsSync(mp3File) && existsSync(oggFile)) return { mp3: readFileSync(mp3File), ogg: readFileSync(oggFile) }
  const samples = sound.render()
  const shape = { sampleRate: sound.rate as 32000, channels: samples.length === 1 ? 1 : 2 } as const
  const [mp3Encoder, oggEncoder] = await encoders
  // the mini-games' music is long, soft and heard from a phone
  mp3Encoder.configure({ ...shape, vbrQuality: shape.channels === 2 ? 8 : 6 })
  oggEncoder.configure({ ...shape, vbrQuality: 2 })
  const [mp3, ogg] = [mp3Encoder, oggEncoder].map((encoder) => {
    // the encoder's own memory, which the next call writes over
    const body = Buffer.from(encoder.encode(samples as [Float32Array, Float32Array]))
    return Buffer.concat([body, encoder.finalize()])
  }) as [Buffer, Buffer]
  mkdirSync(cache, { recursive: true })
  writeFileSync(mp3File, mp3)
  writeFileSync(oggFile, ogg)
  return { mp3, ogg }
}
