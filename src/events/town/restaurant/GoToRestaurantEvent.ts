import { NPCAnimationType } from '../../../animation/npcKeys.ts'
import { AnimationType } from '../../../animation/petKeys.ts'
import { PetStatue } from '../../../core/enums.ts'
import { fire } from '../../../core/fire.ts'
import { LocalString } from '../../../core/LocalString.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { DataManager } from '../../../data/DataManager.ts'
import { EggData } from '../../../data/EggData.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import type { FoodData } from '../../../data/records.ts'
import { type Price, priceOf } from '../../../data/rules/prices.ts'
import { roomForFood } from '../../../data/rules/purchases.ts'
import { above } from '../../../sim/above.ts'
import { chooseParent, PAYMENT_QUESTION, talk, walkTo } from '../../../sim/idioms/index.ts'
import { requestAd } from '../../../sim/requests.ts'
import { npcIds } from '../../npcIds.ts'
import { pay, sellAhead } from '../shops/paying.ts'
import { answerTo, chooseFriend, type Refusal } from './orders.ts'
import { RestaurantMeal } from './RestaurantMeal.ts'

/**
 * The pet goes to the restaurant and eats what the player orders, dish after dish, until the menu is closed. A child comes
 * with a parent; an older pet may meet a friend at the door.
 */
export class GoToRestaurantEvent extends RestaurantMeal {
  override event = PEvent.GoToRestaurant
  private readonly parentData = chooseParent(true)
  private readonly friendNpc = chooseFriend()

  protected get hasCompany(): boolean {
    return this.parentData !== null || this.friendNpc !== null
  }

  override startEvent(): void {
    super.startEvent()
    this.hold('restaurant', () => above.board().CloseResturanPanel())
    above.board().InitResturantPanel()
    this.hold('keeper', () => this.npcManager.hideNpc())
    const trip = { place: Place.Restaurant, inside: Place.RestaurantInside, keeper: npcIds.restaurantKeeper }
    if (this.friendNpc) {
      walkTo(this, { ...trip, enter: AnimationType.EnterRight, arrive: this.meetFriend }, this.greetFriend)
    } else {
      walkTo(this, trip, this.enter)
    }
  }

  // --- the company --------------------------------------------------------------------------------------------------------

  private bringCompany(): void {
    const { friendManager, friendNpc } = this
    const pet = LocalDataReader.getInstance().getPetDataById(friendNpc?.data.petId ?? -1)
    const look = this.parentData ?? pet?.getBodyInfo()
    this.hold('company', () => friendManager.hideNpc())
    if (look) friendManager.showNpcPet(look)
    else if (friendNpc) friendManager.showNpc(friendNpc.data.id)
  }

  /** A guest of the garden stays outside. */
  private meetFriend(): void {
    this.npcManager.hideNpc()
    this.bringCompany()
    this.play(this.friendManager, NPCAnimationType.Enter)
  }

  private greetFriend(): void {
    this.loop(this.friendManager, NPCAnimationType.HappyLeft)
    this.loop(this.petManager, AnimationType.HappyRight, 2, () => {
      this.meetKeeper()
      this.loop(this.friendManager, NPCAnimationType.NormalRight)
      this.listenToKeeper()
    })
  }

  // --- to the table -------------------------------------------------------------------------------------------------------

  private enter(): void {
    this.meetKeeper()
    if (this.parentData) {
      this.bringCompany()
      this.loop(this.friendManager, NPCAnimationType.NormalRight)
    }
    this.play(this.petManager, AnimationType.EnterRight, this.listenToKeeper)
  }

  private meetKeeper(): void {
    this.bgManager.showPlace(Place.RestaurantInside)
    above.board().ShowBottonInfoBox()
    this.npcManager.showNpc(npcIds.restaurantKeeper)
    this.loop(this.npcManager, NPCAnimationType.HappyLeft)
  }

  private listenToKeeper(): void {
    this.loop(this.petManager, AnimationType.NormalRight)
    talk(this, LocalString('resturant1'), this.cross)
  }

