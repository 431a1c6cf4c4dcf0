// The shared steps have moved to `src/sim/idioms/`; this is for code that is still on its way.
import type { Answers } from '../../core/Payloads.ts'
import type { Act } from '../../sim/Act.ts'

export * from '../../sim/idioms/index.ts'

export const attend = (act: Act, slot: unknown, answers: Answers): void => act.attend(slot, answers)
