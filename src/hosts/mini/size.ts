import { sharpest } from '../../engine/Stage.ts'
import type { MiniApi } from './api.ts'

/** The size of the window, and of the picture that fills it. */
export function sizeOf(api: MiniApi) {
  const { windowWidth, windowHeight, pixelRatio } = api.getSystemInfoSync()
  const density = Math.min(pixelRatio, sharpest)
  const pixels = { width: Math.round(windowWidth * density), height: Math.round(windowHeight * density) }
  return { window: { width: windowWidth, height: windowHeight }, pixels }
}
