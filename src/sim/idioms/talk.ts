import { fire } from '../../core/fire.ts'
import type { Method } from '../../engine/index.ts'
import type { Act } from '../Act.ts'
import { above } from '../above.ts'

/** The board's ways to show a text: over the scene, or beside a portrait over an open panel. */
export type Bubble = 'showDialogBox' | 'ShowFlipDialogBox' | 'ShowCenterDialogBox' | 'ShowTalker' | 'ShowCenterTalker'

/** Shows a text; `then` follows when it has been typed out. The bubble stays until the next one, or until `hush`. */
export function say(act: Act, text: string, then?: Method, bubble: Bubble = 'showDialogBox', heart?: number): void {
  hush(act)
  act.once('DIALOG_TEXT_SHOW_ALL_FINISH', () => {
    fire('STOP_SPEAK_SOUND')
    then?.call(act)
  })
  const board = above.board()
  act.hold('talk', () => (bubble.endsWith('Talker') ? board.HideTalker() : board.hideDialogBox()))
  if (heart === undefined) board[bubble](text)
  else board.showDialogBoxWithHeart(text, heart)
}

/**
 * Shows a text, and goes on when the player has tapped it away. In some places the tap makes no sound. With `heart` the
 * bubble also tells how much of a friend the speaker is.
 */
export function talk(
  act: Act,
  text: string,
  then: Method,
  { bubble, quiet, heart }: { bubble?: Bubble; quiet?: boolean; heart?: number } = {},
): void {
  const tapped = () => {
    if (!quiet) fire('BUTTON_SOUND')
    hush(act)
    then.call(act)
  }
  const typed = () => {
    const board = above.board()
    act.hold('finger', () => board.HideClickFinger())
    board.ShowClickFinger('dialogClick')
    act.tap(board.center, tapped)
  }
  say(act, text, typed, bubble, heart)
}

/** Ends the talk, wherever it stands. */
export function hush(act: Act): void {
  act.free('DIALOG_TEXT_SHOW_ALL_FINISH')
  act.free(above.board().center)
  act.free('finger')
  act.free('talk')
}
