import { fire } from '../../core/fire.ts'
import { type Box, FrameClip, loader, type Method, Picture, tweens } from '../../engine/index.ts'
import { NpcManager } from '../../sim/NpcManager.ts'
import { SceneryPart } from './SceneryPart.ts'

/** What becomes of a clip: removed at its end, resting on its last frame, or playing until something stops it. */
export type ClipMode = 'once' | 'kept' | 'loop'

interface Request {
  path: string
  mode: ClipMode
  box: Box
  x?: number
  y?: number
}

interface Waiting extends Request {
  /** Nobody begins together with it: it joins a scene that goes on, and rests when that rests. */
  joins: boolean
  rests: boolean
  /** Tells whoever asked: nothing when the clip starts, false when it will not. */
  answer(shown?: false): void
}

/**
 * The one clip that a layer plays around the actors. A new request takes the place of the clip that plays, and of one that
 * is still loading. Every request is answered once: when its clip starts, or with false when it will not, because it cannot
 * be read, was stopped, or another was asked for.
 *
 * BGANIMATION_FINISH tells of every clip that ends or is stopped; a kept one tells of its last frame, and again when it
 * goes.
 */
export abstract class ClipPlayer extends SceneryPart {
  protected current: FrameClip | null = null
  protected mode: ClipMode = 'once'
  private loading: Waiting | null = null

  /** The label of a frame, after everybody heard of it. */
  protected abstract onBgAnimationLabel(label: string): void

  stopBgAnimation(): void {
    const stopped = this.loading
    this.loading = null
    stopped?.answer(false)
    this.remove()
  }

  pasue(): void {
    if (this.loading) this.loading.rests = this.loading.joins
    this.current?.pause()
  }

  resume(): void {
    if (this.loading) this.loading.rests = false
    if (this.current?.isPaused) this.current.resume()
  }

  override end(): void {
    super.end()
    this.loading = null
  }

  protected begin(request: Request, images: readonly string[] = [], caller?: object | null, method?: Method): void {
    const answer = (...shown: [] | [false]) => caller && method?.call(caller, ...shown)
    const waiting: Waiting = { ...request, answer, joins: !method, rests: false }
    const overtaken = this.loading
    this.loading = waiting
    overtaken?.answer(false)
    // whoever hears of an end may ask for a clip too, and that one is newer
    if (this.loading === waiting) this.remove()
    if (this.loading !== waiting) return
    const clip = new FrameClip()
    const ready = () => this.show(clip, waiting)
    const build = () => clip.load(request.path, { complete: ready })
    loader.load([...images, request.path], { complete: build })
  }

  private show(clip: FrameClip, request: Waiting): void {
    const { box, x = 0, y = 0, mode } = request
    if (this.loading !== request || box.destroyed) {
      clip.destroy()
      return
    }
    this.loading = null
    this.current = box.addChild(clip.pos(x, y))
    this.mode = mode
    if (!clip.isLoaded) {
      request.answer(false)
      if (this.current === clip) this.remove()
      return
    }
    clip.hideParts(isAlone() ? 'friend' : 'alone')
    clip.on('label', this, this.onLabel)
    if (mode !== 'loop') clip.on('complete', this, this.onComplete)
    clip.play(0, mode === 'loop')
    if (request.rests) this.pasue()
    request.answer()
  }

  private onLabel(label: string): void {
    fire('BGANIMATION_TAG', label)
    this.onBgAnimationLabel(label)
  }

  private onComplete(): void {
    if (this.mode === 'once') {
      this.remove()
      return
    }
    this.current?.offAll(this)
    fire('BGANIMATION_FINISH')
  }

  private remove(): void {
    const clip = this.current
    if (!clip) return
    this.current = null
    clip.destroy()
    fire('BGANIMATION_FINISH')
  }

  /** Shows one picture in place of the clip's own, if it can be read. It pops up when it is in. */
  protected showInstead(path: string, place: (picture: Picture) => void): void {
    const clip = this.current
    if (!clip) return
    const picture = new Picture()
    picture.once('loaded', this, () => {
      if (clip.destroyed) return
      place(picture)
      clip.replaceWith(picture)
      picture.scale(0)
      tweens.to(picture, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut' })
    })
    picture.skin = path
  }
}

/** Whether the pet has nobody beside it: a clip names what belongs to a companion, and what takes its place. */
function isAlone(): boolean {
  const { curNpc, npcpetBodyInfo } = NpcManager.getInstance()
  return !curNpc && !npcpetBodyInfo
}
