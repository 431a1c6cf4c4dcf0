import { DispatchManager } from '../../core/DispatchManager.ts'
import { fire } from '../../core/fire.ts'
import {
  type Box,
  type FrameClip,
  type Label,
  type Picture,
  type Point,
  Script,
  timers,
  tweens,
} from '../../engine/index.ts'
import { PetFigure } from './parts/PetFigure.ts'

interface Bubble {
  image: Picture
  text: Label
  /** Where it stands; it comes from a little below. */
  y: number
}

/** Milliseconds before the next character. */
const pace = 10
/** Longer texts break into lines. */
const longest = 20
/** What a bubble has around its text. */
const margin = 60
const lines = { width: 600, height: 60 }
/** Text widths below the first get the second, so that short words do not stand in tiny bubbles. */
const narrow = { below: 240, width: 310 }
/** The finger stays on the screen. */
const rightmost = 610

/** Hearts by the friendship from which on they are shown. */
const hearts = [
  [10, 'mainui/common/hg_xin4.png'],
  [6, 'mainui/common/hg_xin3.png'],
  [2, 'mainui/common/hg_xin2.png'],
] as const

/**
 * Speech bubbles whose text types itself. `DIALOG_TEXT_SHOW_ALL_FINISH` tells when the whole text stands.
 *
 * There is one text at a time, in whichever bubble it was asked for last; the one before it is then never announced.
 */
export class DialogBoxLogic extends Script {
  private plain!: Bubble
  private flipped!: Bubble
  private centred!: Bubble
  private spoken!: Bubble
  private heartIcon!: Picture
  private talkerBox!: Box
  private talker!: FrameClip
  private pet!: PetFigure

  private bubble: Bubble | null = null
  private text = ''
  private index = 0
  private pause = false
  private anchor: Point = { x: 0, y: 0 }

  /** The pet that talks itself has a box of its own, over open panels. */
  Init(mainDialogBox: Box): void {
    this.plain = bubbleOf(this.owner, 'dialog')
    this.flipped = bubbleOf(this.owner, 'dialogFlip')
    this.centred = bubbleOf(this.owner, 'dialogCenter')
    this.spoken = bubbleOf(mainDialogBox, 'dialogTalker')
    this.heartIcon = this.owner.get('heartIcon')
    this.talkerBox = mainDialogBox.get('talkerBox')
    this.talker = mainDialogBox.get('talker')
    this.pet = PetFigure.on(this.talkerBox, 'DialogBoxLogic').follow(this.talker)
    this.heartIcon.visible = false
    this.HideAllDialog()
    const bus = DispatchManager.getInstance()
    bus.On('PAUSE_GAME', this, this.onPause, [true])
    bus.On('RESUME_GAME', this, this.onPause, [false])
  }

  private onPause(pause: boolean): void {
    this.pause = pause
  }

  override release(): void {
    super.release()
    DispatchManager.getInstance().OffAll(this)
  }

  // --- bubbles ------------------------------------------------------------------------------------------------------

  ShowDialog(text: string): void {
    this.heartIcon.visible = false
    this.begin(this.plain, text)
  }

  /** With the friendship between the two who talk. */
  showDialogBoxWithHeart(text: string, heart: number): void {
    this.ShowDialog(text)
    const { image, text: label } = this.plain
    this.heartIcon.skin = hearts.find(([from]) => heart >= from)?.[1] ?? 'mainui/common/hg_xin1.png'
    this.heartIcon.pos(label.width, image.height > 102 ? 102 : 72).visible = true
  }

  ShowFlipDialog(text: string): void {
    this.begin(this.flipped, text)
  }

  ShowCenterDialog(text: string): void {
    this.begin(this.centred, text)
  }

  showTalker(text: string): void {
    this.talk(text, 100)
  }

  ShowCenterTalker(text: string): void {
    this.talk(text, 500)
  }

  hideTalker(): void {
    this.talker.stop()
    for (const node of [this.talkerBox, this.spoken.image, this.spoken.text]) node.visible = false
  }

  HideAllDialog(): void {
    timers.clear(this, this.type)
    this.bubble = null
    this.owner.visible = false
    for (const { image } of [this.plain, this.flipped, this.centred, this.spoken]) image.visible = false
  }

  /** Where a finger asks for a tap: at the lower right of the last bubble. */
  GetDialogPos(): Point {
    return this.anchor
  }

  private begin(bubble: Bubble, text: string): void {
    this.bubble = bubble
    this.text = text
    this.index = 0
    const { image, text: label, y } = bubble
    layOut(bubble, text)
    label.visible = false
    this.anchor = { x: Math.min(image.x + image.width + 20, rightmost), y: y + image.height - 30 }
    image.y = y + 16
    tweens.to(image, { y }, 120, { ease: 'backOut' })
    image.visible = this.owner.visible = true
    timers.once(pace, this, this.type)
  }

  private talk(text: string, y: number): void {
    this.pet.show()
    this.spoken.y = y
    this.begin(this.spoken, text)
    this.spoken.image.size(lines.width + 50, 132).x = 50
    this.spoken.text.size(lines.width, lines.height)
    this.talkerBox.y = y + 100
    this.talkerBox.visible = true
    this.talker.play()
  }

  // --- typing -------------------------------------------------------------------------------------------------------

  private type(): void {
    const { bubble } = this
    if (!bubble) return
    if (!this.pause && ++this.index > this.text.length) {
      this.finish()
      return
    }
    if (!this.pause) write(bubble, this.text.slice(0, this.index))
    timers.once(pace, this, this.type)
  }

  /** Ends the typing at once. */
  ShowAllText(): void {
    if (!this.bubble) return
    write(this.bubble, this.text)
    this.finish()
  }

  private finish(): void {
    timers.clear(this, this.type)
    this.bubble = null
    fire('DIALOG_TEXT_SHOW_ALL_FINISH')
  }
}

function bubbleOf(box: Box, name: string): Bubble {
  const image = box.get<Picture>(`${name}Image`)
  return { image, text: image.get(`${name}Text`), y: image.y }
}

function write({ text: label }: Bubble, text: string): void {
  label.text = text
  label.visible = true
}

function layOut({ image, text: label }: Bubble, text: string): void {
  label.text = text
  label.wrap = text.length > longest
  if (label.wrap) {
    label.size(lines.width, lines.height)
    image.size(lines.width + margin, 132)
    return
  }
  label.size(label.textWidth <= narrow.below ? narrow.width : label.textWidth, 40)
  image.size(label.width + margin, 102)
}
