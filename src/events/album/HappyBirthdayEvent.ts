import { NPCAnimationType } from '../../animation/npcKeys.ts'
import { pick } from '../../core/chance.ts'
import { PEvent } from '../../core/PEvent.ts'
import { Place } from '../../core/Place.ts'
import { DataManager } from '../../data/DataManager.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import { celebrateBirthday } from '../../data/rules/offers.ts'
import { bringCompanion, type Role } from '../../sim/idioms/index.ts'
import { npcIds } from '../npcIds.ts'
import { BaseHisEvent, type Story } from './BaseHisEvent.ts'

/** A party at the restaurant, with a friend whom the pet has met there. The candles are blown out in the dark. */
export class HappyBirthdayEvent extends BaseHisEvent {
  override event = PEvent.HappyBirthday
  protected override readonly story: Story = {
    title: '生日快乐',
    key: 'HappyBirthday',
    place: Place.RestaurantInsideInside,
    clip: 'mainui2/ImageAnimation/offline/HappyBirthday.ani',
    lines: ['生日快乐', '生日快乐！！', '快高长大'],
  }

  protected override guests(): Role[] {
    const { npcManager, friendManager } = this
    this.hold('keeper', () => npcManager.hideNpc())
    npcManager.showNpc(npcIds.restaurantKeeper)
    const friend = pick(DataManager.getInstance().GetMeetResturantFriendInfos())
    const look = friend && LocalDataReader.getInstance().getPetDataById(friend.data.petId)?.getBodyInfo()
    if (look) bringCompanion(this, look)
    return [
      [npcManager, NPCAnimationType.HappyBirthday],
      [friendManager, NPCAnimationType.HappyBirthday2],
    ]
  }

  protected override onPetAnimationTag(tag: string): void {
    super.onPetAnimationTag(tag)
    if (tag === '#showblack') this.darken()
    else if (tag === '#hidepp') for (const actor of this.everybody) actor.hideOnly()
    else if (tag === '#showwhite') this.free('dark')
  }

  private darken(): void {
    const { bgManager } = this
    this.hold('dark', () => {
      bgManager.showPlace(Place.RestaurantInsideInside)
      bgManager.showWhite()
      for (const actor of this.everybody) actor.showOnly()
    })
    bgManager.showPlace(Place.Black)
    bgManager.showBlack()
  }

  private get everybody() {
    return [this.npcManager, this.friendManager, this.petManager]
  }

  override stopEvent(): void {
    if (this.callStop) return
    super.stopEvent()
    celebrateBirthday()
  }
}
