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

interface Request {
  finish: () => void
  missed?: (() => void) | undefined
}

/** One ad is worth one benefit: the newest that is waited for. Those that were given up wait behind it: they can still come. */
let asked: Request[] = []
let isAwaited = false
/** Stops waiting for the last message. */
let forgetShare: Forget = () => {}

onRunEnd(() => {
  asked = []
  isAwaited = false
  forgetShare = () => {}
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
  // two places can ask in the same moment, and only one of them gets it
  if (isAwaited) asked.pop()
  asked.push({ finish: () => finish.call(owner), missed: missed && (() => missed.call(owner)) })
  isAwaited = true
  DispatchManager.getInstance().OnAll(answers, answers)
  fire('AD_PLAY')
  if (tag) reports.OnEvent('请求广告', { 请求事件: tag[0], 请求类型: tag[1] })
}

const answers = {
  AD_FINISH(): void {
    // nobody else has asked: it must be one that was given up, when there was one after all
    if (!isAwaited && !hasAds()) return
    isAwaited = false
    asked.pop()?.finish()
  },
  AD_FAIL(): void {
    const canCome = !hasAds()
    const missed = isAwaited ? asked.at(-1)?.missed : undefined
    isAwaited = false
    if (!canCome || missed) asked.pop()
    if (canCome) missed?.()
  },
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
  forgetShare()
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
  forgetShare = forget
  send()
  return forget
}
