import { type Label, ListRow, type Picture } from '../../src/engine/index.ts'
import { buildNode } from '../../src/engine/views.ts'
import { type FriendRankEntry, scoreOf } from '../ranking.ts'
import { type ViewName, views } from '../views.ts'

export const medalOf = (rank: number): string => (rank <= 3 ? `ui/jp_${rank}.png` : '')

/** The score as it is read beside a name. */
export function scoreText(entry: FriendRankEntry): string {
  return `${entry.type === '0' || entry.type === '1' ? '分数' : '等级'}:${scoreOf(entry, entry.type)}`
}

/** A player in one of the rankings. */
export abstract class RankRow extends ListRow<FriendRankEntry> {
  constructor(view: ViewName) {
    super()
    const root = this.addChild(buildNode(views[view]))
    this.size(root.width, root.height)
  }

  protected show({ avatarIP, UserName, index }: FriendRankEntry, frame: string, score: string): void {
    this.get<Picture>('bg').skin = frame
    this.get<Picture>('img_head').skin = avatarIP
    const texts = { name_text: UserName, rank_text: String(index), text_score: score }
    for (const [name, text] of Object.entries(texts)) this.get<Label>(name).text = text
  }

  /** The sign of a good rank; "" for the others. */
  protected sign(skin: string): void {
    const sign = this.get<Picture>('no')
    sign.visible = skin !== ''
    if (skin) sign.skin = skin
  }
}
