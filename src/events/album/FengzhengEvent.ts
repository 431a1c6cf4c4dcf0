import { PEvent } from '../../core/PEvent.ts'
import { Place } from '../../core/Place.ts'
import { BaseHisEvent, type Story } from './BaseHisEvent.ts'

/** The pet flies a kite. */
export class FengzhengEvent extends BaseHisEvent {
  override event = PEvent.FlyFengzheng
  protected override readonly story: Story = {
    title: '风筝飞高高',
    key: 'PlayFengzheng',
    place: Place.OutsidePlay,
    clip: 'backg/SecondImageAnimation/toy/PlayFengzheng.ani',
  }
}
