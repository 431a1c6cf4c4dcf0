// Compares what the stored game counts as rewarded with what was paid out for it. A game can be closed at any moment, so
// the two must agree in every document that is ever written.
import dayAwards from '../../../content/tables/dayAward.ts'
import tasks from '../../../content/tables/everyDayTask.ts'
import levels from '../../../content/tables/level.ts'
import online from '../../../content/tables/online.ts'
import { awards } from '../../../src/data/rules/awards.ts'
import { TrackingManager } from '../../../src/services/TrackingManager.ts'

type Player = Record<'level' | 'everyDayAwardLevel', number> &
  Record<'everyDayTaskAward' | 'everyDayAward' | 'totalDayAward', number[]> & {
    everyDayTaskDate: string
    lastEveryDayAwardDate: string
    offLineAwardDate: string
    everyDayTaskAllFinishGife: boolean
  }

interface Purse {
  money: number
  gold: number
}

/** What analytics calls the payment of an award. */
const award = '奖励获得'

const none: Purse = { money: 0, gold: 0 }
/** What a prepared save leaves out. */
const newcomer = { everyDayTaskAward: [], everyDayAward: [], totalDayAward: [], everyDayAwardLevel: 1 }
const plus = (a: Purse, b: Purse): Purse => ({ money: a.money + b.money, gold: a.gold + b.gold })
const isNew = (before: readonly number[], now: readonly number[], sameDay: boolean) =>
  now.filter((id) => !sameDay || !before.includes(id))

export class Ledger {
  /** Hand it to the host as its storage. */
  readonly stored = new Map<string, string>()
  private last: Player | null = null
  private owed = none
  private paid = none
  /** Both, as the last document that was stored has them. */
  private kept = { owed: none, paid: none }

  constructor() {
    const put = this.stored.set.bind(this.stored)
    this.stored.set = (key, text) => {
      if (key === 'localdata') this.read(JSON.parse(text).data.player)
      return put(key, text)
    }
  }

  /** After every start of the game: it goes on from what was stored. */
  open(): void {
    this.owed = this.kept.owed
    this.paid = this.kept.paid
    const tracking = TrackingManager.getInstance()
    const report = tracking.GetCoin
    tracking.GetCoin = (coin, reason, count) => {
      if (reason === award) this.paid = plus(this.paid, { ...none, [coin === '金币' ? 'money' : 'gold']: count })
      report.call(tracking, coin, reason, count)
    }
  }

  /** Awards that the stored game counts as taken, and what came of them. */
  get balance() {
    return this.kept
  }

  private read(stored: Player): void {
    const player = { ...newcomer, ...stored }
    if (this.last) this.owed = plus(this.owed, earned(this.last, player))
    this.last = player
    this.kept = { owed: this.owed, paid: this.paid }
  }
}

function earned(before: Player, now: Player): Purse {
  const today = before.everyDayTaskDate === now.everyDayTaskDate
  const purses: Partial<Purse>[] = levels.filter(({ level }) => level > before.level && level <= now.level)
  for (const id of isNew(before.everyDayTaskAward, now.everyDayTaskAward, today)) {
    const task = tasks.find((each) => each.id === id)
    if (task) purses.push({ [task.awardType]: task.award })
  }
  if (before.offLineAwardDate && before.offLineAwardDate !== now.offLineAwardDate) purses.push(awards.letter)
  if (now.everyDayTaskAllFinishGife && !(today && before.everyDayTaskAllFinishGife))
    purses.push(awards.chestCoins, awards.chestJewels)
  for (const id of isNew(before.totalDayAward, now.totalDayAward, today)) purses.push(online[id] ?? none)
  if (before.lastEveryDayAwardDate && before.lastEveryDayAwardDate !== now.lastEveryDayAwardDate) {
    // the seventh day begins the ladder again, a level higher
    const day = now.everyDayAward.at(-1)
    const { money = 0, gold = 0 } = dayAwards[day ?? 6] ?? none
    const times = day === undefined ? before.everyDayAwardLevel : now.everyDayAwardLevel
    purses.push({ money: money * times, gold: gold * times })
  }
  return purses.reduce<Purse>((sum, { money = 0, gold = 0 }) => plus(sum, { money, gold }), none)
}
