import { rmSync } from 'node:fs'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { buildForTests, newPhone } from './built.ts'
import type { Phone, Trouble } from './Phone.ts'

const kinds = ['wechat', 'qq'] as const
let folders: Record<(typeof kinds)[number], string>

beforeAll(async () => {
  const [wechat, qq] = await Promise.all(kinds.map((kind) => buildForTests(kind)))
  folders = { wechat: wechat as string, qq: qq as string }
}, 120_000)
afterAll(() => {
  for (const folder of Object.values(folders)) rmSync(folder, { recursive: true })
})

const food = 'BingxiangItemBox'

async function openFridge(phone: Phone): Promise<void> {
  await phone.tap('WelcomePage/close')
  await phone.tap('feedBox')
  await phone.until('the fridge is open', () => phone.find(food)?.tappable)
}

test.each(kinds)('%s: a finger feeds a hungry pet, and it is there again after the game was closed', async (kind) => {
  const phone = newPhone(kind, folders[kind])
  await phone.open()
  await openFridge(phone)
  const { feed } = phone.game.records.petInfo
  expect(phone.find(food)?.text).toBe('小鱼饭团 5')
  await phone.tap(food)
  await phone.until('the pet has eaten', () => phone.game.records.petInfo.feed > feed + 20)
  await phone.until('the fridge opens again', () => phone.find(food)?.text === '小鱼饭团 4')
  phone.tell('Hide')
  await phone.run(0.5)
  const fed = phone.game.records.petInfo.feed

  await phone.open()
  await openFridge(phone)
  expect(phone.find(food)?.text).toBe('小鱼饭团 4')
  expect(Math.abs(phone.game.records.petInfo.feed - fed)).toBeLessThan(3)
  expect([...phone.game.faults, ...phone.errors]).toEqual([])
})

test.each<[string, (seconds: number) => Trouble, string[]]>([
  ['come late', () => ({ delay: 7000 }), []],
  ['fail twice', (seconds) => (seconds < 2 ? 'fails' : undefined), ['重新尝试登录中', '重新尝试登录中']],
  [
    'cannot be had for half a minute',
    (seconds) => (seconds < 30 ? 'fails' : undefined),
    ['重新尝试登录中', '重新尝试登录中', '重新尝试登录中', '请点击重新启动'],
  ],
])('packages that %s: the start says so, and goes on by itself', async (_, trouble, says) => {
  const phone = newPhone('wechat', folders.wechat)
  const begun = phone.world.now
  phone.trouble = (matter) => (matter.startsWith('package') ? trouble((phone.world.now - begun) / 1000) : undefined)
  await phone.open()
  await phone.until('the board is open', () => phone.find('feedBox')?.visible, 90)
  expect(phone.seen.slice(0, 4)).toEqual(says.map((text) => `toast 获取数据失败！${text}`))
  expect(phone.game.faults).toEqual([])
})
