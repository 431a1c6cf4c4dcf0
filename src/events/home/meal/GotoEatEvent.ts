import { NPCAnimationType } from '../../../animation/npcKeys.ts'
import { AnimationType } from '../../../animation/petKeys.ts'
import { fire } from '../../../core/fire.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { above } from '../../../sim/above.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { bringParent, chooseParent } from '../../../sim/idioms/index.ts'

/** The pet goes to the kitchen; a parent comes along with a child. */
export class GotoEatEvent extends EventBase {
  override event = PEvent.GoToEat
  readonly parentData = chooseParent()

  override startEvent(): void {
    super.startEvent()
    const board = above.board()
    this.hold('gauges', () => fire('ANIMATION_EVENT_FINISH'))
    this.hold('fridge', () => board.CloseBingxiangPanel())
    board.InitBingxiangPanel()
    this.bgManager.showPlace(Place.Kitchen)
    board.ShowBottonInfoBox()
    board.hideDoorBtn()
    board.HideOnlineBox()
    this.play(this.petManager, AnimationType.EnterRight, this.sitDown)
    bringParent(this, this.parentData, NPCAnimationType.KitchenNormal, NPCAnimationType.KitchenEnter)
  }

  private sitDown(): void {
    this.play(this.petManager, AnimationType.EnterKitchen, this.eat)
  }

  /** The meal goes on with the parent and the fridge that are here. */
  private eat(): void {
    this.handOver('companion')
    this.handOver('fridge')
    this.finishEventNSendNextEvent(PEvent.onKitchen, this.parentData)
  }
}
