import { award } from '../../data/rules/awards.ts'
import { above } from '../../sim/above.ts'
import { Concern, data } from './Concern.ts'

type Contact = Parameters<ReturnType<typeof data>['SetContactGift']>[0]

/** Gifts to and from the contacts. */
export class Contacts extends Concern {
  override InitMainUIListrner(): void {
    this.attend('contacts', {
      CONTACT_BOX_GIFT_CLICK: this.onContactBoxGiftClick,
      CONTACT_BOX_GET_GIFT_CLICK: this.onContactGetGiftClick,
      CONTACT_BOX_GET_ALL_GIFT_CLICK: this.onConatctAllGetClick,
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
    above.board().InitAwardPanel(award('neighbour', count))
    above.board().ShowAwardPanel()
    above.board().refreshContactBox()
  }
}
