import { UtilManager } from '../../core/UtilManager.ts'
import { DataManager } from '../../data/DataManager.ts'
import { EggData } from '../../data/EggData.ts'
import type { Method } from '../../engine/index.ts'
import { host } from '../../hosts/index.ts'
import type { Act } from '../Act.ts'
import { above } from '../above.ts'

/** Asks a happy player for a rating, a few times in a game and only where there is a store; then the act goes on. */
export function askForRating(act: Act, text: string, then: Method): void {
  const data = DataManager.getInstance()
  if (!host().shell || !data.IsTimeToShowGoodRate()) {
    then.call(act)
    return
  }
  const answer = (yes: boolean) => () => {
    act.free('SELECT_BOX_YES')
    act.free('SELECT_BOX_NO')
    if (yes) {
      UtilManager.getInstance().DeviceCallRanke(EggData.playerInfo.goodrate)
      data.SetClickGoodRate()
    }
    act.free('rating')
    then.call(act)
  }
  act.once('SELECT_BOX_YES', answer(true))
  act.once('SELECT_BOX_NO', answer(false))
  act.hold('rating', () => above.board().CloseSelectBox())
  above.board().initNShowSelectBox(text, 'happy')
}
