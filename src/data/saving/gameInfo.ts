import { parseJson } from '../../engine/index.ts'
import { recall, store } from './storage.ts'

const GAME_INFO_TAG = '__gameInfo__'

/** A note that tools leave beside the game. Undefined when there is none to be read. */
export function getGameInfoFromStorage(): unknown {
  return parseJson(recall(GAME_INFO_TAG) ?? '')
}

export function setGameInfoToStorage(value?: unknown): void {
  store(GAME_INFO_TAG, value === undefined ? '' : JSON.stringify(value))
}
