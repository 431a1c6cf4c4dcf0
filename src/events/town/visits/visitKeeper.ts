import { NPCAnimationType } from '../../../animation/npcKeys.ts'
import { AnimationType } from '../../../animation/petKeys.ts'
import type { Method } from '../../../engine/index.ts'
import type { EventBase } from '../../../sim/EventBase.ts'
import { type Trip, walkTo } from '../../../sim/idioms/index.ts'

/** The pet walks to a place in town and comes in, where the keeper waits; `then` follows when they stand face to face. */
export function visitKeeper(event: EventBase, trip: Trip & { keeper: number }, then: Method): void {
  const { petManager, bgManager, npcManager } = event
  event.hold('keeper', () => npcManager.hideNpc())
  walkTo(event, trip, () => {
    bgManager.showPlace(trip.inside)
    npcManager.showNpc(trip.keeper)
    event.loop(npcManager, NPCAnimationType.HappyLeft)
    event.play(petManager, AnimationType.EnterRight, () => {
      event.loop(petManager, AnimationType.NormalRight)
      then.call(event)
    })
  })
}
