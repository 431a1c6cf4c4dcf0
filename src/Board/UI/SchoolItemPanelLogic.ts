import { hasAds } from '../../core/ads.ts'
import { pick } from '../../core/chance.ts'
import { ClassType } from '../../core/enums.ts'
import { fire } from '../../core/fire.ts'
import { UtilManager } from '../../core/UtilManager.ts'
import { DataManager } from '../../data/DataManager.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import type { ClassData } from '../../data/records.ts'
import type { Box, List } from '../../engine/index.ts'
import { TrackingManager } from '../../services/TrackingManager.ts'
import { BasePanelLogic } from './BasePanelLogic.ts'
import { ClassItem } from './Item/ClassItem.ts'

const subjects: readonly string[] = Object.values(ClassType)
/** Points from which one lesson completes a level: that lesson can be had for an ad. */
const nearlyThere: readonly number[] = [2, 5, 9]
/** The range of numbers that one class is drawn with. */
const drawScale = 10

/** The school's classes, and how far the pet is in each. */
export class SchoolItemPanelLogic extends BasePanelLogic {
  private bg!: Box
  private teachList!: List
  /** The lesson about the school knows nothing of ads. */
  private tutorial = false

  override Init(): void {
    super.Init()
    this.bg = this._box.get('bg')
    this.teachList = this.bg.get('teachList')
    this.teachList.rowClass = ClassItem
    this.bindClose(this.bg.get('closeSchoolItemBtn'), this.onCloseClick)
    this.refresh()
  }

  override Show(): void {
    this.tutorial = false
    this.open()
    TrackingManager.getInstance().OnEventStartPlay('打开学校')
  }

  ShowTutoral(): void {
    this.tutorial = true
    this.open()
  }

  private open(): void {
    this.refresh()
    this.fitPad(this.bg)
    super.Show()
    fire('SCHOOL_PANEL_SHOW')
  }

  refresh(): void {
    this.teachList.data = this.refreshClassData()
  }

  /** The class that comes next in every subject. Some of them, one at least, cost an ad instead of coins. */
  private refreshClassData(): ClassData[] {
    const groups = [...LocalDataReader.getInstance().getAllClassData()].sort(([a], [b]) => a - b)
    const classes = groups.flatMap(([, levels]) => currentClass(levels) ?? [])
    const forAds = !this.tutorial && hasAds()
    const offered = forAds ? classes.filter(({ type }) => nearlyThere.includes(pointsIn(type))) : []
    for (const each of classes) each.ad = Number(offered.includes(each))
    if (!forAds || offered.length === 1) return classes
    const drawn = pick(offered.length > 0 ? offered : classes, drawScale)
    if (drawn) drawn.ad = Number(offered.length === 0)
    return classes
  }

  private onCloseClick(): void {
    this.answer('SCHOOL_PANEL_CLOSE_CLICK')
  }
}

const pointsIn = (subject: string): number => DataManager.getInstance().getSkillPoint(subject)

/** Who has finished a subject still sees its last class. */
function currentClass(levels: readonly ClassData[]): ClassData | undefined {
  const subject = levels[0]?.type ?? ''
  if (!subjects.includes(subject)) return undefined
  const level = UtilManager.getInstance().getLevelOfPoint(pointsIn(subject))
  return levels[level] ?? levels[level - 1]
}
