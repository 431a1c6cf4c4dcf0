import type { BoardUI } from '../Board/BoardUI.ts'
import { DispatchManager } from '../core/DispatchManager.ts'
import type { EEvent } from '../core/EEvent.ts'
import { instanceOf } from '../core/run.ts'
import { EggData } from '../data/EggData.ts'
import { type Method, timers } from '../engine/index.ts'
import { above, handDown } from '../sim/above.ts'

const board = () => above.board() as BoardUI

/** What a challenge may name, with the finger for that class. */
const classes = [
  ['art', 'learnArtClick'],
  ['sport', 'learnSportClick'],
  ['makeup', 'learnMakeupClick'],
  ['science', 'learnScienceClick'],
  ['cook', 'learnCookClick'],
] as const

const lessons = ['LEARN_CLICK', 'BEEGIN_LEARN_CLICK', 'LEARN_AD_CLICK'] as const

/** The medicine for each illness: ill, seriously ill, toothache. */
const medicines: Readonly<Record<number, string>> = { 1: 'careItem1Click', 2: 'careItem1Click', 3: 'careItem2Click' }

/** Points at what helps next, when the player opens a panel for a challenge or for a sick pet. */
export class TrackingTuFingerManager {
  /** The challenge that is guided: "learn" or "skill", and the class. */
  private learnType = ''

  static getInstance(): TrackingTuFingerManager {
    return instanceOf(TrackingTuFingerManager)
  }

  // --- a class to take ----------------------------------------------------------------------------------------------

  /** As soon as the school's panel is open. The next lesson ends it. */
  TrackingTargetLearn(recordType: string): void {
    this.learnType = recordType
    const bus = DispatchManager.getInstance()
    bus.Once('SCHOOL_PANEL_SHOW', this, this.onLearnSchoolPanelShow)
    for (const lesson of lessons) bus.Once(lesson, this, this.onLearnClick)
  }

  private onLearnSchoolPanelShow(): void {
    const finger = classes.find(([name]) => this.learnType.includes(name))?.[1]
    if (finger) board().showClickFingerOnce(finger)
  }

  private onLearnClick(): void {
    const bus = DispatchManager.getInstance()
    bus.Off('SCHOOL_PANEL_SHOW', this, this.onLearnSchoolPanelShow)
    for (const lesson of lessons) bus.Off(lesson, this, this.onLearnClick)
    board().HideClickFinger()
  }

  // --- a sick pet ---------------------------------------------------------------------------------------------------

  private readonly illSteps: readonly (readonly [EEvent, Method])[] = [
    ['SHOW_MENU_BOX', this.onTrackingIllStep1],
    ['CARE_PANEL_SHOW', this.onTrackingIllStep2],
    ['CARE_PANEL_CLOSE', this.onCarePanelClose],
  ]

  /** Until a medicine has helped: from the menu to the medicine. */
  TrackingIllStep(): void {
    for (const [name, step] of this.illSteps) DispatchManager.getInstance().On(name, this, step)
  }

  StopTrackingIllStep(): void {
    for (const [name, step] of this.illSteps) DispatchManager.getInstance().Off(name, this, step)
  }

  private onTrackingIllStep1(): void {
    board().ShowVarClickFingerOnce('careClick')
  }

  private onTrackingIllStep2(): void {
    board().HideVarClickFinger('careClick')
    const finger = medicines[EggData.petInfo.sick]
    if (!finger) return
    board().ShowVarClickFinger(finger)
    timers.once(1000, this, this.onCarePanelClose)
  }

  private onCarePanelClose(): void {
    board().HideVarClickFinger('mediFinger')
  }
}

handDown({ guide: () => TrackingTuFingerManager.getInstance() })
