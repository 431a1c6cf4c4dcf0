import { ItemInfo } from '../../../core/ItemInfo.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import type { ItemData } from '../../../data/records.ts'
import type { Method } from '../../../engine/index.ts'
import type { Act } from '../../../sim/Act.ts'
import { onceOrLater } from '../../../sim/idioms/index.ts'

const EGG_ID = 52

/** Where the egg lies, and the child looks out of it. */
export const nest = [375, 500] as const

/** Puts an egg on the toy actor until the act ends; `then` follows when it is there. */
export function showEgg(act: Act, then: Method): void {
  act.hold('eggshell', () => act.toyManager.HideToy())
  onceOrLater(act, 'TOY_SPINE_LOAD_FINISH', then)
  act.toyManager.ShowToy(new ItemInfo(LocalDataReader.getInstance().getItemDatasById(EGG_ID) as ItemData))
}
