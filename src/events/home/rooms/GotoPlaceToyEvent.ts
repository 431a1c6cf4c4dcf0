import { AnimationType } from '../../../animation/petKeys.ts'
import { ToyAnimationType } from '../../../core/enums.ts'
import { PEvent } from '../../../core/PEvent.ts'
import type { ItemData } from '../../../data/records.ts'
import { putOutToy } from '../../../data/rules/garden.ts'
import { PlacingEvent } from './PlacingEvent.ts'

/** A toy for the guests of the back garden. It takes the place of the one that lies there. */
export class GotoPlaceToyEvent extends PlacingEvent {
  override event = PEvent.GotoPlaceToy

  protected carry(): void {
    this.registerListener('PET_ANIMATION_TAG', this, (tag: string) => {
      if (tag === '$hidetoy') this.bgManager.HidePlaceToy()
    })
    this.play(this.toyManager, ToyAnimationType.PlaceToy)
    this.play(this.petManager, AnimationType.PlaceToy, this.goBack)
  }

  protected leaveThere(toy: ItemData): void {
    putOutToy(toy)
  }
}
