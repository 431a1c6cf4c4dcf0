import type { TextureSource } from './Loader.ts'

/** Bytes of pixels that may lie here: the last four or five places. */
const room = 24_000_000
/** Pixels from which a picture counts. Icons are many and small, and somebody always wants them again. */
const large = 300_000

/**
 * The large pictures that nobody shows at the moment. They wait for the next time as long as there is room for them; then
 * those go that have waited longest. Phones close games that keep everything.
 */
export class Shelf {
  /** Whoever was shown last stands last. */
  private readonly waiting = new Set<TextureSource>()
  private held = 0

  constructor(private readonly forget: (source: TextureSource) => void) {}

  put(source: TextureSource): void {
    if (source.pixels < large || this.waiting.has(source)) return
    this.waiting.add(source)
    this.held += source.pixels * 4
    for (const oldest of this.waiting) {
      if (this.held <= room || oldest === source) return
      this.take(oldest)
      this.forget(oldest)
    }
  }

  take(source: TextureSource): void {
    if (this.waiting.delete(source)) this.held -= source.pixels * 4
  }
}
