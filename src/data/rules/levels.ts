// Experience, and what new levels bring.

import { fire } from '../../core/fire.ts'
import { LocalDataReader } from '../LocalDataReader.ts'
import { EggData } from '../live.ts'
import { reports } from '../reports.ts'
import { credit, levelAward } from './awards.ts'
import { sendScores } from './currencies.ts'
import { SetChange } from './saved.ts'

/**
 * Adds experience and rises by one level at most. What the level brings is the player's at once: the box that celebrates it may
 * never come, or be left by closing the game. `PLAYER_LEVEL_CHANGE_FINISH` comes inside the call, or when the box
 * that announces the new level closes.
 */
export function setPlayerExp(addEx: number, method?: string): void {
  const player = EggData.playerInfo
  player.exp += addEx
  const next = LocalDataReader.getInstance().getLevelData(player.level + 1)
  if (next && player.exp >= next.exp) {
    player.level++
    credit(levelAward(next))
    sendScores()
    reports.OnUpgrade(addEx, method, player.level, player.level - 1)
    player.exp -= next.exp
    fire('PAUSE_GAME')
    fire('PLAYER_LEVEL_CHANGE')
  } else {
    if (next && method) reports.OnUpgrade(addEx, method, player.level, player.level)
    fire('PLAYER_LEVEL_CHANGE_FINISH')
  }
  fire('PLAYER_EXP_CHANGE')
  SetChange()
}
