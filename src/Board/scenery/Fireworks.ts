import { draw } from '../../core/chance.ts'
import { fire } from '../../core/fire.ts'
import { FrameClip, loader, timers } from '../../engine/index.ts'
import { SceneryPart } from './SceneryPart.ts'

const CLIP_PATH = 'mainui2/ImageAnimation/Yanhua.ani'
const pictures = ['lineui/marry/yan1.png', 'lineui/marry/yan2.png']
const colours = ['#ffc4d4', '#ffe08a', '#a8e0ff', '#bff2b4', '#d6c6ff'] as const

const places: readonly (readonly [x: number, y: number, scale: number])[] = [
  [200, 400, 1.5],
  [40, 500, 1.5],
  [300, 200, 1],
  [200, 100, 1],
  [120, 350, 1.5],
  [100, 200, 1.5],
  [0, 0, 2],
  [320, 50, 2],
  [-50, -50, 1],
  [-30, 250, 1],
  [-50, 550, 1],
  [500, 30, 1.5],
  // above and below the place, where a high screen goes on
  [60, -330, 2],
  [430, -220, 1.5],
  [330, 640, 2],
  [0, 820, 1.5],
]
const finale = [400, 300, 1.5] as const

/** The wedding's fireworks. They end when the finale has burst once. */
export class Fireworks extends SceneryPart {
  private yanhuaAnimation: FrameClip[] = []

  playYanhuaAnimation(): void {
    this.clear()
    loader.load([...pictures, CLIP_PATH], { caller: this, complete: this.loadYanhua })
  }

  override end(): void {
    super.end()
    this.clear()
  }

  private loadYanhua(): void {
    if (this.layer.destroyed) return
    fire('FIREWORKS_SOUND')
    for (const place of places) this.burst(place, draw(9))
    timers.once(1000, this, this.delayShow)
  }

  private delayShow(): void {
    this.burst(finale, 0).on('complete', this, this.hideYanhuaAnimation)
  }

  private burst([x, y, scale]: (typeof places)[number], from: number): FrameClip {
    const clip = this.layer.addChild(new FrameClip().pos(x, y).scale(scale))
    clip.tint = colours[this.yanhuaAnimation.length % colours.length] as string
    clip.load(CLIP_PATH, { complete: () => clip.play(from) })
    this.yanhuaAnimation.push(clip)
    return clip
  }

  private hideYanhuaAnimation(): void {
    this.clear()
    fire('BGANIMATION_FINISH')
  }

  private clear(): void {
    timers.clear(this, this.delayShow)
    for (const clip of this.yanhuaAnimation) clip.destroy()
    this.yanhuaAnimation = []
  }
}
