import { fire } from '../../../core/fire.ts'
import { twoDigits } from '../../../core/format.ts'
import { EggData } from '../../../data/EggData.ts'
import type { LevelData } from '../../../data/records.ts'
import type { Label } from '../../../engine/index.ts'
import { ViewRow } from '../parts/ViewRow.ts'

/** A level as a badge: reached, the player's own, or still locked. */
export class LevelItem extends ViewRow<LevelData> {
  constructor() {
    super('LevelItemBox')
    this.onTap((level) => fire('LEVEL_ITEM_CLICK', level))
    this.feelPress(this.bg, this.get('bgBox'))
  }

  protected draw({ level }: LevelData): void {
    const own = EggData.playerInfo.level
    const reached = own >= level
    this.get<Label>('levelText').text = twoDigits(level)
    for (const name of ['levelSprite', 'levelText']) this.get(name).visible = reached
    this.get('lockSprite').visible = !reached
    this.get('bubbleSprite').visible = own === level
  }
}
