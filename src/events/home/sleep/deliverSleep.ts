import type { Method } from '../../../engine/index.ts'
import { above } from '../../../sim/above.ts'
import type { EventBase } from '../../../sim/EventBase.ts'
import { refresh } from '../../../sim/idioms/index.ts'

/**
 * The board sells all the sleep that the pet lacks, wherever it shows the speed-up button. Until the event ends, a paid one is
 * delivered here, and the offer goes with the event; `then` follows.
 */
export function deliverSleep(event: EventBase, reason: string, then: Method): void {
  event.hold('sleep for jewels', () => above.board().CloseAdNGoldSelectBoxLogic())
  event.registerListener('AdNGold_OK_FINISH', event, () => {
    const board = above.board()
    board.CloseAdNGoldSelectBoxLogic()
    board.hideTimeBtn()
    refresh(event, reason, then)
  })
}
