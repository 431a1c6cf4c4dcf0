import { AnimationType } from '../../../animation/petKeys.ts'
import { LocalString } from '../../../core/LocalString.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { EggData } from '../../../data/EggData.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { say } from '../../../sim/idioms/index.ts'
import { clearRoom } from '../../home/day/clearRoom.ts'

/** The room is cleared for whatever makes the pet jump for joy; then it says its name. Another event has to end it. */
export class RandomSkillEvent extends EventBase {
  override event = PEvent.RandomSkill

  override startEvent(): void {
    super.startEvent()
    clearRoom(this)
    this.once(AnimationType.HappyJump, this.sayName)
  }

  private sayName(): void {
    this.loop(this.petManager, AnimationType.Happy)
    say(this, EggData.petInfo.name + LocalString('rename1'), undefined, 'ShowCenterDialogBox')
  }
}
