import { BoardUI } from '../../../Board/BoardUI.ts'
import { AdNGoldSelectBoxType } from '../../../core/AdNGoldSelectBoxType.ts'
import { EEvent } from '../../../core/EEvent.ts'
import { fire } from '../../../core/fire.ts'
import { changeNeeds } from '../../../data/rules/needs.ts'
import { type Method, timers } from '../../../engine/index.ts'
import type { Act } from '../../../sim/Act.ts'
import { raiseMood } from '../../idioms/index.ts'
import { showHints } from './showHints.ts'

/**
 * Offers to make a hungry pet full and happy at once, for an ad or for jewels. `then` follows either way, when the player has
 * seen what came of it.
 */
export function offerFullMeal(act: Act, then: Method): void {
  const board = BoardUI.instance
  act.once(EEvent.CLOSE_ADNGOLDSELECTBOX_BOX_CLICK, () => {
    act.free(EEvent.AdNGold_OK_FULL_FEED_FINISH)
    then.call(act)
  })
  act.once(EEvent.AdNGold_OK_FULL_FEED_FINISH, () => {
    act.free(EEvent.CLOSE_ADNGOLDSELECTBOX_BOX_CLICK)
    board.CloseAdNGoldSelectBoxLogic()
    raiseMood(100)
    changeNeeds({ feed: 100 })
    fire(EEvent.PET_INFO_CHANGE_FEED)
    timers.once(showHints([null, { text: '饱食+100', kind: 'feed' }]), act, then)
  })
  board.ShowAdNGoldSelectBoxLogic(AdNGoldSelectBoxType.FullFeed)
}
