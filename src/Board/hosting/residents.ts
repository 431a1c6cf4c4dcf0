// What the host asks of the scripts that live in the board's scene.
import type { AwardObjectInfo } from '../../core/AwardObjectInfo.ts'
import type { WallpaperData } from '../../data/records.ts'
import { type Box, type Point, reportMissing } from '../../engine/index.ts'

export interface Resident {
  Init(): void
}

export interface Background extends Resident {
  Change(wallpaper: WallpaperData): void
}

export interface PlayerDisplay extends Resident {
  showLifeBtn(): void
  showMoneyTopDisplay(): void
  HideMoneyTopDisplay(): void
  ShowLevelTopBox(): void
  HideLevelTopBox(): void
  moneyChange(change: number): void
  onGoldChange(change: number): void
  showGoldDot(on: boolean): void
  showLifeDot(): void
  hideLifeDot(): void
  showLifeNewDot(): void
  hideLifeNewDot(): void
}

export interface MainButtons extends Resident {
  updateMenuDot(): void
  showOutsideBtn(): void
  showInsideBtn(): void
  showDoorEventDot(): void
  hideDoorEventDot(): void
  showTimeBtn(): void
  showLightBtn(): void
  onUpdateOnlineBox(): void
  showTimeLabel(): void
  hideTimeLabel(): void
  updateTimeLabel(text: string): void
}

export interface Gauges extends Resident {
  Show(): void
  Hide(): void
}

export interface TargetBanner extends Resident {
  ShowWithData(target: object): void
}

export interface Bubbles {
  Init(talker: Box): void
  ShowDialog(text: string): void
  showDialogBoxWithHeart(text: string, heart: number): void
  ShowFlipDialog(text: string): void
  ShowCenterDialog(text: string): void
  showTalker(text: string): void
  ShowCenterTalker(text: string): void
  hideTalker(): void
  ShowAllText(): void
  HideAllDialog(): void
  GetDialogPos(): Point
}

export interface Pointers extends Resident {
  ShowClickFinger(name: string): void
  ShowClickFingerWithpos(point: Point): void
  HideClickFinger(): void
  ShowFlipClickFinger(name: string): void
  HideFlipClickFinger(): void
  showTouchFinger(): void
  hideTouchFinger(): void
  showTouchFingerOnce(): void
  ShowBathFinger(): void
  hideBathFinger(): void
  ShowFingerUp(): void
  HideFingerUp(): void
}

export interface AwardReveal extends Resident {
  InitSubpanel(panel: Box): void
  InitShowObject(award: AwardObjectInfo): void
  Show(): void
  HideWithObject(award: AwardObjectInfo): void
}

/** The script of a node. Without one the board goes on, and whatever is asked of it does nothing. */
export function residentOf<T extends object>(node: Box): T {
  const script = node.scripts[0]
  if (script) return script as object as T
  reportMissing(`nobody lives in ${node.path}`)
  return new Proxy({} as T, { get: () => () => undefined })
}
