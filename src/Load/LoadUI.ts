import { type Box, type FrameClip, type Label, type Picture, Scene, stage } from '../engine/index.ts'

/** Parts of the progress bar that move with it, in units of the bar. */
const barLength = 562
/** Height of the start picture down to where a screen may end. */
const groundLine = 1500

/** The first screen: the nodes of its view, and where they stand on screens of any height. */
export class LoadUI extends Scene {
  /** Fills the screen; a tap on it enters the game. */
  bgBox!: Box
  bgSprite!: Picture
  /** What stands at the upper edge, and what stands at the lower one. */
  topBox!: Box
  bottomBox!: Box
  /** The age badge. */
  teenHint!: Picture
  /** Switches the account, in the phone-app build. */
  changeBox!: Box
  changeBtn!: Picture
  loadProgress!: Picture
  bar!: Box
  /** Runs along at the end of the bar. */
  characterBox!: Box
  loadingAnimation!: FrameClip
  loadText!: Label
  restartText!: Label
  enterBox!: Box
  /** How the game can be kept, where it might be lost. */
  homeText!: Label
  /** The link to the privacy text. */
  secText!: Label
  publisherText!: Label
  /** Boxes over the screen. */
  shimingBox!: Box
  ToastBox!: Box

  override onEnable(): void {
    for (const node of [this.restartText, this.shimingBox, this.enterBox, this.secText, this.changeBox]) {
      node.visible = false
    }
    stage.on('resize', this, this.layOut)
    this.layOut()
  }

  override onDisable(): void {
    stage.offAll(this)
  }

  /** From 0 to 1. */
  setProgress(share: number): void {
    const length = barLength * share
    this.bar.size(length, 87)
    this.characterBox.pos(50 + length, -105)
  }

  private layOut(): void {
    const { height } = stage
    this.bgBox.height = height
    // on a low screen the ground stays below those who stand on it, and sky is cut off
    this.bgSprite.y = Math.min(0, height - groundLine)
    this.bottomBox.y = height
    for (const layer of [this.shimingBox, this.ToastBox]) layer.y = (height - layer.height) / 2
  }
}
