import { AnimationType } from '../../../animation/petKeys.ts'
import { Constant } from '../../../core/Constant.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { EggData } from '../../../data/EggData.ts'
import { TrackingTuFingerManager } from '../../../services/TrackingTuFingerManager.ts'
import { above } from '../../../sim/above.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { lockGauges } from '../../../sim/idioms/index.ts'

const HINT_DURATION = 1000

/** The pet does not want to, and says why: it is ill, or needs no "medicine" or no toilet. */
export class SayNoEvent extends EventBase {
  override event = PEvent.SayNo
  declare lastEventData: 'medicine' | null

  override startEvent(): void {
    super.startEvent()
    this.play(this.petManager, AnimationType.SayNoShake, this.finishEvent)
    this.explain()
    lockGauges(this)
  }

  private explain(): void {
    const { sick, cesuo } = EggData.petInfo
    if (this.lastEventData === 'medicine') this.hint('我健康着呢')
    else if (sick !== 0) this.askForMedicine()
    else if (cesuo > Constant.CESUO_MAX) this.hint('我不需要上厕所')
  }

  private askForMedicine(): void {
    this.hint('我生病了')
    above.board().showShakeMenuBox()
    TrackingTuFingerManager.getInstance().TrackingIllStep()
  }

  private hint(words: string): void {
    above.board().showHintBoxWithDelayHide(words, HINT_DURATION)
  }
}
