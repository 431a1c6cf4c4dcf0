import { Easing } from '@tweenjs/tween.js'
import type { EaseName } from './formats.ts'

/** Easing curves by the names that documents and scripts use; each maps 0..1 to the share of the way. */
export const ease: Record<EaseName, (share: number) => number> = {
  linearNone: Easing.Linear.None,
  backIn: Easing.Back.In,
  backOut: Easing.Back.Out,
  backInOut: Easing.Back.InOut,
  quartOut: Easing.Quartic.Out,
  sineOut: Easing.Sinusoidal.Out,
  bounceIn: Easing.Bounce.In,
  elasticInOut: Easing.Elastic.InOut,
}
