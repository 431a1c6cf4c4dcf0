// Props are drawn like toys and foods: around the origin, from -60 to 60, and then as large as they are on stage.
import { picture as drawn, type PictureSource } from '../../kit/draw.ts'

export * from '../things/pen.ts'

/** A square picture, `size` units wide. Its lines hardly grow with it, so that a tent and a stone stand side by side. */
export const picture = (path: string, size: number, svg: string): PictureSource => {
  const scale = size / 120
  const lined = svg.replace(
    /stroke-width="([\d.]+)"/g,
    (_, width) => `stroke-width="${(width * scale ** -0.75).toFixed(2)}"`,
  )
  return drawn(
    path,
    size,
    size,
    `<g transform="translate(${size / 2} ${size / 2}) scale(${scale.toFixed(3)})">${lined}</g>`,
  )
}

/** A picture of any shape, drawn in its own units from its upper left corner. */
export const wide = drawn
