// What panels are made of: their view files, and the atlases of the heavy ones.
import { Constant } from '../../core/Constant.ts'
import { UtilManager } from '../../core/UtilManager.ts'
import { type Box, loader, loadView, type Method, timers } from '../../engine/index.ts'

/** What the player reads when something cannot be had. */
export const sorry = '没能打开，等一下再试试吧'

/** A slow network gets some more chances. */
const attempts = 3
const pause = 500

/** Hands over a new, hidden instance of a view in a later frame, or null when the view cannot be had. */
export function loadUI(view: string, caller: object, ready: Method, attempt = 1): void {
  loadView(view, caller, (box: Box | null) => {
    if (box) box.visible = false
    if (box || attempt === attempts) ready.call(caller, box)
    else timers.after(pause, caller, () => loadUI(view, caller, ready, attempt + 1))
  })
}

/** Where an atlas lies: what is in no package WeChat fetches from the remote root. */
function placeOf(path: string): string {
  const name = path.replace('res/atlas/', '')
  return UtilManager.getInstance().onGamePlatform() && name.startsWith('lineui') ? Constant.BASE_URL + name : name
}

/** Answers when all files were tried, whatever became of them. */
export function loadAtlas(paths: readonly string[], caller?: object | null, ready?: Method | null): void {
  loader.load(paths.map(placeOf), { complete: () => caller && ready?.call(caller, null) })
}

/** Lets go of an atlas; it can be loaded again. */
export function clearUI(path: string): void {
  loader.release(placeOf(path))
}
