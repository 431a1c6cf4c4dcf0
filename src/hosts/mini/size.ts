import { MAX_PIXEL_RATIO } from '../../engine/Stage.ts'
import type { MiniApi } from './api.ts'

/** The width of the stage by its height. On an unfolded folding phone the stage stands in the middle. */
const MAX_ASPECT_RATIO = 3 / 4

/** The size of the window, the part of it that the stage fills, and how many pixels that and each margin have. */
export function sizeOf(api: MiniApi) {
  const { windowWidth, windowHeight, pixelRatio } = api.getSystemInfoSync()
  const density = Math.min(pixelRatio, MAX_PIXEL_RATIO)
  const width = Math.min(windowWidth, windowHeight * MAX_ASPECT_RATIO)
  const left = (windowWidth - width) / 2
  return {
    window: { width: windowWidth, height: windowHeight },
    frame: { left, width, height: windowHeight },
    pixels: { width: Math.round(width * density), height: Math.round(windowHeight * density) },
    margin: Math.round(left * density),
  }
}
