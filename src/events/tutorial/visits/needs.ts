import { BoardUI } from '../../../Board/BoardUI.ts'
import { DispatchManager } from '../../../core/DispatchManager.ts'
import { EEvent } from '../../../core/EEvent.ts'
import { EggData } from '../../../data/EggData.ts'
import type { PetInfo } from '../../../data/PetInfo.ts'

type Needs = Partial<Pick<PetInfo, 'feed' | 'mood' | 'cesuo' | 'shower' | 'sleep'>>

/** A lesson has the pet feel as it needs it, however long ago the last one was. */
export function setNeeds(needs: Needs): void {
  Object.assign(EggData.petInfo, needs)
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
