import { AwardObjectInfo } from '../../../core/AwardObjectInfo.ts'
import type { LevelData } from '../../../data/records.ts'

/** What a level brings, so many times: coins or jewels, never both. */
export function levelAward({ money, gold }: LevelData, times = 1): AwardObjectInfo {
  return money > 0 ? new AwardObjectInfo('money', money * times) : new AwardObjectInfo('gold', gold * times)
}
