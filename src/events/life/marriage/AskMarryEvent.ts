import { NPCAnimationType } from '../../../animation/npcKeys.ts'
import { AnimationType } from '../../../animation/petKeys.ts'
import { LocalString } from '../../../core/LocalString.ts'
import type { NPCInfo } from '../../../core/NPCInfo.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { EggData } from '../../../data/EggData.ts'
import { above } from '../../../sim/above.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { showHearts, talk } from '../../../sim/idioms/index.ts'
import { loadFireworks, stayHere } from './wedding.ts'

const flipped = { bubble: 'ShowFlipDialogBox' } as const

/** A friend that the pet met at a plaza proposes, and the player answers. The friend is on stage already. */
export class AskMarryEvent extends EventBase {
  override event = PEvent.AskMarry
  declare lastEventData: NPCInfo
  private firends!: NPCInfo

  override startEvent(): void {
    super.startEvent()
    this.firends = this.lastEventData
    this.hold('friend', () => this.npcManager.hideNpc())
    loadFireworks()
    showHearts(this)
    this.hold('question', () => above.board().CloseSelectBox())
    above.board().initSelectBox('答应配对吗？', 'shy')
    this.hold('rings', () => this.bgManager.StopBgAnimation())
    this.play(this.npcManager, NPCAnimationType.Enter)
    this.play(this.petManager, AnimationType.EnterRight, this.greet)
    stayHere(this)
  }

  // --- the question ---------------------------------------------------------------------------------------------------------

  private greet(): void {
    this.play(this.npcManager, NPCAnimationType.NormalLeft)
    this.play(this.petManager, AnimationType.NormalRight, this.kneel)
  }

  private kneel(): void {
    this.bgManager.ShowAskMarryAnimation()
    this.loop(this.petManager, AnimationType.SurpirseBottomRight)
    this.play(this.npcManager, NPCAnimationType.AskMarry, this.ask)
  }

  private ask(): void {
    this.loop(this.npcManager, NPCAnimationType.ShyLeft)
    talk(this, `亲爱的 ${EggData.petInfo.getLitteName()} ，你愿意和我配对吗？`, this.letPlayerAnswer)
  }

  private letPlayerAnswer(): void {
    this.attend('answer', { SELECT_BOX_YES: this.onYesClick, SELECT_BOX_NO: this.onNoClick })
    above.board().showSelectBox(`答应${this.firends.data.name}的配对吗？`)
  }

  private hideQuestion(): void {
    this.free('answer')
    above.board().HideSelectBox()
  }

  // --- the answers ----------------------------------------------------------------------------------------------------------

  private onYesClick(): void {
    this.hideQuestion()
    this.bgManager.ShowYesMarryAnimation()
    this.loop(this.petManager, AnimationType.ShyRight)
    this.loop(this.npcManager, NPCAnimationType.SuppriseLeft)
    talk(this, LocalString('askmarry1'), this.meetInTheMiddle, flipped)
  }

  private meetInTheMiddle(): void {
    this.play(this.npcManager, NPCAnimationType.MarryCenter)
    this.play(this.petManager, AnimationType.MarryCenter, () => {
      this.finishEventNSendNextEvent(PEvent.Marry, this.firends)
    })
  }

  private onNoClick(): void {
    this.hideQuestion()
    this.bgManager.ShowNoMarryAnimation()
    this.loop(this.npcManager, NPCAnimationType.FailMarry)
    this.loop(this.petManager, AnimationType.NormalRight)
    talk(this, LocalString('askmarry2'), this.makeUp, flipped)
  }

  /** They stay friends, and part. */
  private makeUp(): void {
    this.free('rings')
    this.loop(this.petManager, AnimationType.HappyRight)
    this.play(this.npcManager, NPCAnimationType.HappyLeft, this.part)
  }

  private part(): void {
    this.play(this.npcManager, NPCAnimationType.Leave)
    this.play(this.petManager, AnimationType.LeaveRight, () => this.finishEventNSendNextEvent(PEvent.GoToHome))
  }
}
