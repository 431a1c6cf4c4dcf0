import type { ItemInfo } from '../../core/ItemInfo.ts'
import { PEvent } from '../../core/PEvent.ts'
import { EggData } from '../../data/EggData.ts'
import { TargetDataType } from '../../data/records.ts'
import { TrackingTargetManager } from '../../services/TrackingTargetManager.ts'
import { EventBase } from '../../sim/EventBase.ts'
import { discoverPhoto, gainExperience, hideControls, lockGauges, raiseMood } from '../../sim/idioms/index.ts'
import { playWith } from './playWith.ts'

/** The pet plays alone with a toy from the bag. That cheers it up, and may belong into the album. */
export class GotoPlayToolEvent extends EventBase {
  override event = PEvent.GotoPlayTool
  declare lastEventData: ItemInfo

  override startEvent(): void {
    super.startEvent()
    hideControls()
    lockGauges(this)
    playWith(this, this.lastEventData)
  }

  override stopEvent(): void {
    if (this.callStop) return
    TrackingTargetManager.getInstance().setGrowRecord(TargetDataType.PLAY + this.lastEventData.data.id, 1)
    super.stopEvent()
  }

  override onBasePlayNext(): void {
    const { mood, data: kind } = EggData.petInfo
    const { data: toy } = this.lastEventData
    if (mood >= 100) {
      this.nextStep()
      return
    }
    const gained = raiseMood(this.petManager.checkLikeItem(kind, toy) === 1 ? 15 : 10)
    gainExperience(this, gained / 100, `自己玩玩具${toy.name}`, this.nextStep)
  }

  private nextStep(): void {
    const photo = TrackingTargetManager.getInstance().checkPhotoItemAward(this.lastEventData.data.id)
    discoverPhoto(this, photo, () => this.finishEventNSendNextEvent(PEvent.GoToHome, 'happy'))
  }
}
