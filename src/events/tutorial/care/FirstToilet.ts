import { LocalString } from '../../../core/LocalString.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { reports } from '../../../data/reports.ts'
import { isFirstTime } from '../../../data/rules/growing.ts'
import { above } from '../../../sim/above.ts'
import { OnCesuoEvent, TAP_COUNT } from '../../home/toilet/OnCesuoEvent.ts'
import type { Lesson } from '../Lesson.ts'

/** The toilet as a new player gets to know it: a tap is worth two, the first one is a try, and there are no ads. */
export class FirstToilet extends OnCesuoEvent {
  protected override adcesuo = -1
  private hasTried = false

  constructor(private readonly lesson: Lesson) {
    super(lesson.cast)
  }

  protected override sitDown(): void {
    super.sitDown()
    const board = above.board()
    this.once('CHONG_CESUO_SOUND', () => this.lesson.HideTu())
    board.showHintBox(LocalString('tucesuohint4'))
    this.lesson.ShowTu({ ...board.bgBox.toStage(0, 180), width: 350, height: 500 })
  }

  protected override rewardOf(cesuo: number) {
    reports.OnEventStartEnd(`完成厕所事件${this.cesuo}`, 'success', 0)
    return isFirstTime(PEvent.onCesuo) ? super.rewardOf(cesuo) : { experience: 0, coins: 0 }
  }

  override onCenterClick(): void {
    if (!this.hasTried) {
      this.hasTried = true
      this.lesson.remark(['上厕所得用力使劲呀', '要往回缩了..'])
      return
    }
    // one more than the tap itself brings
    this.cesuo = Math.min(this.cesuo + 1, TAP_COUNT)
    super.onCenterClick()
    reports.OnEventStartEnd(`完成厕所值${this.cesuo}`, 'success', 0)
  }
}
