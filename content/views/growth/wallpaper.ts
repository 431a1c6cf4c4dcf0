// Another paper behind the board.
import type { ViewDocument } from '../../../src/engine/formats.ts'
import { button, centred, panel, panelWindow, picture, plate } from '../../kit/panel.ts'

const preview = { x: 96, y: 118, width: 448, height: 328 }

export const views: Record<string, ViewDocument> = {
  'mainui/prefab/WallpaperBox.prefab': panel('WallpaperBox', 'Board/UI/WallpaperBoxLogic', [
    panelWindow({ title: '更换壁纸', help: 'qmBtn', close: 'closeBtn', height: 674 }, [
      plate('card', preview, [picture('', { name: 'bgImage', x: 14, y: 12, width: 420, height: 300 })]),
      centred('换一换心情，也换一换壁纸吧', { x: 320, y: 482, width: 480, style: 'aside' }),
      button({ name: 'wallBtn', x: 320, y: 566, width: 300, text: '随机抽取', icon: 'tv', colour: 'lilac' }),
    ]),
  ]),
}
