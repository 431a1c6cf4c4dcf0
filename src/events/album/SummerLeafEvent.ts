import { PEvent } from '../../core/PEvent.ts'
import { Place } from '../../core/Place.ts'
import { BaseHisEvent, type Story } from './BaseHisEvent.ts'

/** The pet chases blossoms. */
export class SummerLeafEvent extends BaseHisEvent {
  override event = PEvent.SummerLeaf
  protected override readonly story: Story = {
    title: '是爱哦',
    key: 'SummerLeaf',
    place: Place.OutsidePlay,
    clip: 'mainui2/ImageAnimation/toy/SummerLeaf.ani',
    lines: ['飘了好多叶子', '可以收集起来玩', '弄个形状嘛'],
  }
}
