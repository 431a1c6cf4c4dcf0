import { AnimationType } from '../../../animation/petKeys.ts'
import { Constant } from '../../../core/Constant.ts'
import type { PetRecord } from '../../../data/EggData.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import type { PetBodyInfo } from '../../../data/PetBodyInfo.ts'
import type { PetData } from '../../../data/records.ts'

type Mood = readonly [pose: AnimationType, holds: (pet: PetRecord) => boolean]

/** How the pet stands while it waits to grow. The first that holds decides. */
const moods: readonly Mood[] = [
  [AnimationType.Cry, ({ sick }) => sick !== 0],
  [AnimationType.ToiletShake, ({ cesuo }) => cesuo < Constant.CESUO_MIN],
  [AnimationType.HunryShake, ({ feed }) => feed < Constant.HUNGRY_MIN],
  [AnimationType.Cry, ({ mood }) => mood < Constant.MOOD_MIN],
  [AnimationType.Sleepy, ({ sleep }) => sleep < Constant.SLEEP_MIN],
]

export function waitingPose(pet: PetRecord): AnimationType {
  return moods.find(([, holds]) => holds(pet))?.[0] ?? AnimationType.Normal
}

/** Where the menu has something new for a pet of that age. */
export function newsFor(kind: PetData): string[] {
  if (kind.isAdult()) return [Constant.INFO, Constant.CLUB]
  return kind.isYouth() ? [Constant.INFO, Constant.SCHOOL, Constant.SEARCH] : [Constant.INFO, Constant.HIS]
}

/** Its look comes from its parents; it is no kind of its own. */
export const isInherited = (kind: PetData): boolean => kind.id < 0

/** Father and mother. A parent of a known kind is shown as that kind, any other as it was. */
export function parentsOf({
  papa,
  papa_Body_info,
  mom,
  mom_Body_info,
}: PetRecord): [PetBodyInfo | null, PetBodyInfo | null] {
  const lookOf = (kind: number, own: PetBodyInfo | null) =>
    (kind > 0 && LocalDataReader.getInstance().getPetDataById(kind)?.getBodyInfo()) || own
  return [lookOf(papa, papa_Body_info), lookOf(mom, mom_Body_info)]
}
