import { ImageSource, Sprite, Texture } from 'pixi.js'
import type { Veil } from '../nodes/Veil.ts'
import { newCanvas } from './canvas.ts'

/** Stage units. A soft shadow needs few pixels, because it stays smooth when it is stretched. */
const UNITS_PER_PIXEL = 16

/** A veil as one small picture that is stretched over its area. */
export class VeilView {
  readonly sprite = new Sprite()
  private readonly canvas = newCanvas()
  private source: ImageSource | null = null

  update(veil: Veil): void {
    const { canvas } = this
    const width = Math.ceil(veil.width / UNITS_PER_PIXEL)
    const height = Math.ceil(veil.height / UNITS_PER_PIXEL)
    const context = canvas.getContext('2d')
    if (!context || width === 0 || height === 0) return
    if (!this.source || canvas.width !== width || canvas.height !== height) {
      canvas.width = width
      canvas.height = height
      this.source?.destroy()
      this.source = new ImageSource({ resource: canvas })
      this.sprite.texture = new Texture({ source: this.source })
      this.sprite.scale.set(UNITS_PER_PIXEL)
    }
    const pixels = context.createImageData(width, height)
    const [red, green, blue, alpha] = veil.shade
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) {
        const dark = veil.darkness((x + 0.5) * UNITS_PER_PIXEL, (y + 0.5) * UNITS_PER_PIXEL)
        pixels.data.set([red, green, blue, 255 * alpha * dark], 4 * (y * width + x))
      }
    }
    context.putImageData(pixels, 0, 0)
    this.source.update()
  }

  destroy(): void {
    this.sprite.destroy()
    this.source?.destroy()
  }
}
