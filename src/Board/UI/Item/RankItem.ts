import { DispatchManager } from '../../../core/DispatchManager.ts'
import { type Label, type Picture, tweens } from '../../../engine/index.ts'
import { drawHead } from '../parts/ranking.ts'
import { ViewRow } from '../parts/ViewRow.ts'
import type { ContactInfo } from './ContactInfo.ts'

const looks = {
  own: { frame: 'ui/kuang_ph2.png', outline: '#4052c1' },
  other: { frame: 'ui/kuang_ph1.png', outline: '#d47e53' },
} as const

/** A card of a ranking that lies on its side. */
export class RankItem extends ViewRow<ContactInfo> {
  constructor() {
    super('RankItemBox')
    DispatchManager.getInstance().On('POP_RANK_ITEM', this, this.Showpop)
  }

  protected draw(info: ContactInfo): void {
    const { da, isme, randId } = info
    const { frame, outline } = looks[isme ? 'own' : 'other']
    this.get<Picture>('bg').skin = frame
    this.write('name_text', da.name, outline)
    this.write('text_score', `${da.score}${da.type === 'level' ? '级' : '分'}`, outline)
    this.write('rank_text', String(randId), outline)
    this.get('no').visible = randId === 1
    drawHead(this, info, { x: da.x1, y: da.y1, scaleX: da.scaleX1, scaleY: da.scaleY1 })
  }

  private write(name: string, text: string, outline: string): void {
    const label = this.get<Label>(name)
    label.text = text
    label.strokeColor = outline
  }

  /** The player's own card comes up when the ranking does. */
  Showpop(): void {
    if (!this.dataSource?.isme) return
    tweens.to(this.bg.scale(0), { scaleX: 1, scaleY: 1 }, 500, { ease: 'backOut' })
  }

  protected override release(): void {
    DispatchManager.getInstance().OffAll(this)
  }
}
