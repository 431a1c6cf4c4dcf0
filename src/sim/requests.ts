// Asking for a rewarded ad, or for a message to a chat. The answers come over the bus and name nobody, so each request
// hears one answer and no more: what is still listened for would take the next player's luck, or this one's twice.
//
// An ad belongs to whoever asked for it, and pays also when that panel or event has gone meanwhile. The owner of a shared
// message hears nothing more once it has dropped its listeners; a panel that only hides calls what the request returned.
import { hasAds } from '../core/ads.ts'
import { DispatchManager } from '../core/DispatchManager.ts'
import { fire } from '../core/fire.ts'
import { onRunEnd } from '../core/run.ts'
import { UtilManager } from '../core/UtilManager.ts'
import { now, secondsSince } from '../data/clock.ts'
import { reports } from '../data/reports.ts'
import type { Method } from '../engine/index.ts'

/** Seconds that a message to a chat takes at least. Whoever is back sooner has sent none. */
const SHARE_TIME = 3

type Forget = () => void

/** The ad and the message that are waited for. One ad is worth one benefit, also when two places asked for it. */
const waiting: { ad?: Forget; share?: Forget } = {}

onRunEnd(() => {
  delete waiting.ad
  delete waiting.share
})

/**
 * Plays a rewarded ad. `finish` grants what it is for, and then goes on where the player still is. The player hears of a
 * failure from the ad service. The tag tells analytics where the ad was asked for and what it brings. `missed` hears that
 * there was none to be had: from then on the offer has its ordinary price, see `hasAds`.
 */
export function requestAd(
  owner: object,
  tag: readonly [position: string, benefit: string] | null,
  finish: Method,
  missed?: Method,
): void {
  waiting.ad?.()
  let isLate = false
  const forget = DispatchManager.getInstance().OnAll(
    {},
    {
      AD_FINISH: () => {
        // nobody else has asked: it must be the one that was given up, when there was one after all
        if (isLate && !hasAds()) return
        forget()
        finish.call(owner)
      },
      AD_FAIL: () => {
        isLate = !hasAds()
        if (!isLate || missed) forget()
        if (isLate) missed?.call(owner)
      },
    },
  )
  waiting.ad = forget
  fire('AD_PLAY')
  if (tag) reports.OnEvent('请求广告', { 请求事件: tag[0], 请求类型: tag[1] })
}

/**
 * Has a message sent to a chat; `send` asks the share service for it. On WeChat the host may never answer, so there the
 * message counts when the player has been away long enough, unless `timeCounts` says otherwise.
 */
export function requestShare(
  owner: object,
  send: () => void,
  shared: Method,
  failed?: Method,
  timeCounts = true,
): Forget {
  waiting.share?.()
  const begun = now()
  let away = timeCounts && UtilManager.getInstance().onGamePlatform()
  const forget = DispatchManager.getInstance().OnAll(owner, {
    SHARE_SUCCESS: () => answer(shared),
    SHARE_FAIL: () => answer(failed),
    // the time is asked for again when the player comes back
    LOAD_TIME_FINISH: () => {
      if (away && secondsSince(begun) > SHARE_TIME) answer(shared)
      away = false
    },
  })
  const answer = (method?: Method) => {
    forget()
    method?.call(owner)
  }
  waiting.share = forget
  send()
  return forget
}
