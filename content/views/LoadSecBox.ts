// A long text over the start screen.
import type { ViewDocument } from '../../src/engine/formats.ts'
import { button, dim, label, panel, panelWindow, plate, scroll } from '../kit/panel.ts'

const width = 660
const height = 940

export const views: Record<string, ViewDocument> = {
  'mainui/prefab/LoadSecBox.prefab': panel('LoadSecBox', 'Board/UI/LoadSecBoxLogic', [
    dim({ name: 'fullbg' }),
    panelWindow({ name: 'mainBox', title: '隐私政策', titleName: 'titleText', width, height }, [
      plate('tray', { x: 44, y: 104, width: width - 88, height: height - 274 }),
      scroll({ name: 'sText', x: 66, y: 122, width: width - 132, height: height - 310 }, [
        label('', { name: 'longText', width: width - 132, wrap: true, leading: 12 }),
      ]),
      button({ name: 'okBtn', face: 'okSprite', text: '确定', x: width / 2, y: height - 100 }),
    ]),
  ]),
}
