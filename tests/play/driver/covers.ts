// Finds what lies over the game and should not.
import type { BoardUI } from '../../../src/Board/BoardUI.ts'
import { dims } from '../../../src/Board/panels/panels.ts'
import { openScenes, timers } from '../../../src/engine/index.ts'

/** Milliseconds for which a scene may load behind its cover, and a panel over its dim: some loads wait for others. */
const patience = 45_000

/** Gives a look at the screen that says what hangs there; null when nothing does. */
export function watchCovers(): () => string | null {
  let since = 0
  let before: string | null = null
  return () => {
    const seen = cover()
    if (!seen || seen !== before || timers.time < since) since = timers.time
    before = seen
    return timers.time - since > patience ? seen : null
  }
}

function cover(): string | null {
  const board = openScenes().find(({ name }) => name === 'BoardScene') as BoardUI | undefined
  if (!board) return null
  if (board.centerfullBox.visible) return 'the cover of the room hangs'
  // the medicine chest lives in the scene, and borrows a dim
  if (board.carePanel.visible) return null
  const isEmpty = (layer: string) => !board[layer as keyof typeof dims].children.some(({ visible }) => visible)
  const lone = Object.entries(dims).find(([layer, dim]) => dim && board[dim].visible && isEmpty(layer))
  return lone ? `${lone[1]} lies over the game without a panel` : null
}
