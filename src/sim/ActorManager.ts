import type { TimelineMap } from '../animation/keys.ts'
import { fire } from '../core/fire.ts'
import type { AnimationKey, Signal } from '../core/Payloads.ts'
import type { AnimationData } from '../data/records.ts'
import { type Box, reportMissing, type TimelinePlayer } from '../engine/index.ts'

export type Depths = Readonly<Record<string, number>>
export type Cues = Readonly<Record<string, (label: string) => void>>

/** The same for all actors: tags are for whoever listens, "^NAME" is the sound of that name. */
export const tag = (label: string): void => fire('PET_ANIMATION_TAG', label)
export const sound = (label: string): void => fire(label.replace('^', '') as Signal)

/**
 * Plays timelines on one actor of the board. A key's value names its row in the animation table and the event that is
 * fired at the end of every pass, with the value as payload.
 *
 * `InitPlayAnimation` puts the actor in place and `FrameForPlay` starts it, so that several actors can start together.
 */
export abstract class ActorManager<Key extends AnimationKey, View> {
  protected abstract readonly timelines: TimelineMap
  /** Where image animations stand: the timeline of the first part that the key contains. */
  protected abstract readonly imageTimelines: readonly (readonly [part: string, timeline: string])[]
  /** Among the actors of the board; higher is in front. */
  protected abstract readonly depth: number
  /** Endings of poses that bring the actor to another depth, in the order in which they are looked for. */
  protected abstract readonly depths: Depths
  /** Marks of labels that are no poses, in the order in which they are looked for, and what such a label does. */
  protected abstract readonly cues: Cues
  /** Rows that put the actor in place and add labels. */
  protected abstract rows(): ReadonlyMap<string, AnimationData>
  /** Shows a pose, or the like. */
  protected abstract draw(pose: string): void

  box!: Box
  view!: View
  curAnimation!: TimelinePlayer
  /** What was prepared last, until the end of its first pass. */
  curAniTpye: Key | null = null
  loop = false
  /** The last pass has ended. */
  complete = true
  zBoxOrder = 0

  /** Takes over the actor of a new board. Its view is the box's own script. */
  Init(box: Box, player: TimelinePlayer, view = box.scripts[0] as View): void {
    this.box = box
    this.view = view
    this.curAnimation = player
    player.target = box
    this.halt()
    this.zBoxOrder = box.zOrder = this.depth
  }

  /** Does nothing while the key plays its first pass. */
  PlayAnimation(key: Key, loop: boolean): void {
    if (key === this.curAniTpye) return
    this.InitPlayAnimation(key, loop)
    this.FrameForPlay()
  }

  InitPlayAnimation(key: Key, loop: boolean): void {
    this.StopAnimation()
    this.curAniTpye = key
    this.loop = loop
    this.complete = false
    const row = this.rows().get(key)
    if (row) this.box.pos(row.posx, row.posy)
    else reportMissing(`animation row ${key}`)
    this.curAnimation.timeline = this.timelineOf(key, row)
    // without a timeline the key still ends, or its event would wait for ever
    if (!this.curAnimation.document) reportMissing(`timeline of ${key}`)
    for (const [index, label] of row?.labels.entries() ?? [])
      this.curAnimation.addLabel(label, row?.labelTime[index] ?? 0)
    this.curAnimation.on('label', this, this.onLabel)
    this.curAnimation.on('complete', this, this.AnimationFinish, [key])
  }

  FrameForPlay(): void {
    this.curAnimation.play(0, this.loop)
  }

  /** Fires no completion. What was paused is over too. */
  StopAnimation(): void {
    this.curAnimation.stop()
    this.curAnimation.removeLabels()
    this.curAnimation.offAll(this)
  }

  AnimationFinish(key: Key): void {
    this.curAniTpye = null
    this.complete = true
    fire<AnimationKey>(key, key)
  }

  /** Stopped by a pause. */
  get resume(): boolean {
    return this.curAnimation.isPaused
  }

  pauseAnimation(): void {
    this.curAnimation.pause()
  }

  resumeAnimation(): void {
    if (this.resume) this.curAnimation.resume()
  }

  setZOrder(depth: number): void {
    if (depth === this.zBoxOrder) return
    this.zBoxOrder = this.box.zOrder = depth
    fire('TOYBOX_Z_ORDER_CHANGE')
  }

  onLabel(label: string): void {
    const mark = Object.keys(this.cues).find((each) => label.includes(each))
    if (mark) this.cues[mark]?.(label)
    else this.showPose(label)
  }

  protected showPose(label: string): void {
    const ending = Object.keys(this.depths).find((each) => label.includes(each)) ?? ''
    this.setZOrder(this.depths[ending] ?? this.depth)
    this.draw(label.replace(ending, ''))
  }

  /** Ends whatever plays, without its completion. */
  protected halt(): void {
    this.loop = false
    this.complete = true
    this.curAniTpye = null
    this.StopAnimation()
  }

  /** Rows with a type are image animations; one takes the place of its name's own timeline. */
  private timelineOf(key: Key, row: AnimationData | undefined): string {
    const place = row && row.type !== '' && this.imageTimelines.find(([part]) => key.includes(part))
    return (place ? place[1] : this.timelines[key]) ?? ''
  }
}
