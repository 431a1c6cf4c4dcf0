import { Constant } from '../../core/Constant.ts'
import { fire } from '../../core/fire.ts'
import type { UnlockObjectInfo } from '../../core/UnlockObjectInfo.ts'
import { DataManager } from '../../data/DataManager.ts'
import { EggData } from '../../data/EggData.ts'
import type { Method } from '../../engine/index.ts'
import type { Act } from '../Act.ts'
import { above } from '../above.ts'

/** How the boxes end: whatever else is bought later has nothing to do with them. */
const topUpAnswers = ['GOTO_SHOP_PANEL_PAY_CLICK', 'GOTO_SHOP_PANEL_CLOSE', 'GOTO_SHOP_PANEL_GO_CLICK'] as const
const unlockAnswers = ['UNLOCKBOX_UNLOCK_CLICK', 'UNLOCKBOX_UNLOCK_AD_CLICK', 'UNLOCKBOX_CLOSE_CLICK'] as const

const data = () => DataManager.getInstance()

/** Takes a price in coins. When they are short, the player may make up for them in jewels; `then` follows either way. */
export function payCoins(act: Act, price: number, reason: string, then: Method): void {
  if (EggData.playerInfo.money < price) topUp(act, price, reason, then)
  else if (data().setPlayerMoney(-price, reason)) then.call(act)
}

/**
 * Offers to pay a price that the coins do not cover with all coins and some jewels. Nothing more is to be charged in `then`.
 * Declined, nothing happens: the goods stay on offer.
 */
export function topUp(act: Act, price: number, reason: string, then: Method): void {
  const short = price - EggData.playerInfo.money
  const end = () => free(act, topUpAnswers)
  act.once('GOTO_SHOP_PANEL_PAY_CLICK', () => {
    end()
    const jewels = Math.ceil(short / Constant.PER_GOLD_TO_MONEY)
    if (EggData.playerInfo.gold < jewels) {
      fire('SHOW_NO_GOLD')
      return
    }
    data().setPlayerMoney(-EggData.playerInfo.money, reason)
    data().setGold(-jewels, reason)
    above.board().HideGotoShopPanel()
    then.call(act)
  })
  act.once('GOTO_SHOP_PANEL_CLOSE', end)
  act.once('GOTO_SHOP_PANEL_GO_CLICK', end)
  fire('SHOW_NO_MONEY', short)
}

/**
 * Offers goods above the player's level for jewels, at half the price after an ad. `then` grants them; they cost nothing
 * more. `declined` puts the other goods on offer again.
 */
export function offerUnlock(act: Act, offer: UnlockObjectInfo, then: Method, declined: Method): void {
  const end = () => free(act, [...unlockAnswers, 'unlock'])
  const pay = () => {
    const price = offer.goldCount
    end()
    if (EggData.playerInfo.gold >= price && data().setGold(-price, `解锁${offer.name}`)) {
      then.call(act)
    } else {
      declined.call(act)
      fire('SHOW_NO_GOLD')
    }
  }
  act.hold('unlock', () => above.board().HideUnlockBox())
  act.once('UNLOCKBOX_UNLOCK_CLICK', pay)
  act.once('UNLOCKBOX_UNLOCK_AD_CLICK', () => {
    offer.goldCount = Math.round(offer.goldCount / 2)
    pay()
  })
  act.once('UNLOCKBOX_CLOSE_CLICK', () => {
    end()
    declined.call(act)
  })
  above.board().InitAndShowUnlockBox(offer)
}

function free(act: Act, slots: readonly string[]): void {
  for (const slot of slots) act.free(slot)
}
