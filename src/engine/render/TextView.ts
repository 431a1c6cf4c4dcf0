import { ImageSource, Rectangle, Sprite, Texture } from 'pixi.js'
import type { Label } from '../nodes/Label.ts'
import { newCanvas } from './canvas.ts'
import type { Surroundings } from './Display.ts'
import { paint } from './letters.ts'

/**
 * A label's text, drawn by the browser into a texture of its own with exactly as many pixels as the screen shows of it.
 * It is drawn again when what it says or how it looks has changed, not when the label only moves or grows.
 */
export class TextView {
  readonly sprite = new Sprite({ roundPixels: true })
  private readonly canvas = newCanvas()
  private drawn = ''

  update(label: Label, { density, fontEdition }: Surroundings): void {
    const { lines, drawnSize, align, color, stroke, strokeColor, leading } = label
    // letters may reach a little beyond their measured box
    const margin = stroke + drawnSize * 0.2
    const looks = [
      ...[fontEdition, density, drawnSize, align, color, stroke, strokeColor, leading, label.underline],
      ...lines,
    ].join('\n')
    if (looks !== this.drawn) {
      this.drawn = looks
      this.draw(label, density, margin)
    }
    const acrossShare = align === 'left' ? 0 : align === 'center' ? 0.5 : 1
    const downShare = label.valign === 'top' ? 0 : label.valign === 'middle' ? 0.5 : 1
    this.sprite.position.set(
      (label.width - label.textWidth) * acrossShare - margin,
      (label.height - label.textHeight) * downShare - margin,
    )
  }

  destroy(): void {
    this.release()
    this.sprite.destroy()
  }

  private draw(label: Label, density: number, margin: number): void {
    const width = Math.ceil((label.textWidth + 2 * margin) * density)
    const height = Math.ceil((label.textHeight + 2 * margin) * density)
    if (!label.lines.some((line) => line.trim())) {
      this.release()
      return
    }
    const pen = this.canvas.getContext('2d')
    if (!pen) return
    // setting the size clears the canvas, also when it stays the same
    this.canvas.width = width
    this.canvas.height = height
    pen.scale(density, density)
    paint(pen, label, margin)
    this.show(width, height, density)
  }

  private show(width: number, height: number, density: number): void {
    const before = this.sprite.texture
    if (before !== Texture.EMPTY && before.frame.width === width && before.frame.height === height) {
      before.source.update()
      return
    }
    this.release()
    const source = new ImageSource({ resource: this.canvas })
    this.sprite.texture = new Texture({ source, frame: new Rectangle(0, 0, width, height) })
    this.sprite.scale.set(1 / density)
  }

  private release(): void {
    const before = this.sprite.texture
    this.sprite.texture = Texture.EMPTY
    if (before !== Texture.EMPTY) before.destroy(true)
  }
}
