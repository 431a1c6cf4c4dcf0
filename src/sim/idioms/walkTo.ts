import { NPCAnimationType } from '../../animation/npcKeys.ts'
import { AnimationType } from '../../animation/petKeys.ts'
import { fire } from '../../core/fire.ts'
import { PEvent } from '../../core/PEvent.ts'
import { Place } from '../../core/Place.ts'
import { DataManager } from '../../data/DataManager.ts'
import { EggData } from '../../data/EggData.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import type { Method } from '../../engine/index.ts'
import { above } from '../above.ts'
import type { EventBase } from '../EventBase.ts'

/** Passes of the walk before the place comes into sight. */
const WALK = 3

export interface Trip {
  /** Outside, where the pet arrives, and inside. */
  place: Place
  inside: Place
  /** Whoever keeps the place: the figure is loaded on the way. */
  keeper?: number
  /** How the pet comes in. */
  enter?: AnimationType
  /** The place comes into sight: whoever else belongs there arrives. */
  arrive?: Method
  /** What the player reads when the place cannot be had. */
  excuse?: string
  /** Only with all scenery on the device. */
  localOnly?: boolean
  /** A guest of the garden stays at home. */
  alone?: boolean
}

/**
 * The pet walks to a place in town while its pictures load, and goes in; `then` follows. A guest of the back garden comes
 * along. Without the pictures the pet goes home crying.
 */
export function walkTo(event: EventBase, trip: Trip, then: Method): void {
  const { petManager, bgManager, npcManager } = event
  const { place, inside, enter = AnimationType.Enter } = trip

  if (trip.keeper !== undefined) npcManager.loadNPC(trip.keeper)
  listenForPictures(event, trip)
  bgManager.loadImage([inside, place])
  bgManager.showPlace(Place.PassRoad)
  hideControls()
  const guest = trip.alone ? null : guestOfTheGarden()
  if (guest) {
    npcManager.showNpc(guest.npcId)
    event.loop(npcManager, NPCAnimationType.Walk)
  }

  const onPass = () => {
    if (!event.loadBg) {
      event.awaitPasses(petManager, AnimationType.Walk, 1, onPass)
      return
    }
    bgManager.showPlace(place)
    if (guest) event.play(npcManager, NPCAnimationType.ChongwuEnter)
    trip.arrive?.call(event)
    event.play(petManager, enter, then)
  }
  event.loop(petManager, AnimationType.Walk, WALK, onPass)
  lockGauges(event)
}

/** The gauges on the board start nothing until the event ends. */
export function lockGauges(event: EventBase): void {
  event.hold('gauges', () => fire('ANIMATION_EVENT_FINISH'))
  fire('ANIMATION_EVENT_START')
}

/** Notes on the event when the pictures of a place are in. Without them the pet goes home crying. */
export function listenForPictures(event: EventBase, { inside, localOnly, excuse }: Omit<Trip, 'place'>): void {
  const leave = () => {
    const text = excuse ?? '加载资源失败，请检查网络，或重新再试'
    fire('SHOW_TOAST', text)
    event.finishEventNSendNextEvent(PEvent.GoToHome, 'cry')
  }
  // other places are loaded ahead too, and everybody hears of them
  const fail = (places?: readonly Place[]) => {
    if (!places || places.includes(inside)) leave()
  }
  const finish = (places: readonly Place[]) => {
    if (!places.includes(inside)) return
    event.removeListner('LOAD_BG_IMAGE_FINISH', event, finish)
    event.removeListner('LOAD_BG_IMAGE_FAIL', event, fail)
    if (localOnly && !DataManager.getInstance().localLoadBg) leave()
    else event.loadBg = true
  }
  event.registerListener('LOAD_BG_IMAGE_FAIL', event, fail)
  event.registerListener('LOAD_BG_IMAGE_FINISH', event, finish)
}

/** The ways out of the room go until the pet is home again. */
export function hideControls(): void {
  const board = above.board()
  board.hideDoorBtn()
  board.hideLifeBtn()
  board.hideMenuBtn()
  board.HideOnlineBox()
}

function guestOfTheGarden() {
  const { placePetId } = EggData.playerInfo
  return placePetId === -1 ? null : LocalDataReader.getInstance().getChongwuDataById(placePetId)
}
