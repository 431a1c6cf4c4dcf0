// What is bought for jewels and is no goods. It is the player's in the step that takes the price, and is never sold twice; false
// when there are too few jewels.

import type { PetData, PhotoData } from '../records.ts'
import { IsPetHintUnlock, UnlockPetHint } from './collection.ts'
import { IsTimeToUpgradeType, setTimeToUpgrade } from './growing.ts'
import { IsGetHint, setAwardHint } from './offers.ts'
import { type Price, pay, prices } from './prices.ts'

/** How a moment of the album comes about. */
export function buyPhotoHint({ id }: PhotoData): boolean {
  if (!IsGetHint(id) && !pay(prices.photoHint, '钻石恢复')) return false
  setAwardHint(id)
  return true
}

/** How a kind of pet comes about. */
export function buyKindHint({ id }: PetData): boolean {
  if (!IsPetHintUnlock(id) && !pay(prices.kindHint, '解锁提示')) return false
  UnlockPetHint(id)
  return true
}

/** The pet is ready for its next stage at once. One that has become so meanwhile costs nothing more. */
export function endStage(price: Price): boolean {
  if (!IsTimeToUpgradeType() && !pay(price, '加速成长')) return false
  setTimeToUpgrade()
  return true
}
