import type { Method } from '../Emitter.ts'
import { reportMissing } from '../faults.ts'
import type { SkeletonClip, SkeletonDocument } from '../formats.ts'
import { Texture } from '../Loader.ts'
import { loader, players } from '../runtime.ts'
import { lastFrame, makeRig, type Pose, poseAt, type Rig, restPose, slotMatrices } from '../skeletonPose.ts'
import { Box, isDrawn } from './Box.ts'
import { Picture } from './Picture.ts'

const framesPerMillisecond = 24 / 1000

/**
 * A skeleton file that is in: any number of figures can be made from it. Its pictures live until it has been destroyed
 * and the last figure that shows them is gone.
 */
export class SkeletonTemplate {
  readonly rig: Rig
  private readonly pictures = new Map<string, Texture>()

  private constructor(
    readonly path: string,
    document: SkeletonDocument,
    texture: Texture,
  ) {
    this.rig = makeRig(document)
    for (const [name, frame] of Object.entries(document.frames)) {
      this.pictures.set(name, new Texture(`${path}:${name}`, texture.source, frame))
    }
  }

  /** Answers null when the file or its texture cannot be read or understood. */
  static load(path: string, caller: object, ready: Method): void {
    const image = path.replace(/\.sk$/, '.png')
    loader.load([path, image], { complete: () => ready.call(caller, SkeletonTemplate.parse(path, image)) })
  }

  private static parse(path: string, image: string): SkeletonTemplate | null {
    const document = loader.get<SkeletonDocument>(path)
    const texture = loader.texture(image)
    if (!document || !texture) return null
    try {
      return new SkeletonTemplate(path, document, texture)
    } catch (error) {
      reportMissing(`${path}: ${error}`)
      return null
    }
  }

  picture(name: string): Texture | null {
    return this.pictures.get(name) ?? null
  }

  create(): Skeleton {
    const skeleton = new Skeleton()
    skeleton.wear(this)
    return skeleton
  }

  /** Lets the files go. Figures that were made from them stay whole. */
  destroy(): void {
    loader.release(this.path)
    loader.release(this.path.replace(/\.sk$/, '.png'))
  }
}

/**
 * A figure on its bones, standing with its feet at the node's origin. A clip begins from wherever the figure is, and its
 * last pose stays. Fires "complete" when a clip has ended.
 */
export class Skeleton extends Box {
  template: SkeletonTemplate | null = null
  private slots: Picture[] = []
  private pose: Pose | null = null
  private from: Pose | null = null
  private matrices = new Float32Array(0)
  private playing: SkeletonClip | null = null
  private frame = 0
  private looping = false
  private requested = ''
  /** What was asked for while the file was still on its way. */
  private waiting: (() => void)[] = []

  /** Path of the skeleton file, for figures that stand in a view. */
  get source(): string {
    return this.requested
  }
  set source(path: string) {
    this.requested = path
    SkeletonTemplate.load(path, this, (template: SkeletonTemplate | null) => {
      if (template && path === this.requested && !this.destroyed) this.wear(template)
    })
  }

  /** Takes on the bones, slots and pictures of a template. */
  wear(template: SkeletonTemplate): void {
    for (const slot of this.slots) slot.destroy()
    const { rig } = template
    this.template = template
    this.pose = restPose(rig)
    this.from = restPose(rig)
    this.matrices = new Float32Array(rig.document.slots.length * 6)
    this.slots = rig.document.slots.map(({ name, picture }) => {
      const slot = new Picture()
      slot.name = name
      this.addChild(slot)
      slot.texture = template.picture(picture)
      return slot
    })
    this.place()
    const waiting = this.waiting
    this.waiting = []
    for (const run of waiting) run()
  }

  /** Plays a clip by name or index, from its beginning also when it is playing already. */
  play(clip: string | number, loop = false): void {
    const { template } = this
    if (!template || !this.pose || !this.from) {
      this.waiting.push(() => this.play(clip, loop))
      return
    }
    const { clips } = template.rig.document
    const found = typeof clip === 'number' ? clips[clip] : template.rig.clips.get(clip)
    if (!found) {
      reportMissing(`clip ${clip} of ${template.path}`)
      return
    }
    this.from.bones.set(this.pose.bones)
    this.from.slots.set(this.pose.slots)
    this.playing = found
    this.frame = 0
    this.looping = loop
    players.add(this)
    this.place()
  }

  /** Freezes the figure as it stands. */
  stop(): void {
    this.playing = null
    players.remove(this)
  }

  get isPlaying(): boolean {
    return this.playing !== null
  }

  /** Dresses a slot in another picture, centred on the same point; null leaves it bare. */
  setSlot(name: string, texture: Texture | null): void {
    if (!this.template) {
      this.waiting.push(() => this.setSlot(name, texture))
      return
    }
    const slot = this.slots.find((each) => each.name === name)
    if (!slot) return
    slot.texture = texture
    this.place()
  }

  advance(milliseconds: number): void {
    const clip = this.playing
    if (!clip) return
    this.frame += milliseconds * framesPerMillisecond
    const end = lastFrame(clip)
    const ended = this.frame >= end
    if (ended && this.looping && end > 0) this.frame %= end
    this.place()
    if (!ended) return
    if (!this.looping) this.stop()
    this.emit('complete')
  }

  protected override release(): void {
    this.stop()
    this.waiting = []
  }

  private place(): void {
    const { template, pose, from, matrices } = this
    if (!template || !pose || !from || !isDrawn()) return
    if (this.playing) poseAt(template.rig, this.playing, this.frame, from, pose)
    slotMatrices(template.rig, pose, matrices)
    for (const [index, slot] of this.slots.entries()) {
      slot.alpha = pose.slots[index] as number
      if (slot.alpha === 0 || !slot.texture) continue
      const at = index * 6
      const a = matrices[at] as number
      const b = matrices[at + 1] as number
      const c = matrices[at + 2] as number
      const d = matrices[at + 3] as number
      // the matrix places the picture's centre
      const left = slot.texture.width / 2
      const top = slot.texture.height / 2
      const tx = (matrices[at + 4] as number) - a * left - c * top
      const ty = (matrices[at + 5] as number) - b * left - d * top
      slot.matrix = { a, b, c, d, tx, ty }
    }
  }
}
