import { type FriendRankEntry, scoreOf } from '../ranking.ts'
import { RankRow } from './RankRow.ts'

/** A card of the strip around the player. */
export class NearbyRankItem extends RankRow {
  constructor() {
    super('ui.test.BigItemUI')
  }

  protected draw(entry: FriendRankEntry): void {
    const { isme, index, type } = entry
    this.show(entry, isme ? 'ui/kuang_ph2.png' : 'ui/kuang_ph1.png', String(scoreOf(entry, type)))
    this.sign(index === 1 ? 'ui/no1.png' : '')
  }
}
