import { fire } from '../../core/fire.ts'
import { type Method, stage } from '../../engine/index.ts'
import type { Act } from '../Act.ts'

/**
 * The pet is busy with something of its own. A finger on it still gets a sound and a small heart; nothing more comes of it,
 * and nothing ends.
 */
export function answerTouch(act: Act): void {
  const answer = () => {
    fire('HAPPY_SOUND')
    act.petManager.ShowTouchAnimation()
  }
  act.attend('stroking', { PET_MOUSE_DOWN: answer, PET_MOUSE_MOVE: answer })
}

/**
 * Tells of every finger that goes: lifted anywhere, also over a panel or beside the page, or taken away by the system. What
 * it touched has heard of it first.
 */
export function whenLetGo(act: Act, then: Method): void {
  const letGo = () => then.call(act)
  act.hold('letting go', () => stage.offAll(letGo))
  for (const end of ['release', 'leave']) stage.on(end, letGo, letGo)
}
