import { PEvent } from '../../core/PEvent.ts'
import { Place } from '../../core/Place.ts'
import { BaseHisEvent, type Story } from './BaseHisEvent.ts'

/** The pet dreams of a snowman over its comics. */
export class PlaySnowManEvent extends BaseHisEvent {
  override event = PEvent.PlaySnowMan
  protected override readonly story: Story = {
    title: '堆雪人',
    key: 'PlaySonwMan',
    place: Place.HomeClean,
    clip: 'mainui2/ImageAnimation/toy/WatchBook.ani',
  }
}
