import { fire } from '../../core/fire.ts'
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
