// Every part of the kit, to look at while drawing and to copy from.
import type { ViewDocument } from '../../src/engine/formats.ts'
import {
  badge,
  box,
  bubble,
  button,
  card,
  centred,
  counter,
  dim,
  icon,
  input,
  label,
  lock,
  menuButton,
  panel,
  panelWindow,
  plate,
  price,
  progress,
  roundButton,
  row,
  tab,
  toast,
} from '../kit/panel.ts'

const foods = ['草莓饭团', '红苹果', '牛奶', '小汉堡', '樱桃雪糕', '蛋包饭']

const fridge = panelWindow({ title: '冰箱', help: 'qmBtn', close: 'closeBingxiangBtn', height: 740 }, [
  ...foods.map((name, index) =>
    card({ x: 44 + (index % 3) * 188, y: 112 + Math.floor(index / 3) * 232, width: 176, height: 216 }, [
      plate('well', { x: 14, y: 14, width: 148, height: 124 }),
      icon('heart', { x: 88, y: 76, size: 90 }),
      centred(name, { x: 88, y: 168, width: 150 }),
      badge({ text: String(index * 4 + 1), x: 152, y: 24 }),
    ]),
  ),
  button({ name: 'resturant', face: 'resturantBtn', text: '餐厅', x: 320, y: 630 }),
])

const shop = panelWindow({ title: '宠物商店', close: 'closeShopBtn', height: 940 }, [
  tab({ name: 'itemBtn', text: '道具', x: 50, y: 96, on: true }),
  tab({ name: 'thingsBtn', text: '饰品', x: 185, y: 96, dot: 'thingBtnDot' }),
  tab({ name: 'clothBtn', text: '服装', x: 320, y: 96 }),
  tab({ name: 'fitBtn', text: '装修', x: 455, y: 96 }),
  plate('tray', { x: 40, y: 166, width: 560, height: 720 }, [
    row({ x: 14, y: 16, width: 532, height: 140 }, [
      plate('well', { x: 14, y: 14, width: 108, height: 104 }),
      icon('star', { x: 68, y: 66, size: 76 }),
      label('小足球', { x: 140, y: 20 }),
      progress({ x: 145, y: 76, width: 200, height: 30, value: 0.6, text: '3/5' }),
      button({ name: 'buyBtn', text: '88', icon: 'coin', colour: 'sun', x: 440, y: 70, width: 160 }),
    ]),
    row({ x: 14, y: 168, width: 532, height: 140 }, [
      plate('well', { x: 14, y: 14, width: 108, height: 104 }),
      lock({ x: 68, y: 56, text: 'Lv 5' }),
      label('滑板', { x: 140, y: 20 }),
      progress({ x: 145, y: 76, width: 200, height: 30, value: 0.3, colour: 'leaf' }),
      button({ name: 'adBtn', text: '免费', icon: 'tv', colour: 'lilac', x: 440, y: 70, width: 160 }),
    ]),
    card({ x: 14, y: 320, width: 258, height: 170, kind: 'card_on' }, [
      icon('stamp', { x: 129, y: 76 }),
      icon('tick', { x: 220, y: 30 }),
    ]),
    card({ x: 288, y: 320, width: 258, height: 170, kind: 'card_off' }, [
      price({ text: '88888', x: 129, y: 50 }),
      price({ text: '20', icon: 'jewel', x: 129, y: 110 }),
    ]),
    input({ name: 'nameText', prompt: '宠物名称', x: 60, y: 504, width: 440 }),
    roundButton('minus', { x: 60, y: 640 }),
    roundButton('plus', { x: 150, y: 640 }),
    roundButton('next', { x: 240, y: 640 }),
    roundButton('ok', { x: 350, y: 645 }),
    roundButton('no', { x: 480, y: 645 }),
  ]),
])

const buttons = [
  { name: 'infoBtn', face: 'infoSprite', icon: 'card', text: '档案', colour: 'apricot' },
  { name: 'outBtn', face: 'outSprite', icon: 'town', text: '城镇', colour: 'sky' },
  { name: 'careBtn', face: 'careSprite', icon: 'kit', text: '治疗', colour: 'coral' },
  { name: 'roomBtn', face: 'roomSprite', icon: 'house', text: '家', colour: 'leaf' },
  { name: 'bagBtn', face: 'bagSprite', icon: 'bag', text: '背包', colour: 'sun' },
  { name: 'islandBtn', face: 'islandSprite', icon: 'sign', text: '外出', colour: 'lilac' },
  { name: 'settingBtn', face: 'settingSprite', icon: 'gear', text: '设置', colour: 'cream' },
  { name: 'hisBtn', face: 'hisSprite', icon: 'album', text: '图鉴', colour: 'cream' },
  { name: 'contatBtn', face: 'contactSprite', icon: 'contacts', text: '好友', colour: 'cream' },
] as const

const menu = panelWindow({ title: '菜单', close: 'closeMenuBtn', height: 720 }, [
  ...buttons.map((each, index) =>
    menuButton({ ...each, x: 130 + (index % 3) * 190, y: 184 + Math.floor(index / 3) * 190, dot: `${each.name}Dot` }),
  ),
])

const colours = ['coral', 'apricot', 'sun', 'leaf', 'sky', 'lilac', 'cream', 'grey'] as const

const small = panelWindow({ title: '提示', height: 620, width: 560 }, [
  ...colours.map((colour, index) =>
    button({ text: '确定', colour, x: 150 + (index % 2) * 260, y: 160 + Math.floor(index / 2) * 104 }),
  ),
])

export const views: Record<string, ViewDocument> = {
  'gallery/Fridge.prefab': panel('Gallery', null, [
    dim({ name: 'fullbg' }),
    toast({ text: '获得 金币 +150', icon: 'coin', x: 375, y: 120 }),
    fridge,
    bubble({ text: '木有食物了！可以去餐厅吃哦\n今天想吃点什么呢？', x: 45, y: 1080 }),
  ]),
  'gallery/Shop.prefab': panel('Gallery', null, [
    dim({ name: 'fullbg' }),
    counter({ name: 'moneyBox', icon: 'coin', textName: 'moneyText', x: 180, y: 66 }),
    counter({ name: 'goldBox', icon: 'jewel', textName: 'goldText', add: 'addgold', x: 420, y: 66 }),
    shop,
  ]),
  'gallery/Menu.prefab': panel('Gallery', null, [dim({ name: 'fullbg' }), menu]),
  'gallery/Small.prefab': panel('Gallery', null, [
    dim({ name: 'fullbg' }),
    small,
    box(
      { x: 275, y: 1180 },
      [0, 1, 2, 3, 4].map((at) => icon(at === 1 ? 'pageOn' : 'page', { x: at * 50, y: 0 })),
    ),
    centred('轻触继续', { x: 375, y: 1240, width: 300, color: '#ffffff' }),
  ]),
}
