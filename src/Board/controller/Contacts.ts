import { EEvent } from '../../core/EEvent.ts'
import { award } from '../../data/rules/awards.ts'
import { board, Concern, data } from './Concern.ts'

type Contact = Parameters<ReturnType<typeof data>['SetContactGift']>[0]

/** Gifts to and from the contacts. */
export class Contacts extends Concern {
  override InitMainUIListrner(): void {
    this.attend('contacts', {
      [EEvent.CONTACT_BOX_GIFT_CLICK]: this.onContactBoxGiftClick,
      [EEvent.CONTACT_BOX_GET_GIFT_CLICK]: this.onContactGetGiftClick,
      [EEvent.CONTACT_BOX_GET_ALL_GIFT_CLICK]: this.onConatctAllGetClick,
    })
  }

  onContactBoxGiftClick(contact: Contact): void {
    data().SetContactGift(contact)
  }

  onContactGetGiftClick(contact: Contact): void {
    if (data().CanGetContactGift(contact)) this.take(1, () => data().GetContactGift(contact))
  }

  onConatctAllGetClick(): void {
    const count = data().CountOfAllConatctGift()
    if (count > 0) this.take(count, () => data().GetAllContactGift())
  }

  private take(count: number, collect: () => void): void {
    collect()
    board().InitAwardPanel(award('neighbour', count))
    board().ShowAwardPanel()
    board().refreshContactBox()
  }
}
