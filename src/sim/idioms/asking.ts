import type { AdNGoldSelectBoxType } from '../../core/AdNGoldSelectBoxType.ts'
import type { Signal } from '../../core/Payloads.ts'
import { onRunEnd } from '../../core/run.ts'
import type { Method } from '../../engine/index.ts'
import type { Act } from '../Act.ts'
import { above } from '../above.ts'

/** Ends the question that stands there now. */
let overtake = () => {}

onRunEnd(() => {
  overtake = () => {}
})

/**
 * Has the pet ask for something that an ad or some jewels bring about. `paid` is what its box announces then; anything else
 * is a no. The box has room for one question: whoever still waits for the answer to an earlier one hears a no, and never
 * takes the answer to this one for its own.
 */
export function ask(act: Act, kind: AdNGoldSelectBoxType, paid: Signal, then: Method, declined?: Method): void {
  overtake()
  const question = {}
  const refuse = () => {
    overtake = () => {}
    act.free(question)
    declined?.call(act)
  }
  const accept = () => {
    overtake = () => {}
    act.free(question)
    then.call(act)
  }
  act.attend(question, { [paid]: accept, CLOSE_ADNGOLDSELECTBOX_BOX_CLICK: refuse })
  overtake = refuse
  above.board().ShowAdNGoldSelectBoxLogic(kind)
}

/** Has the pet thank for it, and goes on when the player has read that. */
export function thank(act: Act, kind: AdNGoldSelectBoxType, then: Method): void {
  act.once('CLOSE_ADNGOLDSELECTBOX_BOX_CLICK', then)
  above.board().ShowAdNGoldSelectBoxLogic(kind)
}
