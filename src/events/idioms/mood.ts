import { EEvent } from '../../core/EEvent.ts'
import { fire } from '../../core/fire.ts'
import { EggData } from '../../data/EggData.ts'
import { above } from '../../sim/above.ts'

/** Cheers the pet up and says so. Gives the points that it really gained: it is never more than happy. */
export function raiseMood(points: number): number {
  const pet = EggData.petInfo
  const gained = Math.min(points, 100 - pet.mood)
  pet.mood += gained
  above.board().InitHeartHintShow(`心情+${points}`, 'heart')
  fire(EEvent.PET_INFO_CHANGE_MOOD)
  fire(EEvent.PET_MOOD_ADD, gained)
  return gained
}
