// What lies over the board for a moment and lets taps through.
import type { ViewDocument } from '../../../src/engine/formats.ts'
import { box, icon, panel, picture } from '../../kit/panel.ts'

export const views: Record<string, ViewDocument> = {
  'mainui/prefab/DanmuBox.prefab': panel('DanmuBox', 'Board/UI/DanmuLogic', [
    // heights are those of the room
    box({ name: 'bg', y: 304 }),
  ]),

  // the viewfinder lies exactly over the room
  'mainui/prefab/CameraBox.prefab': panel('CameraBox', 'Board/UI/CameraBoxLogic', [
    box({ name: 'frame', y: 304, width: 750, height: 750 }, [
      picture('mainui2/panel/pz_yin2.png', { width: 750, height: 750 }),
    ]),
  ]),

  'mainui/prefab/JieSuoBox.prefab': panel('JieSuoBox', 'Board/UI/JiesuoBoxLogic', [
    icon('secondui/levelup/js_light.png', { name: 'lightSprite', x: 375, y: 667 }),
    icon('mainui/common/js_suo0.png', { name: 'lockSprite', x: 375, y: 667 }),
  ]),
}
