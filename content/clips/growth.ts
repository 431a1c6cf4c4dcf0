// What moves in the life book.
import type { ClipDocument } from '../../src/engine/formats.ts'
import { clip, prop } from './kit.ts'

export const clips: Record<string, ClipDocument> = {
  // the chest for five tasks, around its middle
  'mainui2/ImageAnimation/LifeGift.ani': clip(48, [prop('mainui/icon/tb_4.png', 0, 0).swing(8, 8, 3).squash(0.06)]),
}
