import { AdNGoldSelectBoxType } from '../../../core/AdNGoldSelectBoxType.ts'
import { fire } from '../../../core/fire.ts'
import { changeNeeds } from '../../../data/rules/needs.ts'
import { type Method, timers } from '../../../engine/index.ts'
import type { Act } from '../../../sim/Act.ts'
import { above } from '../../../sim/above.ts'
import { raiseMood } from '../../../sim/idioms/index.ts'
import { showHints } from './showHints.ts'

/**
 * Offers to make a hungry pet full and happy at once, for an ad or for jewels. `then` follows either way, when the player has
 * seen what came of it.
 */
export function offerFullMeal(act: Act, then: Method): void {
  const board = above.board()
  act.once('CLOSE_ADNGOLDSELECTBOX_BOX_CLICK', () => {
    act.free('AdNGold_OK_FULL_FEED_FINISH')
    then.call(act)
  })
  act.once('AdNGold_OK_FULL_FEED_FINISH', () => {
    act.free('CLOSE_ADNGOLDSELECTBOX_BOX_CLICK')
    board.CloseAdNGoldSelectBoxLogic()
    raiseMood(100)
    changeNeeds({ feed: 100 })
    fire('PET_INFO_CHANGE_FEED')
    timers.once(showHints([null, { text: '饱食+100', kind: 'feed' }]), act, then)
  })
  board.ShowAdNGoldSelectBoxLogic(AdNGoldSelectBoxType.FullFeed)
}
