import { afterEach, expect, test } from 'vitest'
import { PEvent } from '../../src/core/PEvent.ts'
import { EventManager } from '../../src/sim/EventManager.ts'
import { Play } from './Play.ts'

let play: Play
afterEach(() => {
  expect(play.faults.map(({ message }) => message)).toEqual([])
  play.close()
})
const kind = () => EventManager.getInstance().curEvent?.event

test('probe', async () => {
  play = await Play.start({ save: 'child' })
  await play.until(() => play.node('enterBox')?.tappable)
  await play.tap('enterBox')
  await play.until(() => kind() === PEvent.OnUpgrade)
  await play.until(() => play.node('UpgradeBox')?.tappable)
  await play.run(0.5)
  await play.tap('UpgradeBox')
  for (let i = 0; i < 12; i++) {
    await play.run(1)
    console.log(i, play.fired.filter(x=>!/SOUND|CHANGE|IMAGE/.test(x)).join(' '), play.records.petInfo.data.id)
  }
  console.log(play.describe())
})
