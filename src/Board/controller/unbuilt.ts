// Some pet events and panels are still to be written. Nobody is to be stuck for one of them: the choice passes it over, as a
// step of the tutorial it counts as done, and a player who asks for it is told. With the last of them this file goes, and with
// it every `isBuilt`, `isMissing` and `isWritten`.

import { DispatchManager } from '../../core/DispatchManager.ts'
import { EEvent } from '../../core/EEvent.ts'
import { PEvent } from '../../core/PEvent.ts'
import { scriptClass } from '../../engine/views.ts'
import { above } from '../../sim/above.ts'

export const isBuilt = (kind: PEvent): boolean => above.events[kind] !== undefined

/** What the player reads of a place or panel that is still to come. */
export const notOpen = '还没开放哦！'

/** Whether there is a script for a panel. */
export const isWritten = (panel: string): boolean => scriptClass(`Board/UI/${panel}`) !== null

/** The same for what the player asks for, who is told when it cannot be had. */
export function isMissing(kind: PEvent): boolean {
  if (isBuilt(kind)) return false
  const words = kind === PEvent.SayNo ? '我现在不想哦！' : notOpen
  DispatchManager.getInstance().Event(EEvent.SHOW_TOAST, words)
  return true
}
