import { DispatchManager } from '../../../core/DispatchManager.ts'
import { changeNeeds, type Needs } from '../../../data/rules/needs.ts'
import { above } from '../../../sim/above.ts'

/** A lesson has the pet feel as it needs it, however long ago the last one was. */
export function setNeeds(needs: Partial<Needs>): void {
  changeNeeds(needs)
  const bus = DispatchManager.getInstance()
  bus.Event('PET_INFO_CHANGE_FEED')
  bus.Event('PET_INFO_CHANGE_MOOD')
  bus.Event('PET_INFO_CHANGE_CESUO')
  if (needs.sleep !== undefined) bus.Event('PET_INFO_CHANGE_SLEEP')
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
