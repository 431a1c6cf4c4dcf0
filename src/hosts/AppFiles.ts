import type { EngineFiles } from '../engine/Loader.ts'
import { pictureFile } from '../engine/pictureFile.ts'

/** Files by their paths: texts as they stand, everything else as data text. */
type Shelf = Record<string, string | undefined>

/** Has all documents on it. */
export const documents = 'documents'

/**
 * The game's files in a page that was not served but opened: it may load scripts, and nothing else. So each file is a script
 * that puts its content on a shelf.
 */
export class AppFiles implements EngineFiles {
  private readonly shelf: Shelf = {}
  private texts: Promise<boolean> | undefined

  constructor() {
    Object.assign(globalThis, { shelf: this.shelf })
  }

  readText(path: string, done: (text: string | null) => void): void {
    this.texts ??= this.fetch(documents)
    this.texts.then(() => done(this.shelf[path] ?? null))
  }

  readImage(path: string, done: (image: ImageBitmap | null) => void): void {
    this.readData(pictureFile(path))
      .then((data) => (data ? createImageBitmap(blobOf(data)) : null))
      .catch(() => null)
      .then(done)
  }

  /** A file as data text; null when there is none. */
  async readData(path: string): Promise<string | null> {
    await this.fetch(path)
    const data = this.shelf[path] ?? null
    // whoever asks keeps it
    delete this.shelf[path]
    return data
  }

  private fetch(name: string): Promise<boolean> {
    const script = document.createElement('script')
    return new Promise((done) => {
      const end = (ok: boolean) => {
        script.remove()
        done(ok)
      }
      script.onload = () => end(true)
      script.onerror = () => end(false)
      script.src = `files/${name}.js`
      document.head.append(script)
    })
  }
}

function blobOf(data: string): Blob {
  const comma = data.indexOf(',')
  return new Blob([Uint8Array.from(atob(data.slice(comma + 1)), (byte) => byte.charCodeAt(0))], {
    type: data.slice('data:'.length, data.indexOf(';')),
  })
}
