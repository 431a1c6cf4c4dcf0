import type { AdNGoldSelectBoxType } from '../core/AdNGoldSelectBoxType.ts'
import type { AwardObjectInfo } from '../core/AwardObjectInfo.ts'
import type { UnlockObjectInfo } from '../core/UnlockObjectInfo.ts'
import type { PhotoData } from '../data/records.ts'
import type { Box, Texture } from '../engine/index.ts'

/** A picture of the stage. */
export type Snapshot = Texture | null

/** What the pet's life and the steps that all events share ask of the board's screen. Events themselves use all of it. */
export interface BoardScreen {
  // --- nodes
  /** The panel of scenery and actors. */
  readonly center: Box
  readonly logoBox: Box
  /** Carries the tutorial's spotlight. */
  readonly tuBox: Box
  readonly doorBtn: Box
  readonly menuBtn: Box

  // --- the cover over the scene
  /** Flashes when the scenery changes to another place. */
  showCenterFullBox(): void
  beginLoadAnimation(): void
  LoadAnimationFinish(): void

  // --- talk and pointers
  showDialogBox(text: string): void
  showDialogBoxWithHeart(text: string, heart: number): void
  ShowFlipDialogBox(text: string): void
  ShowCenterDialogBox(text: string): void
  ShowTalker(text: string): void
  ShowCenterTalker(text: string): void
  HideTalker(): void
  hideDialogBox(): void
  ShowClickFinger(name: string): void
  HideClickFinger(): void
  showHintBox(text: string): void
  hideHintBox(): void
  InitHeartHintShow(text: string, kind: string): void

  // --- controls
  hideDoorBtn(): void
  hideLifeBtn(): void
  hideMenuBtn(): void
  HideOnlineBox(): void
  ShowBottomPanel(): void

  // --- boxes
  InitAwardPanel(info: AwardObjectInfo): void
  ShowAwardPanel(): void
  HideAwardPanel(info: AwardObjectInfo): void
  HideGotoShopPanel(): void
  InitAndShowUnlockBox(offer: UnlockObjectInfo): void
  HideUnlockBox(): void
  ShowAdNGoldSelectBoxLogic(kind: AdNGoldSelectBoxType): void
  CloseAdNGoldSelectBoxLogic(): void
  initNShowSelectBox(text: string, animation: string): void
  CloseSelectBox(): void
  InitAndShowNewEventBox(photo: PhotoData): void
  InitAndShowAwardBox(photo: PhotoData): void
  CloseAwardBox(): void
  InitShimingBoxNShow(): void
  closeShimingBox(): void

  // --- photos
  ShowCameraBox(): void
  HideCameraBox(): void
  PlayShootAnimation(): void
  ShowLightBox(): void
  closeDanmuBox(): void
  closeHeartHint(): void
  showLogoBox(): void
  ShowRandomEventPhotoImageBoxWithTitle(picture: Snapshot, title: string): void
  ShowFamilyPhotoImageBox(picture: Snapshot): void
  HidePhotoImageBox(): void
  PhotoImageBoxRefresh(): void
}
