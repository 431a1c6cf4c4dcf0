import { fire } from '../../core/fire.ts'
import { FrameClip, loader, timers } from '../../engine/index.ts'
import { SceneryPart } from './SceneryPart.ts'

const CLIP_PATH = 'mainui2/ImageAnimation/travelFlight1.ani'
/** For a pass whose clip cannot be loaded: trips still wait for its end. */
const PASS_DURATION = 2000

/** The plane that crosses the adventure road. Trips wait for the end of its pass. */
export class Plane extends SceneryPart {
  private travelFlight: FrameClip | null = null

  InitFlight(): void {
    this.HideFlight()
    const plane = this.layer.addChild(new FrameClip())
    this.travelFlight = plane
    plane.on('label', this, this.onAnimationLabel)
    const fly = () => {
      if (plane === this.travelFlight) this.maoxianRoadAgain()
    }
    const load = () => plane.load(CLIP_PATH, { complete: fly })
    loader.load(['backg/flight.png', CLIP_PATH], { complete: load })
  }

  HideFlight(): void {
    timers.clear(this, this.land)
    this.travelFlight?.destroy()
    this.travelFlight = null
  }

  /** One more pass. */
  maoxianRoadAgain(): void {
    const plane = this.travelFlight
    if (!plane) return
    plane.visible = true
    plane.play()
    if (!plane.isLoaded) timers.once(PASS_DURATION, this, this.land)
  }

  override end(): void {
    super.end()
    this.HideFlight()
  }

  private onAnimationLabel(label: string): void {
    if (label === 'flightFinish') this.land()
    else if (label.includes('$')) fire('PET_ANIMATION_TAG', label)
  }

  private land(): void {
    this.travelFlight?.stop()
    if (this.travelFlight) this.travelFlight.visible = false
    fire('TRAVEL_PASS_ROAD_FINISH')
  }
}
