import { BoardUI } from '../../../Board/BoardUI.ts'
import { EEvent } from '../../../core/EEvent.ts'
import type { Method } from '../../../engine/index.ts'
import type { EventBase } from '../../../sim/EventBase.ts'
import { refresh } from '../../idioms/index.ts'

/**
 * The board sells all the sleep that the pet lacks, wherever it shows the speed-up button. Until the event ends, a paid one is
 * delivered here, and the offer goes with the event; `then` follows.
 */
export function deliverSleep(event: EventBase, reason: string, then: Method): void {
  event.hold('sleep for jewels', () => BoardUI.instance.CloseAdNGoldSelectBoxLogic())
  event.registerListener(EEvent.AdNGold_OK_FINISH, event, () => {
    const board = BoardUI.instance
    board.CloseAdNGoldSelectBoxLogic()
    board.hideTimeBtn()
    refresh(event, reason, then)
  })
}
