import * as panels from './Board/panels/scripts.ts'
import { ShowPetBoxLogic } from './Board/ShowPetBoxLogic.ts'
import { registerBoard } from './Board/scripts.ts'
import { AwardObjectLogic } from './Board/UI/AwardObjectLogic.ts'
import { BagCloBoxLogic } from './Board/UI/BagCloBoxLogic.ts'
import { BagThingsBoxLogic } from './Board/UI/BagThingsBoxLogic.ts'
import { CheckBoxLogic } from './Board/UI/CheckBoxLogic.ts'
import { CombineBoxLogic } from './Board/UI/Item/CombineBoxLogic.ts'
import { DayItem } from './Board/UI/Item/DayItem.ts'
import { PaiBoxLogic } from './Board/UI/Item/PaiBoxLogic.ts'
import { PianoCoinBoxLogic } from './Board/UI/Item/PianoCoinBoxLogic.ts'
import { PianoCoinLogic } from './Board/UI/Item/PianoCoinLogic.ts'
import { PinoBoxLogic } from './Board/UI/Item/PinoBoxLogic.ts'
import { LifePhotoBoxLogic } from './Board/UI/LifePhotoBoxLogic.ts'
import { ShopClothesBoxLogic } from './Board/UI/ShopClothesBoxLogic.ts'
import { ShopFitsBoxLogic } from './Board/UI/ShopFitsBoxLogic.ts'
import { ShopThingsBoxLogic } from './Board/UI/ShopThingsBoxLogic.ts'
import { registerScript } from './engine/index.ts'
import { events } from './events/index.ts'
import { Cinema } from './films/Cinema.ts'
import { registerFirstScreen } from './Load/scripts.ts'
import { handDown } from './sim/above.ts'
import { stageSettings } from './stageSettings.ts'

/** Settings of the stage, and the classes that view documents name by their source paths. */
export const GameConfig = {
  ...stageSettings,

  /** For surroundings that have no ads of their own. */
  films: () => new Cinema(),

  /** Everything: first screen, board, panels, rows, events. */
  init(): void {
    registerFirstScreen()
    registerBoard()
    handDown({ events })
    for (const [name, kind] of Object.entries(panels)) registerScript(`Board/UI/${name}`, kind)
    registerScript('Board/UI/Item/DayItem', DayItem)
    registerScript('Board/UI/LifePhotoBoxLogic', LifePhotoBoxLogic)
    registerScript('Board/UI/AwardObjectLogic', AwardObjectLogic)
    registerScript('Board/ShowPetBoxLogic', ShowPetBoxLogic)
    registerScript('Board/UI/BagCloBoxLogic', BagCloBoxLogic)
    registerScript('Board/UI/BagThingsBoxLogic', BagThingsBoxLogic)
    registerScript('Board/UI/CheckBoxLogic', CheckBoxLogic)
    registerScript('Board/UI/ShopClothesBoxLogic', ShopClothesBoxLogic)
    registerScript('Board/UI/ShopFitsBoxLogic', ShopFitsBoxLogic)
    registerScript('Board/UI/ShopThingsBoxLogic', ShopThingsBoxLogic)
    registerScript('Board/UI/Item/CombineBoxLogic', CombineBoxLogic)
    registerScript('Board/UI/Item/PaiBoxLogic', PaiBoxLogic)
    registerScript('Board/UI/Item/PianoBoxLogic', PinoBoxLogic)
    registerScript('Board/UI/Item/PianoCoinBoxLogic', PianoCoinBoxLogic)
    registerScript('Board/UI/Item/PianoCoinLogic', PianoCoinLogic)
  },
} as const
