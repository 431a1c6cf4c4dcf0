import { Constant } from '../../core/Constant.ts'
import { DispatchManager } from '../../core/DispatchManager.ts'
import { clockText } from '../../core/format.ts'
import { DAY, secondsUntil } from '../../data/clock.ts'
import { EggData } from '../../data/EggData.ts'
import { BUGS, DEAD, DRY, HUNGRY } from '../../data/PlantModel.ts'
import { type Box, type Label, timers } from '../../engine/index.ts'
import type { SceneSprite } from './SceneSprite.ts'
import { ThingPart } from './ThingPart.ts'

/** By `plantCurSize`; a grown plant asks for nothing before its harvest. */
const sizes = ['l', 'm', 'b'] as const

/** By `plantState`. */
const wishes: Readonly<Record<number, string>> = { [DRY]: '需要水', [BUGS]: '需要除虫', [HUNGRY]: '需要施肥' }

const player = () => EggData.playerInfo

/** The plant of the farm garden, with the time until it needs something. */
export class Plant extends ThingPart {
  private readonly timeSprite = this.layer.get('timeSprite')
  private readonly timeLabel = this.timeSprite.get<Label>('timeLabel')

  constructor(layer: Box, thing: SceneSprite) {
    super(layer, thing)
    DispatchManager.getInstance().On('PLANT_GET_FURIT', this, this.HideTreeTimer)
  }

  showTree(): void {
    const { plantId, plantCurSize, plantState } = player()
    const kind = { [Constant.TREE_ID]: 'tree', [Constant.FLOWER_ID]: 'flower' }[plantId]
    if (!kind || plantState === DEAD) this.HideTreeTimer()
    else this.ShowTreeTimer()
    const size = plantState === DEAD ? 'd' : sizes[plantCurSize]
    if (kind && size) this.thing.show(size + kind)
  }

  private ShowTreeTimer(): void {
    this.timeSprite.visible = true
    timers.loop(1000, this, this.onUpdateTreeTime)
    this.onUpdateTreeTime()
  }

  private HideTreeTimer(): void {
    this.timeSprite.visible = false
    timers.clear(this, this.onUpdateTreeTime)
  }

  private onUpdateTreeTime(): void {
    const { plantCurSize, plantDate, plantLastWaterDate, plantState } = player()
    if (!plantDate) return
    const due = plantCurSize in sizes && plantLastWaterDate ? plantLastWaterDate.getTime() + DAY : plantDate.getTime()
    const left = secondsUntil(due)
    // when the time has come, what the plant needs is written in its place
    this.timeLabel.text = left === null ? (wishes[plantState] ?? '') : clockText(left, 1)
    this.timeSprite.visible = this.timeLabel.text !== ''
  }

  override leave(): void {
    this.HideTreeTimer()
  }
}
