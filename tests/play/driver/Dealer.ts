// Whoever makes a deal by taps, and keeps the books of it: what was stored since, and what it was paid for.
import { expect } from 'vitest'
import { setChance } from '../../../src/core/chance.ts'
import { PEvent } from '../../../src/core/PEvent.ts'
import { Play } from '../Play.ts'
import { day, everyLesson } from '../saves.ts'
import type { Deal, Document, Start, Step } from './deals.ts'

export class Dealer {
  /** Documents that were stored since the deal began. */
  documents: Document[] = []
  play!: Play

  /** The lessons and the first illness are over, and the day has no news. Whatever film is asked for is watched to its end. */
  async open(start: Start): Promise<void> {
    const { luck, friends, greeted = true, player, ...home } = start
    const stored = new Map<string, string>()
    const put = stored.set.bind(stored)
    stored.set = (key, text) => {
      if (key === 'localdata') this.documents.push(JSON.parse(text).data)
      return put(key, text)
    }
    this.play = await Play.start({
      ...day({ kind: 12, ...home, player: { tuNumber: [...everyLesson, PEvent.Ill], exp: 0, gold: 100, ...player } }),
      host: { stored },
    })
    Object.assign(this.play.host, {
      ads: { reward: (_: string, __: unknown, done: (end: boolean) => void) => done(true) },
    })
    await this.play.enter({ greeted })
    if (friends) this.play.records.npcModel.FullMeetFriend()
    if (luck !== undefined) setChance(() => luck)
  }

  // --- taps ---------------------------------------------------------------------------------------------------------------------

  async take(...steps: readonly Step[]): Promise<void> {
    for (const step of steps) await (typeof step === 'string' ? this.play.tap(step) : step(this.play))
  }

  // --- books --------------------------------------------------------------------------------------------------------------------

  /** The records as they would be stored now. */
  record(): Document {
    const { playerInfo, petInfo, bagModel } = this.play.records
    const parts = { player: playerInfo.getSaveInfo(), pet: petInfo.getSaveInfo(), bag: bagModel.getSaveInfo() }
    return JSON.parse(JSON.stringify(parts))
  }

  /** How often the deal was made in the end: once at most. */
  check(before: Document, { made, money = 0, gold = 0, uses = made, brings }: Deal): number {
    let times = 0
    for (const document of [...this.documents, this.record()]) {
      const since = (count: (of: Document) => number) => count(document) - count(before)
      times = since(made)
      const coins = typeof money === 'function' ? money(document) : money
      const [goods, number] = brings ?? [() => 0, 0]
      const books = {
        times,
        money: since(({ player }) => player.money),
        gold: since(({ player }) => player.gold),
        used: Math.abs(since(uses)),
        brought: since(goods),
      }
      expect(books).toEqual({
        times: times === 0 ? 0 : 1,
        money: times * coins + 0,
        gold: times * gold + 0,
        used: times,
        brought: times * number,
      })
    }
    return times
  }
}
