import { fire } from '../../../core/fire.ts'
import { DataManager } from '../../../data/DataManager.ts'
import type { Label, Picture } from '../../../engine/index.ts'
import { drawHead, medalOf, scoreText } from '../parts/ranking.ts'
import { ViewRow } from '../parts/ViewRow.ts'
import type { ContactInfo } from './ContactInfo.ts'

const gifts = ['giftBtn', 'getBtn', 'finishgiftBtn'] as const

/** A line of a ranking. Neighbours among the contacts take a gift a day, and give one back. */
export class ContactItem extends ViewRow<ContactInfo> {
  constructor() {
    super('ContactItemBox')
    for (const name of ['giftBtn', 'getBtn']) this.feelPress(this.get(name))
    this.get('giftBtn').on('click', this, this.onGiftClick)
    this.get('getBtn').on('click', this, this.onGetClick)
  }

  protected draw(info: ContactInfo): void {
    const { da, randId } = info
    this.get<Label>('name_text').text = da.name
    this.get<Label>('text_score').text = scoreText(da)
    this.get<Label>('rank_text').text = String(randId)
    const medal = this.get<Picture>('no')
    medal.visible = medalOf(randId) !== ''
    medal.skin = medalOf(randId)
    drawHead(this, info, da)
    this.offer(stateOf(info))
  }

  private offer(shown: (typeof gifts)[number] | null): void {
    for (const name of gifts) this.get(name).visible = name === shown
  }

  private onGiftClick(): void {
    this.announce('CONTACT_BOX_GIFT_CLICK')
    this.offer('finishgiftBtn')
  }

  private onGetClick(): void {
    this.announce('CONTACT_BOX_GET_GIFT_CLICK')
  }

  private announce(name: 'CONTACT_BOX_GIFT_CLICK' | 'CONTACT_BOX_GET_GIFT_CLICK'): void {
    fire('BUTTON_SOUND')
    if (this.dataSource) fire(name, this.dataSource)
  }
}

function stateOf(info: ContactInfo): (typeof gifts)[number] | null {
  if (info.isme || info.totoalRank) return null
  const data = DataManager.getInstance()
  if (data.CanGetContactGift(info)) return 'getBtn'
  return data.CanSendGift(info) ? 'giftBtn' : 'finishgiftBtn'
}
