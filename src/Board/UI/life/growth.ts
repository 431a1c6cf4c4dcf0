// How long the pet still takes to grow.
import { now } from '../../../data/clock.ts'
import { EggData } from '../../../data/EggData.ts'
import { stageTime } from '../../../data/rules/growing.ts'

interface GrowthWait {
  /** Milliseconds until it grows; 0 or less when it is due. */
  left: number
  /** Milliseconds that the whole stage takes. */
  whole: number
}

/** Null for a pet that does not grow by waiting. */
export function growthWait(): GrowthWait | null {
  const seconds = stageTime()
  if (seconds === null) return null
  const whole = seconds * 1000
  return { whole, left: EggData.petInfo.upgradeDate.getTime() + whole - now().getTime() }
}
