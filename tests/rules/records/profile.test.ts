import { beforeEach, describe, expect, it } from 'vitest'
import { InfoConditionBoxLogic } from '../../../src/Board/UI/InfoConditionBoxLogic.ts'
import { PetBodyInfo } from '../../../src/data/PetBodyInfo.ts'
import type { Label, Picture } from '../../../src/engine/index.ts'
import { listen } from '../data/tables.ts'
import { bring, node, pass, tap, text } from '../hud/panels.ts'
import { begin, clips, raise, seen, view } from './records.ts'

beforeEach(() => begin())

function open(): InfoConditionBoxLogic {
  const card = bring(InfoConditionBoxLogic, view('InfoConditionBox'))
  card.Show()
  return card
}

describe('the pet’s card', () => {
  it('tells who it is', () => {
    const born = { bornDate: new Date(2021, 2, 7), xingzuo: 13, name: '毛毛', weight: 7, age: 3, dai: 0 }
    raise(2, { ...born, CookPoint: -1, MakeUpPoint: 3, ArtPoint: 9, SportPoint: 10, SciencePoint: 2 })
    const played = clips()
    const card = open()
    const texts = ['nameText', 'kgText', 'ageText', 'daiText', 'bronText', 'xingzuoText'].map((name) =>
      text(card, name),
    )
    expect(texts).toEqual(['毛毛', '7斤', '3天', '第0代', '2021年3月7日', '白羊座'])
    expect(node<Picture>(card, 'sexSprite').skin).toContain('xb_man')
    const levels = [1, 2, 3, 4, 5].map((skill) => node(card, `skill${skill}`).get<Label>('level').text)
    expect(levels).toEqual(['等级0', '等级1', '等级2', '等级3', '等级0'])
    pass(1020)
    expect(played).toEqual(['happy1', 'happy2', 'happy1'])
  })

  it.each([
    [0, '双鱼座'],
    [12, '双鱼座'],
    [23, '水瓶座'],
  ])('takes the star sign from the hour of birth: %i', (hour, sign) => {
    expect(open().getXingzuoString(hour)).toBe(sign)
  })

  const composed = new PetBodyInfo({ bodyId: 720 })
  const eatFoods = new Map([[23, 4]])
  it.each([
    ['a girl', 1, { eatCandyTimes: 14 }, 'childBox', ['糖类食品 10/10 304', '洗澡次数 0/10 0']],
    ['a boy', 2, { eatMeatTimes: 5 }, 'childBox', ['零食食品 0/10 0', '肉类食品 5/10 152']],
    [
      'a young woman',
      3,
      { shopTimes: 10 },
      'youthBox',
      ['水果食品 0/10 0', '蔬菜食品 0/10 0', '购买商品 10/10 151', '特产食品 0/10 0'],
    ],
    ['who inherits its looks', 4, { mom: 8, mom_Body_info: composed }, 'conditionBox', []],
    ['a grown pet', 8, { eatFoods }, 'adultBox', ['灰色 4/6 65', '肉色 0/6 0']],
  ])('tells what decides how it grows: %s', (_, id, fields, box, rows) => {
    raise(id, fields)
    const card = open()
    expect(seen(card, 'childBox', 'youthBox', 'adultBox', 'conditionBox')).toEqual([box])
    expect(node(card, 'qmBtn2').visible).toBe(rows.length > 0)
    const group = node(card, box)
    const drawn = rows.map((_, index) => {
      const texts = ['condi', 'progressText'].map((name) => group.get<Label>(`${name}${index + 1}`).text)
      const bar = group.get(`bgBar${index + 1}`).get('bgProgress')
      return [...texts, Math.round(bar.width)].join(' ')
    })
    expect(drawn).toEqual(rows)
  })

  it('takes the banner away with it', () => {
    const card = open()
    const heard = listen('BANNER_HIDE', 'CLOSE_SOUND', 'INFO_BOX_CLOSE')
    tap(card, 'close')
    card.owner.destroy()
    expect(heard.flat()).toEqual(['BANNER_HIDE', 'CLOSE_SOUND', 'INFO_BOX_CLOSE', 'BANNER_HIDE'])
  })
})
