import type { PetBodyInfo } from '../../../data/PetBodyInfo.ts'
import type { PetData } from '../../../data/records.ts'
import { SkeletonManager } from '../../../sim/SkeletonManager.ts'
import type { Look } from './PetFigure.ts'

/** A pet put together from body parts. */
export const lookOfBody = (body: PetBodyInfo): Look => ({
  path: body.spinePath,
  dress: (skeleton, tag) => SkeletonManager.getInstance().NpcAdultSkeleton(skeleton, body, tag),
})

/** A figure of its own, without what it can wear. */
export const bareLook = (path: string): Look => ({
  path,
  dress: (skeleton, tag) => SkeletonManager.getInstance().NonePetCloNThingSkeleton(skeleton, tag),
})

/** A kind of pet as everybody knows it. */
export const lookOfKind = (kind: PetData): Look =>
  kind.bodys.length > 0 ? lookOfBody(kind.getBodyInfo()) : bareLook(kind.spinePath)

/** As a friend's phone tells it. Young pets have what they can wear on their own figure. */
export function lookOfFriend(body: PetBodyInfo): Look {
  const { spinePath: path, bodyId, clothsId, thingId } = body
  if (bodyId !== -1) return lookOfBody(body)
  return clothsId === -1 && thingId === -1 ? bareLook(path) : { path }
}
