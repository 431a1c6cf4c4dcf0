import { PEvent } from '../../core/PEvent.ts'
import { Place } from '../../core/Place.ts'
import { BaseHisEvent, type Story } from './BaseHisEvent.ts'

/** Leaves fall, and the pet runs through them. */
export class AutumnLeafEvent extends BaseHisEvent {
  override event = PEvent.AutumnLeaf
  protected override readonly story: Story = {
    title: '秋天的落叶',
    key: 'AutumnLeaf',
    place: Place.OutsidePlay,
    clip: 'mainui2/ImageAnimation/offline/AutumnLeaf.ani',
    lines: ['有落叶来了', '是好多落叶', '踩一下踩一下'],
  }
}
