// The first screen. What stands in `bottomBox` is placed from the screen's lower edge up.
import type { ViewDocument } from '../../src/engine/formats.ts'
import { colour } from '../kit/draw.ts'
import { box, byCentre, centred, icon, label, node, picture, screen } from '../kit/panel.ts'

const white = colour.white
const MIDDLE = screen.width / 2

const notice = [
  '健康游戏忠告',
  '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。',
  '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
  '本游戏适合12周岁以上的用户使用；',
  '为了您的健康，请合理控制游戏时间',
]

const health = box({ name: 'healthBox', y: -176, width: screen.width, height: 176 }, [
  box({ x: 8, width: screen.width - 16, height: 240, radius: 30, fill: '#3c6b45', alpha: 0.88 }),
  ...notice.map((text, line) => centred(text, { x: MIDDLE, y: 15 + line * 31, width: 690, color: white, stroke: 0 })),
  centred('', { name: 'publisherText', x: MIDDLE, y: 164, width: 710, color: white, stroke: 0 }),
])

const progress = picture('ui/loading1.png', { name: 'loadProgress', x: 78, y: -352 }, [
  box({ name: 'bar', x: 16, y: 12, width: 562, height: 87, clip: true }, [picture('ui/loading2.png')]),
  box({ name: 'characterBox', x: 50, y: -105 }, [
    node('FrameClip', { name: 'loadingAnimation', source: 'uiLoad/Loading.ani', x: -52, y: 50, scale: 0.66 }),
  ]),
])

const enter = box({ name: 'enterBox', touchable: true, x: MIDDLE, y: -290, ...byCentre(460, 100) }, [
  picture('ui/button_apricot.png', { width: 460, height: 100, grid: [33, 33, 39, 33] }),
  icon('star', { x: 58, y: 44, size: 44 }),
  centred('点击进入游戏', { x: 230, y: 45, width: 330, style: 'title', color: white }),
  icon('star', { x: 402, y: 44, size: 44 }),
])

const bottom = box({ name: 'bottomBox', y: screen.height }, [
  node('FrameClip', { name: 'welcomeAnimation', source: 'uiLoad/Welcome.ani' }),
  health,
  progress,
  centred('', { name: 'loadText', x: MIDDLE, y: -204, width: 700, color: white }),
  label('点击重新启动', { name: 'restartText', x: MIDDLE - 90, y: -226, color: white, underline: true }),
  enter,
  label('《隐私协议政策》', {
    name: 'secText',
    x: MIDDLE - 112,
    y: -222,
    // below it nothing is tapped
    hitArea: { x: -20, y: -12, width: 264, height: 88 },
    color: white,
    underline: true,
  }),
])

const top = box({ name: 'topBox' }, [
  picture('lineui/name.png', { x: MIDDLE, y: 190, ...byCentre(480, 150), scale: 1.22 }),
  centred('', { name: 'homeText', x: 424, y: 42, width: 616, color: white }),
  picture('ui/12+.png', { name: 'teenHint', x: 22, y: 24, scale: 0.8 }),
  box({ name: 'changeBox', x: 630, y: 24, width: 100, height: 130 }, [
    picture('mainui/icon/home_sz.png', { name: 'changeBtn', width: 90, height: 90 }),
    centred('用户', { x: 45, y: 108, width: 100, color: white }),
  ]),
])

export const views: Record<string, ViewDocument> = {
  'scene/LoadScene.scene': {
    ...box({ name: 'LoadScene', ...screen, scripts: ['Load/LoadLogic'] }, [
      box({ name: 'bgBox', ...screen }, [picture('ui/loading.jpg', { name: 'bgSprite' }), bottom, top]),
      box({ name: 'shimingBox', ...screen }),
      box({ name: 'ToastBox', ...screen }),
    ]),
    runtime: 'Load/LoadUI',
  },
}
