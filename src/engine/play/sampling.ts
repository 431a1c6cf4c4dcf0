import { ease } from '../ease.ts'
import type { Keyframe } from '../formats.ts'

/** The value of a track on a frame: held, or on its way to the next keyframe. */
export function valueAt(track: readonly Keyframe[], frame: number): number | string | undefined {
  let from = track[0]
  let to: Keyframe | undefined
  for (const key of track) {
    if (key.index > frame) {
      to = key
      break
    }
    from = key
  }
  if (!from) return undefined
  if (!from.tween || !to || to === from || frame <= from.index) return from.value
  if (typeof from.value !== 'number' || typeof to.value !== 'number') return from.value
  const share = (frame - from.index) / (to.index - from.index)
  return from.value + (to.value - from.value) * ease[from.tweenMethod ?? 'linearNone'](share)
}
