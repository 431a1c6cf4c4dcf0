import { DanmuLogic } from '../Board/UI/DanmuLogic.ts'
import { LoadSecBoxLogic } from '../Board/UI/LoadSecBoxLogic.ts'
import { ResgiterNLogiBoxLogic } from '../Board/UI/ResgiterNLogiBoxLogic.ts'
import { ShimingBoxLogic } from '../Board/UI/ShimingBoxLogic.ts'
import { ToastBoxLogic } from '../Board/UI/ToastBoxLogic.ts'
import { registerRuntime, registerScript } from '../engine/index.ts'
import { LoadLogic } from './LoadLogic.ts'
import { LoadUI } from './LoadUI.ts'

/** The classes of the first screen and of every box that can lie over it. A page opens it with these alone. */
export function registerFirstScreen(): void {
  registerRuntime('Load/LoadUI', LoadUI)
  registerScript('Load/LoadLogic', LoadLogic)
  registerScript('Board/UI/LoadSecBoxLogic', LoadSecBoxLogic)
  registerScript('Board/UI/ToastBoxLogic', ToastBoxLogic)
  registerScript('Board/UI/DanmuLogic', DanmuLogic)
  registerScript('Board/UI/ShimingBoxLogic', ShimingBoxLogic)
  registerScript('Board/UI/ResgiterNLogiBoxLogic', ResgiterNLogiBoxLogic)
}
