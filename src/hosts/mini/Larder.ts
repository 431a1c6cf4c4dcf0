import type { MiniApi } from './api.ts'

/** Milliseconds. */
const patience = 20_000

/** Files of the server that the phone keeps: each is fetched once a release. */
export class Larder {
  private readonly folder: string
  /** Who waits for a file that is on its way. */
  private readonly waiting = new Map<string, ((place: string | null) => void)[]>()

  /**
   * @param root The server's folder with the files of this release.
   * @param release Tells its files from those of others.
   */
  constructor(
    private readonly api: MiniApi,
    private readonly root: string,
    private readonly release: string,
  ) {
    this.folder = api.env?.USER_DATA_PATH ?? ''
    this.clearOut()
  }

  /** Answers where the file lies on the phone now; null when it cannot be had. */
  fetch(path: string, done: (place: string | null) => void): void {
    const waiting = this.waiting.get(path)
    if (waiting) {
      waiting.push(done)
      return
    }
    this.waiting.set(path, [done])
    const place = `${this.folder}/${this.release}-${path.replace(/\//g, '-')}`
    const found = () => this.answer(path, place)
    this.api.getFileSystemManager().access({ path: place, success: found, fail: () => this.download(path, place) })
  }

  private download(path: string, place: string): void {
    this.api.downloadFile({
      ...{ url: this.root + path, timeout: patience },
      success: ({ statusCode, tempFilePath }) =>
        statusCode === 200 ? this.keep(path, tempFilePath, place) : this.answer(path, null),
      fail: () => this.answer(path, null),
    })
  }

  /** A phone without room for it can use it all the same. */
  private keep(path: string, tempFilePath: string, filePath: string): void {
    const [success, fail] = [filePath, tempFilePath].map((place) => () => this.answer(path, place))
    this.api.getFileSystemManager().saveFile({ tempFilePath, filePath, ...{ success, fail } })
  }

  private answer(path: string, place: string | null): void {
    const waiting = this.waiting.get(path) ?? []
    this.waiting.delete(path)
    for (const done of waiting) done(place)
  }

  /** Nobody asks for the files of earlier releases any more. */
  private clearOut(): void {
    const files = this.api.getFileSystemManager()
    const isOld = (name: string) => /^[0-9a-f]{8}-/.test(name) && !name.startsWith(this.release)
    files.readdir({
      dirPath: this.folder,
      success: (found) => {
        for (const name of found.files.filter(isOld)) files.unlink({ filePath: `${this.folder}/${name}` })
      },
    })
  }
}
