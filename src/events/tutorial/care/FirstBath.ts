import { LocalString } from '../../../core/LocalString.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { reports } from '../../../data/reports.ts'
import { isFirstTime } from '../../../data/rules/growing.ts'
import type { Touch } from '../../../engine/index.ts'
import { above } from '../../../sim/above.ts'
import { OnBathEvent, STROKE_COUNT } from '../../home/bath/OnBathEvent.ts'
import type { Lesson } from '../Lesson.ts'

/** The bath as a new player gets to know it: it says what to do, the first stroke is a try, and there are no ads. */
export class FirstBath extends OnBathEvent {
  protected override adbath = -1
  private hasTried = false

  constructor(private readonly lesson: Lesson) {
    super(lesson.cast)
  }

  protected override sitDown(): void {
    super.sitDown()
    const board = above.board()
    this.once('STOP_CHONGLIANG_SOUND', () => {
      this.lesson.HideTu()
      if (this.bath >= STROKE_COUNT) reports.OnEventStartEnd('完成洗澡事件', 'success', 0)
    })
    board.showHintBox(LocalString('tucesuohint3'))
    reports.OnEventStartEnd(`完成开始洗澡${this.bath}`, 'success', 0)
    this.lesson.ShowTu({ ...board.bgBox.toStage(175, 50), width: 400, height: 600 })
  }

  protected override rewardOf(shower: number) {
    return isFirstTime(PEvent.onBath) ? super.rewardOf(shower) : null
  }

  override DoTouch(touch: Touch): void {
    if (this.hasTried) {
      super.DoTouch(touch)
      if (this.bath <= STROKE_COUNT) reports.OnEventStartEnd(`完成洗澡值${this.bath}`, 'success', 0)
      return
    }
    this.hasTried = true
    above.board().showHintBox(LocalString('tucesuohint1'))
    this.lesson.remark(['要戳泡泡咯～', '左三圈,右三圈,脖子扭扭,屁股扭扭', '洗刷刷，洗刷刷'])
  }
}
