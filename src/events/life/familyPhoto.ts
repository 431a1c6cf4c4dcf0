import type { Method } from '../../engine/index.ts'
import { above } from '../../sim/above.ts'
import type { EventBase } from '../../sim/EventBase.ts'

/** Loads the camera ahead, so that it is there at the right moment. */
export function bringCamera(event: EventBase): void {
  const board = above.board()
  event.hold('camera', () => {
    board.ClosePhotoImageBox()
    board.CloseCamerBox()
  })
  board.InitCameraBox()
  board.InitPhotoImageBox()
}

/** Takes a photo of the whole family at the moment that a timeline marks. `then` follows when the player has put it away. */
export function awaitFamilyPhoto(event: EventBase, then: Method): void {
  const onTag = (tag: string) => {
    if (tag !== '#shoot') return
    event.removeListner('PET_ANIMATION_TAG', event, onTag)
    event.shoot(then, true)
  }
  event.registerListener('PET_ANIMATION_TAG', event, onTag)
}
