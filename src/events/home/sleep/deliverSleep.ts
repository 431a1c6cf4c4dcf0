import type { Method } from '../../../engine/index.ts'
import { above } from '../../../sim/above.ts'
import type { EventBase } from '../../../sim/EventBase.ts'
import { refresh } from '../../../sim/idioms/index.ts'

/**
 * The board sells all the sleep that the pet lacks, wherever it shows the speed-up button. Until the event ends, a paid one is
 * delivered here, and `then` follows. The offer itself stays until it is answered: the event after this one delivers too.
 */
export function deliverSleep(event: EventBase, reason: string, then: Method): void {
  event.registerListener('AdNGold_OK_FINISH', event, () => {
    const board = above.board()
    board.CloseAdNGoldSelectBoxLogic()
    board.hideTimeBtn()
    refresh(event, reason, then)
  })
}
