import { ExtensionType, extensions, type GlTexture, ImageSource } from 'pixi.js'

/**
 * Browsers copy what they are handed. Chromium asks the system for new memory for a copy of nearly a megabyte or more, which
 * takes many times as long as the copying. Others may copy the whole picture for each piece: there should not be many.
 */
const pixelsAPiece = 100_000

/** A picture that can come into the graphics memory some rows at a time: a large one as a whole is a jerk. */
export class RowSource extends ImageSource {
  /** So many are there. */
  rows = 0
  /** The next upload ends here. */
  private end = Number.POSITIVE_INFINITY

  constructor(resource: ImageBitmap, label: string) {
    super({ resource, label })
    this.uploadMethodId = 'rows'
  }

  get isWhole(): boolean {
    return this.rows === this.pixelHeight
  }

  /** Nobody must see half of it. */
  complete(): void {
    if (this.rows > 0 && !this.isWhole) this.update()
  }

  /** Has `upload` go on after some rows, and limits what it brings. Answers how many pixels came. */
  bring(rows: number, pixels: number, upload: () => void): number {
    this.rows = rows
    this.end = rows + Math.max(1, Math.floor(pixels / this.pixelWidth))
    upload()
    this.end = Number.POSITIVE_INFINITY
    return (this.rows - rows) * this.pixelWidth
  }

  upload(texture: GlTexture, gl: WebGL2RenderingContext): void {
    const { pixelWidth: width, pixelHeight: height } = this
    const { target, internalFormat, format, type } = texture
    if (texture.width !== width) {
      gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null)
      Object.assign(texture, { width, height })
      this.rows = 0
    }
    const end = Math.min(height, this.end)
    const piece = Math.max(1, Math.floor(pixelsAPiece / width))
    for (let from = this.isWhole ? 0 : this.rows; from < end; from += piece) {
      const rows = Math.min(piece, end - from)
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, from)
      gl.texSubImage2D(target, 0, 0, from, width, rows, format, type, this.resource as ImageBitmap)
    }
    this.rows = end
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0)
  }
}

extensions.add({
  type: ExtensionType.TextureUploaderWebGL,
  name: 'rows',
  ref: {
    id: 'rows',
    upload: (source: RowSource, texture: GlTexture, gl: WebGL2RenderingContext) => source.upload(texture, gl),
  },
})
