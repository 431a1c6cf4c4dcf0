import { fire } from '../../../core/fire.ts'
import { changeNeeds, type Needs } from '../../../data/rules/needs.ts'
import { above } from '../../../sim/above.ts'

/** A lesson has the pet feel as it needs it, however long ago the last one was. */
export function setNeeds(needs: Partial<Needs>): void {
  changeNeeds(needs)
  fire('PET_INFO_CHANGE_FEED')
  fire('PET_INFO_CHANGE_MOOD')
  fire('PET_INFO_CHANGE_CESUO')
  if (needs.sleep !== undefined) fire('PET_INFO_CHANGE_SLEEP')
}

/** All that the player has got to know so far. */
export function showGauges(): void {
  const board = above.board()
  board.showMoneyTopDisplay()
  board.ShowBottonInfoBox()
  board.showFeedBox()
  board.showMoodBox()
  board.showCesuoBox()
  board.showSleepBox()
}
