import type { TextureSource } from './Loader.ts'

/** Bytes of pixels that may lie here: the last three or four places, or what the last panels are made of. */
const room = 20_000_000

/**
 * The pictures and atlases that nobody shows at the moment. They wait for the next time as long as there is room for them; then
 * those go that have waited longest. Phones close games that keep everything.
 */
export class Shelf {
  /** Whoever was shown last stands last. */
  private readonly waiting = new Set<TextureSource>()
  private held = 0

  constructor(private readonly forget: (source: TextureSource) => void) {}

  put(source: TextureSource): void {
    if (this.waiting.has(source)) return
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
