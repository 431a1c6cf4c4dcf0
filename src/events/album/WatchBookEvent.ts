import { PEvent } from '../../core/PEvent.ts'
import { Place } from '../../core/Place.ts'
import { BaseHisEvent, type Story } from './BaseHisEvent.ts'

/** The pet reads comics. */
export class WatchBookEvent extends BaseHisEvent {
  override event = PEvent.WatchBook
  protected override readonly story: Story = {
    title: '漫画真好看',
    key: 'WatchBook',
    place: Place.HomeClean,
    clip: 'mainui2/ImageAnimation/toy/WatchBook.ani',
    lines: ['看的什么书籍', '看表情不就知道啦', '不是一般的书籍'],
  }
}
