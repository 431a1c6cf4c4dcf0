// Everything on the board is pressed, opened and closed at random, over a network that is not always there.
import { afterEach, expect, test } from 'vitest'
import { seeded } from '../../src/core/chance.ts'
import { Caretaker } from './driver/Caretaker.ts'
import { calm } from './driver/calm.ts'
import { census, grown } from './driver/census.ts'
import { watchCovers } from './driver/covers.ts'
import { Monkey } from './driver/Monkey.ts'
import { provided } from './driver/provided.ts'
import { Trouble } from './driver/Trouble.ts'
import { Play } from './Play.ts'

/** `HOURS=8` presses on for longer, `SEED=5` elsewhere. */
const { HOURS = '0.5', SEED = '1' } = process.env

let play: Play
afterEach(() => play.close())

test('an hour of random presses leaves a working board and nothing else', async () => {
  const chance = seeded(Number(SEED))
  play = await Play.start({ seed: Number(SEED), save: provided() })
  const player = new Caretaker(play, chance)
  const monkey = new Monkey(play, chance)
  const trouble = new Trouble(play, chance)
  const covers = watchCovers()

  const pressOn = async (seconds: number) => {
    const end = play.host.now + seconds * 1000
    while (play.host.now < end) {
      await monkey.press()
      await play.run(chance() ** 2 * 3)
      if (chance() < 0.02) trouble.on = !trouble.on
      expect(covers(), monkey.diary.slice(-20).join(', ')).toBeNull()
    }
    trouble.on = false
    await calm(play, player)
    const left = census()
    await play.tap('moodBox')
    return left
  }

  await calm(play, player)
  await play.tap('moodBox')
  const first = await pressOn(Number(HOURS) * 1800)
  const second = await pressOn(Number(HOURS) * 1800)
  expect(grown(first, second)).toEqual([])
  expect(play.faults.filter((fault) => !trouble.explains(fault))).toEqual([])
}, 600_000)
