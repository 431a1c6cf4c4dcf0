// The restaurant, the market, the wardrobe and the vendor, as a player visits them.
import { afterEach, expect, test } from 'vitest'
import { PEvent } from '../../src/core/PEvent.ts'
import { EventManager } from '../../src/sim/EventManager.ts'
import { Play } from './Play.ts'
import { saves } from './saves.ts'

let play: Play
afterEach(() => {
  expect(play.faults.map(({ message }) => message)).toEqual([])
  play.close()
})

const isRunning = (kind: PEvent) => () => EventManager.getInstance().curEvent?.event === kind

/** Opens the board for a pet of a kind (1 a child, 7 an adult), on a day that has begun. */
async function open({ kind = 7, pet = {}, player = {}, bag = {}, hour = 9, seed = 1 } = {}): Promise<void> {
  const now = new Date(2026, 4, 1, hour)
  const save = saves.home?.(now) as { player: object; pet: object; bag: object }
  play = await Play.start({
    now: `2026-05-01 ${String(hour).padStart(2, '0')}:00:00`,
    seed,
    save: {
      ...save,
      player: { ...save.player, everyDayTaskDate: now, ...player },
      pet: { ...save.pet, data: { id: kind }, ...pet },
      bag: { ...save.bag, ...bag },
    },
  })
  await tap('enterBox', 'WelcomePage/close')
}

/** Taps one after the other, each as soon as it can be reached and has come to rest. */
async function tap(...names: string[]): Promise<void> {
  for (const name of names) {
    await play.until(() => play.node(name)?.tappable)
    await play.run(0.4)
    await play.tap(name)
  }
}

/** Waits for the end of what somebody says, and taps. */
async function listen(): Promise<void> {
  await play.until('DIALOG_TEXT_SHOW_ALL_FINISH')
  await play.touch(375, 700)
}

test('a meal at the restaurant', async () => {
  await open()
  await tap('menuBtn', 'outBtn', 'resturantBtn')
  await listen()
  await tap('ResturantItemBox')
  const { petInfo, playerInfo } = play.records
  await play.until(() => petInfo.feed > 80)
  expect(playerInfo.money).toBe(992)
  await tap('closeResturanBtn')
  await play.until(isRunning(PEvent.StayAtHome))
  await play.until(() => play.node('doorBtn')?.tappable)
})
