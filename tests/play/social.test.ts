// Friends, neighbours and rankings as the player meets them.
import { afterEach, expect, test } from 'vitest'
import { Play } from './Play.ts'

let play: Play
afterEach(() => play.close())

async function open(save = 'sociable'): Promise<void> {
  play = await Play.start({ save })
  await play.enter({ greeted: true })
  await play.run(2)
}

const texts = (...names: string[]) => names.map((name) => play.node(name)?.text)

test('the pet looks through its friends, and the menu is there again', async () => {
  await open()
  await play.tap('menuBtn', 'hisBtn', 'firendBtn', 'FriendBox/rightBtn')
  expect(texts('FriendBox/nameText', 'FriendBox/relationText', 'FriendBox/heartText')).toEqual(['兔美妹', '好友', '7'])
  await play.tap('FriendBox/qmBtn', 'FriendQmBox/okBtn', 'FriendBox/close', 'closeMenuBtn', 'menuBtn')
  expect(play.faults).toEqual([])
})

test('a neighbour gives a gift back after ten minutes', async () => {
  await open()
  const { money } = play.records.playerInfo
  await play.tap('menuBtn', 'contatBtn', 'giftBtn', 'ContactBox/close')
  await play.run(610)
  await play.tap('contatBtn', 'getGiftBtn', 'AwardAnimationPanel')
  await play.run(2)
  expect(play.records.playerInfo.money).toBe(money + 25)
  expect(play.node('getGiftBtn')?.visible).toBe(false)
  expect(play.faults).toEqual([])
})

test('the whole ranking opens over the level and goes again', async () => {
  await open()
  await play.tap('levelTopBox', 'LevelItemBox', 'totalRankBtn', 'TotalRankBox/close', 'LevelItemDisplayBox/closeBox')
  expect(play.faults).toEqual([])
})

test('the pet goes to work alone', async () => {
  await open()
  await play.tap('menuBtn', 'islandBtn', 'searchBtn', 'inviteBtn', 'ToastBox/okBtn', 'goBtn')
  await play.until('DOOR_SOUND')
  expect(play.faults).toEqual([])
})
