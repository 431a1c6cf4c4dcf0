// Where the bones of a skeleton are at a moment of a clip: plain arithmetic on typed arrays, shared by the skeleton
// player, the content tools and the tests.
//
//   const rig = makeRig(document)                      // once a document
//   const pose = restPose(rig), from = restPose(rig)   // once a figure
//   from.bones.set(pose.bones)                         // when a clip begins: remember where the figure stands
//   poseAt(rig, rig.clips.get('happy1')!, frame, from, pose)   // every tick; frames may be fractions
//   slotMatrices(rig, pose, matrices)                  // then six numbers a slot, and pose.slots[i] is its alpha
//
// A clip melts out of the pose that stood when it began: its first key is reached from `from`, each later key from the
// key before. What a key does not name goes back to rest. Positions and rotations of a key are added to the rest pose,
// scales multiply it. Slot alphas belong to the way towards their key, so a face changes with the first frame of a
// clip. After the last key the figure stays as it is. Nothing here allocates but `makeRig` and `restPose`; a clip's
// keys are laid out when it is first played.
import { ease } from './ease.ts'
import type { SkeletonClip, SkeletonDocument, SkeletonKey } from './formats.ts'

/** x, y, rotation, scaleX, scaleY of every bone, relative to its parent. */
const BONE = 5

export interface Pose {
  bones: Float32Array
  /** Alpha of every slot, in drawing order. */
  slots: Float32Array
}

export interface Rig {
  readonly document: Omit<SkeletonDocument, 'frames'>
  readonly rest: Readonly<Pose>
  readonly clips: ReadonlyMap<string, SkeletonClip>
  readonly slotIndex: ReadonlyMap<string, number>
  readonly boneIndex: ReadonlyMap<string, number>
  readonly parents: Int16Array
  readonly slotBones: Int16Array
  readonly poses: Map<SkeletonKey, Pose>
  readonly matrices: Float32Array
}

/** Reads a document once; a bone or slot that names an unknown bone is an error of the document. */
export function makeRig(document: Omit<SkeletonDocument, 'frames'>): Rig {
  const { bones, slots, clips } = document
  const boneIndex = new Map(bones.map((bone, index) => [bone.name, index]))
  const find = (name: string, limit: number): number => {
    const index = boneIndex.get(name)
    if (index === undefined || index >= limit) throw new Error(`skeleton: bone "${name}" is missing or stands too late`)
    return index
  }
  const rest: Pose = { bones: new Float32Array(bones.length * BONE), slots: new Float32Array(slots.length) }
  bones.forEach(({ x, y, rotation = 0, scaleX = 1, scaleY = 1 }, index) => {
    rest.bones.set([x, y, rotation, scaleX, scaleY], index * BONE)
  })
  slots.forEach(({ alpha = 1 }, index) => {
    rest.slots[index] = alpha
  })
  return {
    document,
    rest,
    clips: new Map(clips.map((clip) => [clip.name, clip])),
    slotIndex: new Map(slots.map((slot, index) => [slot.name, index])),
    boneIndex,
    parents: Int16Array.from(bones, ({ parent }, index) => (parent === undefined ? -1 : find(parent, index))),
    slotBones: Int16Array.from(slots, ({ bone }) => find(bone, bones.length)),
    poses: new Map(),
    matrices: new Float32Array(bones.length * 6),
  }
}

/** A new pose with the figure at rest. */
export const restPose = (rig: Rig): Pose => ({ bones: rig.rest.bones.slice(), slots: rig.rest.slots.slice() })

/** The frame on which a clip comes to rest. */
export const lastFrame = (clip: SkeletonClip): number => clip.keys[clip.keys.length - 1]?.frame ?? 0

/** Writes the pose at a frame of a clip into `out`. `from` is the pose that stood when the clip began, never `out`. */
export function poseAt(rig: Rig, clip: SkeletonClip, frame: number, from: Readonly<Pose>, out: Pose): void {
  let before = from
  let start = 0
  for (const key of clip.keys) {
    const target = keyPose(rig, key)
    out.slots.set(target.slots)
    if (frame < key.frame) {
      const share = ease[key.ease ?? 'linearNone']((frame - start) / (key.frame - start))
      for (let index = 0; index < out.bones.length; index++) {
        const value = before.bones[index] as number
        out.bones[index] = value + ((target.bones[index] as number) - value) * share
      }
      return
    }
    before = target
    start = key.frame
  }
  out.bones.set(before.bones)
}

/** Writes six numbers a slot (a, b, c, d, tx, ty) that place its picture's centre in the figure's own space. */
export function slotMatrices(rig: Rig, pose: Readonly<Pose>, out: Float32Array): void {
  const { parents, matrices, slotBones, document } = rig
  for (let bone = 0; bone < parents.length; bone++) {
    const at = bone * BONE
    place(
      matrices,
      (parents[bone] as number) * 6,
      matrices,
      bone * 6,
      pose.bones[at] as number,
      pose.bones[at + 1] as number,
      pose.bones[at + 2] as number,
      pose.bones[at + 3] as number,
      pose.bones[at + 4] as number,
    )
  }
  for (let slot = 0; slot < slotBones.length; slot++) {
    const { x, y, rotation = 0 } = document.slots[slot] as (typeof document.slots)[number]
    place(matrices, (slotBones[slot] as number) * 6, out, slot * 6, x, y, rotation, 1, 1)
  }
}

/** out[to] = parents[parent] * (move, turn, scale); a negative parent is the figure's own space. */
function place(
  parents: Float32Array,
  parent: number,
  out: Float32Array,
  to: number,
  x: number,
  y: number,
  rotation: number,
  scaleX: number,
  scaleY: number,
): void {
  const angle = (rotation * Math.PI) / 180
  const cos = Math.cos(angle)
  const sin = Math.sin(angle)
  const root = parent < 0
  const a = root ? 1 : (parents[parent] as number)
  const b = root ? 0 : (parents[parent + 1] as number)
  const c = root ? 0 : (parents[parent + 2] as number)
  const d = root ? 1 : (parents[parent + 3] as number)
  out[to] = (a * cos + c * sin) * scaleX
  out[to + 1] = (b * cos + d * sin) * scaleX
  out[to + 2] = (c * cos - a * sin) * scaleY
  out[to + 3] = (d * cos - b * sin) * scaleY
  out[to + 4] = a * x + c * y + (root ? 0 : (parents[parent + 4] as number))
  out[to + 5] = b * x + d * y + (root ? 0 : (parents[parent + 5] as number))
}

/** A key laid out over all bones and slots, made once. */
function keyPose(rig: Rig, key: SkeletonKey): Pose {
  const known = rig.poses.get(key)
  if (known) return known
  const pose = restPose(rig)
  for (const [name, { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 }] of Object.entries(key.bones)) {
    const index = rig.boneIndex.get(name)
    if (index === undefined) continue
    const at = index * BONE
    pose.bones[at] = (pose.bones[at] as number) + x
    pose.bones[at + 1] = (pose.bones[at + 1] as number) + y
    pose.bones[at + 2] = (pose.bones[at + 2] as number) + rotation
    pose.bones[at + 3] = (pose.bones[at + 3] as number) * scaleX
    pose.bones[at + 4] = (pose.bones[at + 4] as number) * scaleY
  }
  for (const [name, alpha] of Object.entries(key.slots ?? {})) {
    const index = rig.slotIndex.get(name)
    if (index !== undefined) pose.slots[index] = alpha
  }
  rig.poses.set(key, pose)
  return pose
}
