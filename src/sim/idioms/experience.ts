import { DataManager } from '../../data/DataManager.ts'
import type { Method } from '../../engine/index.ts'
import type { Act } from '../Act.ts'

/**
 * Grants experience and goes on when the player has seen a new level, if it brings one. Without one, `then` runs inside the
 * call. Only gains with a reason are reported.
 */
export function gainExperience(act: Act, amount: number, reason: string | undefined, then: Method): void {
  act.once('PLAYER_LEVEL_CHANGE_FINISH', then)
  DataManager.getInstance().setPlayerExp(amount, reason)
}
