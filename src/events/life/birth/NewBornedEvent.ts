import { AnimationType } from '../../../animation/petKeys.ts'
import type { BgManager } from '../../../Board/BgManager.ts'
import { Constant } from '../../../core/Constant.ts'
import { ToyAnimationType } from '../../../core/enums.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { DataManager } from '../../../data/DataManager.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import { above } from '../../../sim/above.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { hideControls, openEgg } from '../../../sim/idioms/index.ts'
import { SkeletonManager } from '../../../sim/SkeletonManager.ts'
import { nest, showEgg } from './egg.ts'

type Popper = (bg: BgManager) => void

/** What the two party poppers do at the tags of the celebration. At the end of each only paper is left in the air. */
const poppers: Readonly<Record<string, Popper>> = {
  '#l1': (bg) => {
    bg.ShowLapao1()
    bg.ShowUI1('l1_f')
  },
  '#l2': (bg) => bg.ShowUI1('l2_f', '+0', '-50'),
  '#l3': (bg) => bg.ShowUI1('l3_f', '+0', '-50'),
  '#l32': (bg) => bg.ShowUI1('l3_f', '+0', '+50'),
  '#l3h': (bg) => bg.ShowUI1('l4_f'),
  '#l4': (bg) => {
    bg.ShowLapao2()
    bg.ShowUI2('l1')
  },
  '#l5': (bg) => bg.ShowUI2('l2', '+0', '-50'),
  '#l6': (bg) => bg.ShowUI2('l3', '+0', '-50'),
  '#l62': (bg) => bg.ShowUI2('l3', '+0', '+50'),
  '#l6h': (bg) => bg.ShowUI2('l4'),
}

/** An egg rolls into the home, and the player opens it. The child has no name yet, so naming follows. */
export class NewBornedEvent extends EventBase {
  override event = PEvent.NewBorned

  override startEvent(): void {
    super.startEvent()
    this.bgManager.showPlace(Place.HomeClean)
    this.petManager.HidePet()
    above.board().showMoneyTopDisplay()
    above.board().HideBottonInfoBox()
    hideControls()
    showEgg(this, this.rollIn)
  }

  private rollIn(): void {
    this.petManager.Borned()
    this.play(this.toyManager, ToyAnimationType.GundongEnter, this.letPlayerOpen)
  }

  private letPlayerOpen(): void {
    openEgg(this, this.celebrate, () => this.petManager.setPos(...nest))
  }

  private celebrate(): void {
    this.hold('poppers', () => this.clearPoppers())
    this.registerListener('PET_ANIMATION_TAG', this, (tag: string) => poppers[tag]?.(this.bgManager))
    this.play(this.petManager, AnimationType.CelebrationBorn, this.settle)
  }

  private clearPoppers(): void {
    this.bgManager.hideBgSprite()
    this.bgManager.hideBgSprite2()
    const { spine } = LocalDataReader.getInstance().getImageSpriteData('lap1') ?? {}
    if (spine) SkeletonManager.getInstance().ClearUISkelton(spine)
  }

  private settle(): void {
    this.loop(this.petManager, AnimationType.Normal)
    DataManager.getInstance().AddMenuEventDot(Constant.INFO)
    this.finishEvent()
  }
}
