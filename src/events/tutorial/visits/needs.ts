import { BoardUI } from '../../../Board/BoardUI.ts'
import { DispatchManager } from '../../../core/DispatchManager.ts'
import { EEvent } from '../../../core/EEvent.ts'
import { changeNeeds, type Needs } from '../../../data/rules/needs.ts'

/** A lesson has the pet feel as it needs it, however long ago the last one was. */
export function setNeeds(needs: Partial<Needs>): void {
  changeNeeds(needs)
  const bus = DispatchManager.getInstance()
  bus.Event(EEvent.PET_INFO_CHANGE_FEED)
  bus.Event(EEvent.PET_INFO_CHANGE_MOOD)
  bus.Event(EEvent.PET_INFO_CHANGE_CESUO)
  if (needs.sleep !== undefined) bus.Event(EEvent.PET_INFO_CHANGE_SLEEP)
}

/** All that the player has got to know so far. */
export function showGauges(): void {
  const board = BoardUI.instance
  board.showMoneyTopDisplay()
  board.ShowBottonInfoBox()
  board.showFeedBox()
  board.showMoodBox()
  board.showCesuoBox()
  board.showSleepBox()
}
