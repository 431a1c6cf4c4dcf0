import { host } from '../hosts/index.ts'
import { Constant } from './Constant.ts'

/** Whether there are ads to watch at all. Where there are none, what they would have paid for has its ordinary price. */
export function hasAds(): boolean {
  const { ads, shell } = host()
  return Boolean(ads || shell) || Constant.IsTesting || Constant.IsBuildForOtherTest
}
