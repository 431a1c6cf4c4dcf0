import type { ItemInfo } from '../../../core/ItemInfo.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import type { ItemData } from '../../../data/records.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { hideControls, lockGauges } from '../../../sim/idioms/index.ts'

/**
 * The pet puts something out in the back garden, for other pets to come by. It is there also when the pet is called away in
 * the middle of it.
 */
export abstract class PlacingEvent extends EventBase {
  declare lastEventData: ItemInfo

  /** The pet and the thing move. */
  protected abstract carry(): void
  /** From now on the thing lies there. */
  protected abstract leaveThere(thing: ItemData): void

  override startEvent(): void {
    super.startEvent()
    hideControls()
    lockGauges(this)
    this.bgManager.showPlace(Place.BackGardenPlace)
    this.hold('thing', () => this.toyManager.HideToy())
    this.toyManager.ShowToy(this.lastEventData)
    this.carry()
  }

  protected goBack(): void {
    this.finishEventNSendNextEvent(PEvent.GotoBackSide)
  }

  override stopEvent(): void {
    if (this.callStop) return
    super.stopEvent()
    this.leaveThere(this.lastEventData.data)
  }
}
