import type { AnimationKey } from '../../core/Payloads.ts'
import type { Place } from '../../core/Place.ts'
import { type Method, timers } from '../../engine/index.ts'
import type { Act, Actor } from '../Act.ts'
import { above } from '../above.ts'
import { PATIENCE } from './patience.ts'

/** A frame animation of the scenery, behind the actors or in front of them. */
export interface Clip {
  layer: 'back' | 'front'
  path: string
  /** The pictures that it shows, and whatever else the scene wants ready. */
  images?: readonly string[]
  /** Where it plays: fetched together with it, and shown when it begins. */
  place?: Place
  /** It rests on its last frame; otherwise it is removed at its end. */
  stays?: boolean
  /** Nothing lies over the scene while the clip loads. */
  uncovered?: boolean
  /** Nobody waits for it: until it is in, the actors go on with what they do. */
  unawaited?: boolean
}

/** Who plays what, and the step that follows the end of it. */
export type Role = readonly [actor: Actor, key: AnimationKey, then?: Method | null, loop?: 'loop']

/**
 * Plays a scene whose actors start together with a clip of the scenery. A cover lies over it until the clip is in, or cannot
 * be had. `begin` is the moment at which it lifts: a second clip starts.
 */
export function loadThenPlay(act: Act, clip: Clip, cast: readonly Role[], begin?: Method): void {
  if (act.callStop) return
  const board = above.board()
  let loading = true
  const prepare = () => {
    for (const [actor, key, then, loop] of cast) {
      act.awaitPasses(actor, key, 1, then ?? undefined)
      actor.InitPlayAnimation(key, loop !== undefined)
    }
  }
  const start = () => {
    // a clip that is stopped answers too
    if (act.callStop) return
    if (clip.place !== undefined) act.bgManager.showPlace(clip.place)
    begin?.call(act)
    // the step may have ended the scene, and a short timeline may end it again
    if (!loading) return
    act.free('loading')
    if (clip.unawaited) prepare()
    for (const [actor] of cast) if (!act.callStop) actor.FrameForPlay()
  }
  act.hold('loading', () => {
    loading = false
    timers.clear(act, start)
    board.LoadAnimationFinish()
  })
  if (!clip.uncovered) board.beginLoadAnimation()
  if (!clip.unawaited) prepare()
  timers.once(PATIENCE, act, start)
  showClip(act, clip, (shown) => {
    if (loading) start()
    else if (shown !== false) stopClip(act, clip)
  })
}

/** Has the scenery play a clip until the act ends. Answers when it starts, or with false when it will not. */
export function showClip(act: Act, clip: Clip, answer?: (shown?: boolean) => void): void {
  const { bgManager } = act
  const { layer, path, images = [], place, stays = false } = clip
  // what is running there now belongs to this act, and the new clip takes its place by itself
  act.handOver(layer)
  act.hold(layer, () => stopClip(act, clip))
  const list = [...images, ...(place === undefined ? [] : bgManager.picturesOf(place))]
  if (layer === 'back' && stays) bgManager.ShowBgWithoutRemoveAnimation(list, path, act, answer)
  else if (layer === 'back') bgManager.ShowBgAnimation(list, path, act, answer)
  else if (stays) bgManager.ShowBgFontWithoutRemoveAnimation(list, path, act, answer)
  else bgManager.ShowBgFontAnimation(list, path, act, answer)
}

function stopClip({ bgManager }: Act, { layer }: Clip): void {
  if (layer === 'back') bgManager.StopBgAnimation()
  else bgManager.StopFontBgAnimation()
}
