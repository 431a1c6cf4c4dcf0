import type { EngineFiles } from '../../engine/Loader.ts'
import type { Packages } from '../Host.ts'
import type { MiniApi } from './api.ts'
import { packageOf } from './packages.ts'

/** Milliseconds; the host itself would wait for a minute. */
const patience = 5000

/** The game's files: in a package that has arrived, else on the server. */
export class MiniFiles implements EngineFiles, Packages {
  private readonly arrived = new Set([''])

  /** @param root Where the server has them all. */
  constructor(
    private readonly api: MiniApi,
    private readonly root: string,
  ) {}

  /** Where a file can be had now: its place in a package, or a web address. */
  placeOf(path: string): string {
    const name = packageOf(path)
    if (isAddress(path) || (name !== null && this.arrived.has(name))) return path
    return this.root + path
  }

  readText(path: string, done: (text: string | null) => void): void {
    const place = this.placeOf(path)
    if (isAddress(place)) {
      get(this.api, place, done)
      return
    }
    const success = ({ data }: { data: string }) => done(data)
    this.api.getFileSystemManager().readFile({ filePath: place, encoding: 'utf8', success, fail: () => done(null) })
  }

  /** Pictures keep the names by which they are asked for, but all of them are PNG: no package may hold the smaller WebP. */
  readImage(path: string, done: (image: HTMLImageElement | null) => void): void {
    const image = this.api.createImage()
    image.onload = () => done(image)
    image.onerror = () => done(null)
    image.src = isAddress(path) ? path : this.placeOf(miniPicture(path))
  }

  load(name: string, progress: (share: number) => void, done: (loaded: boolean) => void): void {
    const success = () => {
      this.arrived.add(name)
      done(true)
    }
    const task = this.api.loadSubpackage({ name, success, fail: () => done(false) })
    task.onProgressUpdate((state) => progress(state.progress / 100))
  }
}

/** Where a picture of the game lies on these hosts. */
export const miniPicture = (path: string): string => path.replace(/\.jpg$/, '.png')

export const isAddress = (path: string): boolean => /^\w+:\/\//.test(path)

/** An HTTP GET that answers the body as it is. */
export function get(api: MiniApi, url: string, done: (body: string | null) => void, header: object = {}): void {
  api.request({
    ...{ url, header, timeout: patience, dataType: 'text', responseType: 'text' },
    success: ({ statusCode, data }) => done(statusCode >= 200 && statusCode < 300 ? data : null),
    fail: () => done(null),
  })
}
