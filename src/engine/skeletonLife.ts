// What a figure does by itself, whatever it plays: it breathes, blinks now and then, and its loose parts arrive late and
// swing past where they belong. All of it is added to the pose that a clip gives, and nothing of it stays in there.
import type { BonePose, SkeletonLife } from './formats.ts'
import { BONE, type Pose, type Rig } from './skeletonPose.ts'

/** How a loose part is drawn to its place, and slowed down on the way: it swings about twice a second. */
const pull = 170
const drag = 8
/** Radians. */
const widest = 0.55
/** Milliseconds. */
const breathing = 3400
const lids = 110
const shortest = 2000
const longest = 5000
const longestStep = 16
const mostAtOnce = 1000

/** A document's life, with places in the arrays of poses instead of names. */
interface Plan {
  loose: { bone: number; x: number; y: number }[]
  breath: { at: number; by: number; scales: boolean }[]
  /** The slot with the open eyes, and the one that is shown in its place. */
  blink: [open: number, closed: number][]
}

const fields = ['x', 'y', 'rotation', 'scaleX', 'scaleY'] as const satisfies readonly (keyof BonePose)[]
const plans = new WeakMap<Rig, Plan>()

function planOf(rig: Rig, { loose, breath, blink }: SkeletonLife): Plan {
  const known = plans.get(rig)
  if (known) return known
  const bone = (name: string) => rig.boneIndex.get(name) ?? -1
  const slot = (name: string) => rig.slotIndex.get(name) ?? -1
  const plan: Plan = {
    loose: Object.entries(loose).map(([name, [x, y]]) => ({ bone: bone(name), x, y })),
    breath: Object.entries(breath).flatMap(([name, pose]) =>
      fields.flatMap((field, index) => {
        const by = pose[field]
        return by === undefined ? [] : [{ at: bone(name) * BONE + index, by, scales: index > 2 }]
      }),
    ),
    blink: Object.entries(blink).map(([open, closed]) => [slot(open), slot(closed)]),
  }
  plans.set(rig, plan)
  return plan
}

/** Every figure begins elsewhere, so that a crowd does not blink as one. */
let born = 0

export class Life {
  private readonly plan: Plan
  private readonly shown: Float32Array
  /** Of each loose bone: how far it is off, how fast it swings, and where its weight would have been. */
  private readonly swings: Float32Array
  private clock: number
  private nextBlink: number
  private driftX = 0
  private driftY = 0
  private fresh = true

  constructor(
    private readonly rig: Rig,
    life: SkeletonLife,
  ) {
    this.plan = planOf(rig, life)
    this.shown = new Float32Array(rig.rest.bones.length)
    this.swings = new Float32Array(this.plan.loose.length * 4)
    this.clock = (born++ * 1237) % longest
    this.nextBlink = this.clock + this.pause()
  }

  /** The figure was carried along, in its own units: what hangs loosely stays behind. */
  carry(x: number, y: number): void {
    this.driftX += x
    this.driftY += y
  }

  get blinks(): boolean {
    return this.clock >= this.nextBlink
  }

  /** Slots by the slot that is shown in their place while the figure blinks. */
  get lids(): readonly [open: number, closed: number][] {
    return this.plan.blink
  }

  /** The bones of a pose with the breath in them. */
  breathe(pose: Readonly<Pose>, milliseconds: number): Float32Array {
    this.clock += milliseconds
    if (this.clock > this.nextBlink + lids) this.nextBlink = this.clock + this.pause()
    const full = 0.5 - 0.5 * Math.cos((this.clock / breathing) * 2 * Math.PI)
    this.shown.set(pose.bones)
    for (const { at, by, scales } of this.plan.breath) {
      const value = this.shown[at] as number
      this.shown[at] = scales ? value * (1 + (by - 1) * full) : value + by * full
    }
    return this.shown
  }

  /** Turns the loose bones in the matrices of all bones. None of them carries another one. */
  swing(milliseconds: number): void {
    const { matrices } = this.rig
    const { swings, driftX, driftY, fresh } = this
    const time = Math.min(milliseconds, mostAtOnce)
    const steps = Math.ceil(time / longestStep)
    const step = time / steps / 1000
    for (let index = 0; index < this.plan.loose.length; index++) {
      const { bone, x, y } = this.plan.loose[index] as Plan['loose'][number]
      const m = bone * 6
      const a = matrices[m] as number
      const b = matrices[m + 1] as number
      const c = matrices[m + 2] as number
      const d = matrices[m + 3] as number
      // the way from the joint to the weight, and how far the weight would have gone with the pose
      const armX = a * x + c * y
      const armY = b * x + d * y
      const tipX = armX + (matrices[m + 4] as number)
      const tipY = armY + (matrices[m + 5] as number)
      const s = index * 4
      const goneX = fresh ? 0 : tipX - (swings[s + 2] as number) + driftX
      const goneY = fresh ? 0 : tipY - (swings[s + 3] as number) + driftY
      swings[s + 2] = tipX
      swings[s + 3] = tipY
      let angle = (swings[s] as number) - (armX * goneY - armY * goneX) / (armX * armX + armY * armY)
      let speed = swings[s + 1] as number
      angle = Math.max(-widest, Math.min(widest, angle))
      for (let count = 0; count < steps; count++) {
        speed -= (pull * angle + drag * speed) * step
        angle += speed * step
      }
      swings[s] = angle
      swings[s + 1] = speed
      const cos = Math.cos(angle)
      const sin = Math.sin(angle)
      matrices[m] = a * cos + c * sin
      matrices[m + 1] = b * cos + d * sin
      matrices[m + 2] = c * cos - a * sin
      matrices[m + 3] = d * cos - b * sin
    }
    this.fresh = false
    this.driftX = 0
    this.driftY = 0
  }

  /** Until the next blink, never the same twice in a row. */
  private pause(): number {
    const share = (this.clock * 0.000618 + born * 0.382) % 1
    return shortest + share * (longest - shortest)
  }
}
