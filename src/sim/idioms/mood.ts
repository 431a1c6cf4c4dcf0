import { fire } from '../../core/fire.ts'
import { changeMood } from '../../data/rules/needs.ts'
import { above } from '../above.ts'

/** Cheers the pet up and says so. Gives the points that it really gained: it is never more than happy. */
export function raiseMood(points: number): number {
  const gained = changeMood(points)
  above.board().InitHeartHintShow(`心情+${points}`, 'heart')
  fire('PET_INFO_CHANGE_MOOD')
  fire('PET_MOOD_ADD', gained)
  return gained
}
