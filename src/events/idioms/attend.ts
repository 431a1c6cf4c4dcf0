import type { EEvent } from '../../core/EEvent.ts'
import type { Method } from '../../engine/index.ts'
import type { Act } from '../../sim/Act.ts'

/** Answers some events until the slot is freed, or until the act ends. */
export function attend(act: Act, slot: unknown, answers: { readonly [Name in EEvent]?: Method }): void {
  const each = Object.entries(answers)
  act.hold(slot, () => {
    for (const [name, answer] of each) act.removeListner(name, act, answer)
  })
  for (const [name, answer] of each) act.registerListener(name, act, answer)
}
