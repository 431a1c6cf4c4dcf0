import { EEvent } from '../../core/EEvent.ts'
import { fire } from '../../core/fire.ts'
import { DataManager } from '../../data/DataManager.ts'
import { DROPPING } from '../../data/rules/awards.ts'
import type { Act } from '../../sim/Act.ts'

/** While the act runs, the player can pick up what lies about. */
export function pickUpDroppings(act: Act): void {
  act.registerListener(EEvent.SHIT_CLICK, act, (place: number) => {
    act.bgManager.HideShitBox(place)
    DataManager.getInstance().setPlayerMoney(DROPPING, '捡大便')
    fire(EEvent.SHOW_MONEY_BOX, DROPPING)
  })
}
