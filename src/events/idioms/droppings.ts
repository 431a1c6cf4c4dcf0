import { EEvent } from '../../core/EEvent.ts'
import { fire } from '../../core/fire.ts'
import { DataManager } from '../../data/DataManager.ts'
import type { Act } from '../../sim/Act.ts'

/** Coins for a clean floor. */
const REWARD = 3

/** While the act runs, the player can pick up what lies about. */
export function pickUpDroppings(act: Act): void {
  act.registerListener(EEvent.SHIT_CLICK, act, (place: number) => {
    act.bgManager.HideShitBox(place)
    DataManager.getInstance().setPlayerMoney(REWARD, '捡大便')
    fire(EEvent.SHOW_MONEY_BOX, REWARD)
  })
}
