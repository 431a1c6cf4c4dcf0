import { NPCAnimationType } from '../../../animation/npcKeys.ts'
import { AnimationType } from '../../../animation/petKeys.ts'
import { LocalString } from '../../../core/LocalString.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { DataManager } from '../../../data/DataManager.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import { coins, gradeOf } from '../../../data/rules/awards.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { giveAward, hideControls, loadThenPlay, lockGauges, talk } from '../../../sim/idioms/index.ts'
import { teachers, type Visit } from './teachers.ts'

/** A teacher meets the pet before the house and asks to see what it has learned. A show is worth coins. */
export class OutArtEvent extends EventBase {
  override event: Visit = PEvent.OutArt
  private grade: ReturnType<typeof gradeOf> = null

  override init(): void {
    super.init()
    this.grade = gradeOf(DataManager.getInstance().getSkillPoint(teachers[this.event].skill))
  }

  override startEvent(): void {
    super.startEvent()
    hideControls()
    this.bgManager.showPlace(Place.Outside)
    this.hold('way', this.bgManager.clearWayToHouse())
    lockGauges(this)
    this.hold('teacher', () => this.npcManager.hideNpc())
    this.npcManager.showNpc(teachers[this.event].npc)
    this.loop(this.petManager, AnimationType.NormalRight)
    this.play(this.npcManager, NPCAnimationType.Enter, this.challenge)
  }

  private challenge(): void {
    const { spoken = '' } = LocalDataReader.getInstance().getNpcDataById(teachers[this.event].npc) ?? {}
    this.loop(this.npcManager, NPCAnimationType.NormalLeft)
    this.once('DIALOG_TEXT_SHOW_ALL_FINISH', this.hesitate, 'surprise')
    talk(this, spoken, this.grade ? this.perform : this.giveUp)
  }

  private hesitate(): void {
    this.loop(this.petManager, AnimationType.SurpirseBottomRight)
  }

  private giveUp(): void {
    this.loop(this.petManager, AnimationType.CryBottomRight)
    talk(this, LocalString('outart3'), this.part, { bubble: 'ShowFlipDialogBox' })
  }

  // --- the show -----------------------------------------------------------------------------------------------------------

  private perform(): void {
    const { show } = teachers[this.event]
    const isMishap = this.grade?.outcome === 'mishap'
    const key = isMishap ? (`${show}2` as const) : show
    const clip = { layer: 'front', path: `backg/SecondImageAnimation/school/${key}.ani`, stays: true } as const
    loadThenPlay(this, clip, [
      [this.petManager, AnimationType[key], isMishap ? this.comfort : this.applaud],
      [this.npcManager, NPCAnimationType[key]],
    ])
  }

  private applaud(): void {
    this.free('front')
    this.play(this.petManager, AnimationType.HappyRight)
    this.play(this.npcManager, NPCAnimationType.HappyLeft, () => {
      this.loop(this.petManager, AnimationType.NormalRight)
      this.loop(this.npcManager, NPCAnimationType.NormalLeft)
    })
    talk(this, LocalString('outart2'), this.pay)
  }

  private comfort(): void {
    this.free('front')
    this.loop(this.petManager, AnimationType.CryBottomRight)
    this.loop(this.npcManager, NPCAnimationType.NormalLeft)
    talk(this, LocalString('outart1'), this.pay)
  }

  private pay(): void {
    const award = coins(this.grade?.coins ?? 0, '老师考察')
    giveAward(this, award, this.part, { position: '；神秘人双倍奖励', atClose: true })
  }

  private part(): void {
    this.play(this.npcManager, NPCAnimationType.Leave)
    this.play(this.petManager, AnimationType.LeaveRight, () => this.finishEventNSendNextEvent(PEvent.GoToHome))
  }
}
