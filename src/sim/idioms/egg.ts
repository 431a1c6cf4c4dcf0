import { AnimationType } from '../../animation/petKeys.ts'
import { fire } from '../../core/fire.ts'
import { UtilManager } from '../../core/UtilManager.ts'
import { type Method, timers } from '../../engine/index.ts'
import type { Act } from '../Act.ts'
import { above } from '../above.ts'

/** From the second tap to the open shell. */
const OPEN_DELAY = 500
const STIR_INTERVAL = 1100

/**
 * Has the player open the egg on the toy actor with two taps. The pet looks out at the second one, where `appear` has placed
 * it; `then` follows when it has come out.
 */
export function openEgg(act: Act, then: Method, appear?: Method): void {
  const { petManager, toyManager } = act
  const board = above.board()
  let taps = 0

  const comeOut = () => {
    fire('BORN_SOUND')
    toyManager.HideToy()
    act.play(petManager, AnimationType.Borned, then)
  }
  const open = () => {
    toyManager.showSprite('egg4')
    petManager.showSprite('surprise2')
    petManager.setScale(1)
    toyManager.HideWithAlpha(act, act.still(comeOut))
  }
  const lookOut = () => {
    act.free('egg')
    toyManager.showSprite('egg3')
    appear?.call(act)
    petManager.showSprite('surprise1')
    petManager.ShowPet()
    petManager.setScale(0.8)
    timers.once(OPEN_DELAY, act, open)
  }
  const tap = () => {
    UtilManager.getInstance().ShakeDevice()
    fire('EGG_SOUND')
    if (++taps === 1) toyManager.showSprite('egg2')
    else lookOut()
  }

  const stir = () => board.shakeBtn(board.toyBox)

  act.hold('egg', () => {
    timers.clear(act, stir)
    act.removeListner('TOY_MOUSE_CLICK', act, tap)
    board.hideHintBox()
    board.HideClickFinger()
  })
  board.showHintBox('轻触可打开蛋壳')
  board.ShowClickFinger('eggClick')
  act.registerListener('TOY_MOUSE_CLICK', act, tap)
  timers.loop(STIR_INTERVAL, act, stir)
}
