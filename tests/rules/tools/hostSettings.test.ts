import { expect, it } from 'vitest'
import { faultsFor } from '../../../tools/mini/settings.ts'

const wechat = { wechatAppId: 'wx1', baseUrl: 'https://pet.example.com/', cloudEnvironment: 'pet' }

it.each<[string, Parameters<typeof faultsFor>, string[]]>([
  ['nothing is set', ['wechat', {}], ['wechatAppId', 'baseUrl', 'cloudEnvironment']],
  ['the game needs no more', ['wechat', wechat], []],
  ['a host refuses plain HTTP', ['qq', { qqAppId: '1', baseUrl: 'http://pet.example.com/' }], ['baseUrl']],
  ['files are looked for below the server', ['app', { baseUrl: 'https://pet.example.com' }], ['baseUrl']],
  ['the app can do without a server', ['app', {}], []],
  ['anybody could open rooms', ['wechat', { ...wechat, roomService: 'a.b' }], ['roomGameId', 'roomSecretKey']],
])('a build says which settings it lacks: %s', (_, given, names) => {
  expect(faultsFor(...given).map((line) => line.match(/^\w+/)?.[0])).toEqual(names)
})
