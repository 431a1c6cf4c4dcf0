// The two menus through which the pet is fed, and their cards. Bag and shops show their goods on the same cards.
import type { ViewDocument, ViewNode } from '../../../src/engine/formats.ts'
import { colour } from '../../kit/draw.ts'
import {
  badge,
  box,
  button,
  byCentre,
  card,
  centred,
  label,
  list,
  lock,
  panel,
  panelWindow,
  picture,
  plate,
} from '../../kit/panel.ts'

const white = colour.white

/** Where a script puts the picture of the goods, in the middle of a well. */
export const goods = (x: number, y: number, { name = 'spritebg', side = 120 } = {}): ViewNode[] => [
  plate('well', { x: x + side / 2 - 74, y: y + side / 2 - 62, width: 148, height: 124 }),
  box({ name, x, y, width: side, height: side }, [picture('', { name: 'sprite' })]),
]

/** A card that shrinks about its middle. What hangs over its upper edge needs some room. */
export const body = (width: number, height: number, children: ViewNode[], above = 0): ViewNode[] => [
  card({ name: 'bg', x: width / 2, y: above + height / 2, ...byCentre(width, height) }, children),
]

/** The region that alone has a dish stands on a label over the upper edge of its card. */
const region = { y: -9, width: 146, height: 42 } as const

/** Buttons of a card are drawn larger and rest at this scale. */
export const cardButton = { x: 90, y: 206, width: 240, height: 84, style: 'note', iconSize: 56, scale: 0.6 } as const

const rows = { x: 38, columns: 3, spaceX: 12 }

export const views: Record<string, ViewDocument> = {
  'mainui/prefab/BingxiangItemBox.prefab': box(
    { name: 'BingxiangItemBox', width: 180, height: 189 },
    body(176, 186, [
      ...goods(28, 14),
      centred('', { name: 'spriteName', x: 88, y: 154, width: 152 }),
      badge({ text: '', textName: 'countText', x: 150, y: 26 }),
    ]),
  ),

  'mainui/prefab/ResturantItemBox.prefab': box(
    { name: 'ResturantItemBox', width: 180, height: 252 },
    body(
      180,
      240,
      [
        ...goods(30, 18),
        centred('', { name: 'nameText', x: 90, y: 160, width: 160 }),
        plate('price', { ...region, name: 'limitedBg', x: 90 - region.width / 2 }),
        centred('', { name: 'limitedName', x: 90, y: region.y + 20, width: region.width - 24 }),
        lock({ name: 'lockSprite', x: 146, y: 106, size: 52 }),
        centred('', { name: 'levelText', x: 146, y: 118, width: 56, color: white }),
        button({
          ...cardButton,
          name: 'buyBtn',
          textName: 'priceText',
          text: '188',
          icon: 'coin',
          iconName: 'priceSprite',
          colour: 'sun',
        }),
        button({ ...cardButton, name: 'adBtn', text: '免费', icon: 'tv', colour: 'lilac' }),
      ],
      -region.y,
    ),
  ),

  'mainui/prefab/BingxiangPanel.prefab': panel('BingxiangPanel', 'Board/UI/BingxiangMenuLogic', [
    panelWindow({ title: '冰箱', help: 'qmBtn', close: 'closeBingxiangBtn', height: 970 }, [
      list({
        ...rows,
        name: 'bingxiangtItemList',
        spaceY: 12,
        y: 108,
        width: 564,
        height: 676,
        remark: '冰箱有空位，肚子也有空位',
      }),
      box({ name: 'nofoodHint', x: 60, y: 270, width: 520, height: 300 }, [
        picture('ui/fridge_empty.png', { x: 130 }),
        label('木有食物了！可以去餐厅吃哦', { y: 262, width: 520, style: 'text', align: 'center' }),
      ]),
      button({ name: 'resturant', face: 'resturantBtn', text: '餐厅', x: 320, y: 854, width: 260 }),
    ]),
  ]),

  'mainui/prefab/ResturantPanel.prefab': panel('ResturantPanel', 'Board/UI/ResturantPanelLogic', [
    panelWindow({ title: '餐厅', help: 'qmBtn', close: 'closeResturanBtn', height: 1010 }, [
      list({ ...rows, name: 'resturantItemList', y: 102, width: 564, height: 852, spaceY: 4 }),
    ]),
  ]),
}
