import type { FriendRankEntry } from '../ranking.ts'
import { medalOf, RankRow, scoreText } from './RankRow.ts'

/** A line of the whole ranking, in which everybody looks the same. */
export class TotalRankItem extends RankRow {
  constructor() {
    super('ui.test.LineItemUI')
    for (const name of ['giftBtn', 'finishgiftBtn']) this.get(name).visible = false
  }

  protected draw(entry: FriendRankEntry): void {
    this.show(entry, 'ui/di_long1.png', scoreText(entry))
    this.sign(medalOf(entry.index))
  }
}
