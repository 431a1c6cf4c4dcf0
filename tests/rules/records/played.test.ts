// The records as a player opens them: by taps, in the real game.
import { afterEach, beforeEach, expect, test } from 'vitest'
import { BoardUI } from '../../../src/Board/BoardUI.ts'
import { DispatchManager } from '../../../src/core/DispatchManager.ts'
import { PEvent } from '../../../src/core/PEvent.ts'
import { LocalDataReader } from '../../../src/data/LocalDataReader.ts'
import type { PhotoData } from '../../../src/data/records.ts'
import { type Box, stage, timers } from '../../../src/engine/index.ts'
import { EventManager } from '../../../src/sim/EventManager.ts'
import { Play } from '../../play/Play.ts'
import { saves } from '../../play/saves.ts'

let play: Play
afterEach(() => play.close())

beforeEach(async () => {
  const now = new Date(2026, 4, 1, 8)
  const save = saves.home?.(now) as { player: object }
  const album = { unlockPet: [7, 1], finishawardArray: [0], showDotArry: ['info', 'his', 'family'] }
  play = await Play.start({ save: { ...save, player: { ...save.player, ...album, everyDayTaskDate: now } } })
  await tap('enterBox')
  await tap('WelcomePage/close')
  await play.until(() => EventManager.getInstance().curEvent?.event === PEvent.StayAtHome)
})

/** As soon as it can be reached; then whatever springs open has done so. */
async function tap(...names: string[]): Promise<void> {
  for (const name of names) {
    await play.until(() => play.node(name)?.tappable)
    await play.run(0.3)
    await play.tap(name)
  }
  await play.run(0.5)
}

/** Goes a way again and again. What a panel leaves behind grows each time; the pet's own life only goes up and down. */
async function again(way: () => Promise<void>): Promise<void> {
  const count = (node: Box): number => node.children.reduce((sum, child) => sum + count(child), 1)
  const burden = () => [count(stage), DispatchManager.getInstance().size, timers.count]
  await way()
  const first = burden()
  const rounds = 6
  for (let round = 0; round < rounds; round++) await way()
  for (const [index, now] of burden().entries()) expect(now - (first[index] ?? 0)).toBeLessThan(rounds)
  expect(play.faults).toEqual([])
}

test('the menu opens the pet’s card, the portrait and the generations', async () => {
  await tap('menuBtn')
  await again(async () => {
    await tap('infoBtn')
    expect(play.node('InfoConditionBox/nameText')?.text).toBe('团团')
    await tap('InfoConditionBox/close', 'hisBtn', 'familyBtn')
    expect(play.node('preText')?.text).toBe('收集率:13%')
    await tap('FamilyBox/close', 'hisBtn', 'historyBtn')
    await tap('DaisPanelBox/close')
  })
  const marks = play.records.playerInfo.showDotArry
  expect(['info', 'family', 'his'].filter((mark) => marks.includes(mark))).toEqual([])
})

test('the life book leads to a pet’s photos and their awards', async () => {
  await tap('lifeBtn', 'photoBtn', 'photoView/clickBox')
  expect(play.node('LifePetDetailBox/nameText')?.text).toBe('奶团妹')
  await tap('awardBtn')
  expect(play.node('AwardBox/pageText')?.text).toBe('2/2')
  await tap('AwardBox/leftBox')
  const { money } = play.records.playerInfo
  await tap('object1/getBtn', 'AwardAnimationSubPanel2')
  await play.until('AWARD_PANEL_HIDE')
  await play.run(1)
  expect([play.records.playerInfo.money - money, play.node('object1/gotSprite')?.visible]).toEqual([100, true])
  // the life book lies open below
  await tap('AwardBox/close', 'LifeBoxPanel/close')
  expect(play.faults).toEqual([])
})

test('what events open leaves nothing behind either', async () => {
  const board = BoardUI.instance
  const reader = LocalDataReader.getInstance()
  const photo = reader.getPhotoDataById(0) as PhotoData
  await again(async () => {
    board.InitSchoolPanel()
    board.ShowSchoolPanel()
    await tap('SchoolPanel/closeBtn')
    board.HideSchoolPanel()
    board.CloseSchoolPanel()
    board.InitClubPanel()
    board.LoadClubPanel(reader.getClubFrientData(6).slice(0, 3))
    board.ShowCLubPanel()
    await tap('marryBtn', 'hintsokBtn', 'ClubPanel/closeBtn')
    board.HideClubPanel()
    board.CloseClubPanel()
    board.InitPhotoImageBox()
    board.ShowPhotoImageBox(null, photo)
    await tap('nextphotoBtn')
    board.HidePhotoImageBox()
    board.ClosePhotoImageBox()
    board.InitAndShowNewEventBox(photo)
    await tap('NewEventBox')
  })
})
