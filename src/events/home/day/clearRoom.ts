import { Place } from '../../../core/Place.ts'
import { above } from '../../../sim/above.ts'
import type { EventBase } from '../../../sim/EventBase.ts'
import { hideControls, lockGauges } from '../../../sim/idioms/index.ts'

/** Until the event ends, nothing is in the way of a talk with the pet: no dirt, no buttons and no gauges but the coins. */
export function clearRoom(event: EventBase): void {
  const board = above.board()
  event.hold('room', () => {
    event.bgManager.showPlace(Place.Home)
    board.ShowBottonInfoBox()
  })
  event.bgManager.showPlace(Place.HomeClean)
  board.showMoneyTopDisplay()
  board.HideBottonInfoBox()
  hideControls()
  lockGauges(event)
}