  private cross(): void {
    this.play(this.npcManager, NPCAnimationType.Leave)
    this.playGuest(NPCAnimationType.Cross)
    this.play(this.petManager, AnimationType.Cross, this.sitDown)
  }

  /** The menu comes when everybody sits. */
  private sitDown(): void {
    this.bgManager.showPlace(Place.RestaurantInsideInside)
    if (this.hasCompany) this.play(this.friendManager, NPCAnimationType.EnterRestruant, this.showResturantPanel)
    const seated = this.hasCompany ? undefined : this.showResturantPanel
    this.play(this.petManager, AnimationType.EnterRight, () => {
      this.play(this.petManager, AnimationType.EnterRestruant, seated)
    })
  }

  // --- the menu -----------------------------------------------------------------------------------------------------------

  override showResturantPanel(): void {
    const board = above.board()
    const answers = {
      RESTURANTITEM_CLICK: this.onResturantItemClick,
      RESUTRANT_PANEL_QM_CLICK: board.InitAndShowResturantQm,
      RESUTRANT_PANEL_CLOSE_CLICK: this.onResturantCloseClick,
    }
    this.attend('menu', answers, () => this.free(PAYMENT_QUESTION))
    board.ShowResturanPanel()
  }

  private onResturantCloseClick(): void {
    above.board().HideResturanPanel()
    this.finishEventNSendNextEvent(PEvent.GoToHome)
  }

  onResturantItemClick(food: FoodData): void {
    const serve = () => this.order(food)
    const answer = answerTo(food, EggData.petInfo)
    if (answer === 'price') {
      pay(this, priceOf(food) as Price, '吃饭', serve)
    } else if (answer === 'ad') {
      requestAd(this, ['餐厅食物广告奖励', '免费'], serve, () => above.board().panels.tell('restaurant', 'refresh'))
    } else if (answer === 'locked') {
      sellAhead(this, food, 'food', () => {
        DataManager.getInstance().UnlockFood(food)
        serve()
      })
    } else {
      this.refuse(answer, food)
    }
  }

  /** What the pet does not finish, because it is called away or the game is closed, waits in the fridge at home. */
  private order(food: FoodData): void {
    this.isPacked = roomForFood(food) > 0
    if (this.isPacked) DataManager.getInstance().AddFood(food, '点菜')
    this.EatFood(food)
  }

  // --- refusals -----------------------------------------------------------------------------------------------------------

  private refuse(why: Refusal, food: FoodData): void {
    const board = above.board()
    this.free('menu')
    board.HideResturanPanel()
    if (why === 'full') {
      board.onlyShakeFeedBox()
      this.pushAway(food)
    } else if (why === 'hasToGo') {
      this.bgManager.ShowPetStatue(PetStatue.NEEDSHIT)
      board.onlyShakeCesuoBox()
      this.CryAnimation()
    } else {
      this.once('TOAST_PANEL_HIDE', this.CryAnimation)
      const text = why === 'ill' ? '宝宝生病了，不能吃东西' : '这是地域限定的食物哦'
      fire('SHOW_TOAST', text)
    }
  }

  private pushAway(food: FoodData): void {
    this.bgManager.PlayFoodResturantNoAnimation(food)
    this.playGuest(NPCAnimationType.EatOnResturantNo)
    this.play(this.petManager, AnimationType.EatOnResturantSayNo, this.showResturantPanel)
  }

  /** The pet leaves its chair and says no. */
  private CryAnimation(): void {
    if (this.hasCompany) this.friendManager.hideOnly()
    this.bgManager.hideResturant()
    this.play(this.petManager, AnimationType.SayNo, this.sitDownAgain)
  }

  private sitDownAgain(): void {
    if (this.hasCompany) {
      this.friendManager.showOnly()
      this.loop(this.friendManager, NPCAnimationType.HappyLeft)
    }
    this.bgManager.HidePetStatue()
    this.bgManager.showResturant()
    this.showResturantPanel()
  }
}
