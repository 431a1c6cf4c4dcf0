import { PEvent } from '../core/PEvent.ts'
import { requestShare } from '../services/requests.ts'
import { type EventClass, handDown } from '../sim/above.ts'
import { OnBathEvent } from './home/bath/OnBathEvent.ts'
import { EveryDayAskEvent } from './home/day/EveryDayAskEvent.ts'
import { RenameEvent } from './home/day/RenameEvent.ts'
import { GotoHomeEvent } from './home/idle/GotoHomeEvent.ts'
import { StayAtHomeEvent } from './home/idle/StayAtHomeEvent.ts'
import { StayOutSideEvent } from './home/idle/StayOutSideEvent.ts'
import { IllEvent } from './home/ill/IllEvent.ts'
import { OnCareEvent } from './home/ill/OnCareEvent.ts'
import { SayNoEvent } from './home/ill/SayNoEvent.ts'
import { GotoEatEvent } from './home/meal/GotoEatEvent.ts'
import { OnKitchenEvent } from './home/meal/OnKitchenEvent.ts'
import { NeedBathEvent } from './home/needs/NeedBathEvent.ts'
import { NeedCleanEvent } from './home/needs/NeedCleanEvent.ts'
import { NeedFoodEvent } from './home/needs/NeedFoodEvent.ts'
import { NeedSleepEvent } from './home/needs/NeedSleepEvent.ts'
import { UnHappyEvent } from './home/needs/UnHappyEvent.ts'
import { CleanEvent } from './home/rooms/CleanEvent.ts'
import { GotoPlaceFoodEvent } from './home/rooms/GotoPlaceFoodEvent.ts'
import { GotoPlaceToyEvent } from './home/rooms/GotoPlaceToyEvent.ts'
import { OnFitsHomeEvent } from './home/rooms/OnFitsHomeEvent.ts'
import { GotoSleepEvent } from './home/sleep/GotoSleepEvent.ts'
import { OnSleepingEvent } from './home/sleep/OnSleepingEvent.ts'
import { GotoCesuoEvent } from './home/toilet/GotoCesuoEvent.ts'
import { NeedCesuoEvent } from './home/toilet/NeedCesuoEvent.ts'
import { OnCesuoEvent } from './home/toilet/OnCesuoEvent.ts'
import { NewBornedEvent } from './life/birth/NewBornedEvent.ts'
import { OnUpgardeEvent } from './life/growth/OnUpgardeEvent.ts'
import { LeaveHomeEvent } from './life/LeaveHomeEvent.ts'
import { AskMarryEvent } from './life/marriage/AskMarryEvent.ts'
import { MarryEvent } from './life/marriage/MarryEvent.ts'
import { OnNongchangMaryEvent } from './life/marriage/OnNongchangMaryEvent.ts'
import { OnPetcityMaryEvent } from './life/marriage/OnPetcityMaryEvent.ts'
import { OnShatanMaryEvent } from './life/marriage/OnShatanMaryEvent.ts'
import { GotoMarketEvent } from './town/market/GotoMarketEvent.ts'
import { GoToRestaurantEvent } from './town/restaurant/GoToRestaurantEvent.ts'
import { GotoClothesEvent } from './town/shops/GotoClothesEvent.ts'
import { OnNongchangShopEvent } from './town/shops/OnNongchangShopEvent.ts'
import { OutShopEvent } from './town/shops/OutShopEvent.ts'

/**
 * The class of each kind of pet event. A kind without a class builds nothing, and the board chooses another: so it is with
 * `None`, and with the kinds that nobody asks for (`EatInRestaurant`, `OnEgg`, `PlayPaoPao`, `GiftHua`, `PaoMian`).
 */
export const events: Partial<Record<PEvent, EventClass>> = {
  // --- at home
  [PEvent.NeedFood]: NeedFoodEvent,
  [PEvent.Unhappy]: UnHappyEvent,
  [PEvent.NeedSleep]: NeedSleepEvent,
  [PEvent.NeedBath]: NeedBathEvent,
  [PEvent.NeedClean]: NeedCleanEvent,
  [PEvent.StayAtHome]: StayAtHomeEvent,
  [PEvent.StayOutSide]: StayOutSideEvent,
  [PEvent.GoToHome]: GotoHomeEvent,
  [PEvent.GoToEat]: GotoEatEvent,
  [PEvent.onKitchen]: OnKitchenEvent,
  [PEvent.NeedCesuo]: NeedCesuoEvent,
  [PEvent.GotoCesuo]: GotoCesuoEvent,
  [PEvent.onCesuo]: OnCesuoEvent,
  [PEvent.onBath]: OnBathEvent,
  [PEvent.GotoSleep]: GotoSleepEvent,
  [PEvent.OnSleeping]: OnSleepingEvent,
  [PEvent.Ill]: IllEvent,
  [PEvent.SayNo]: SayNoEvent,
  [PEvent.OnCare]: OnCareEvent,
  [PEvent.Rename]: RenameEvent,
  [PEvent.EveryDayAsk]: EveryDayAskEvent,
  [PEvent.Clean]: CleanEvent,
  [PEvent.OnFitsHome]: OnFitsHomeEvent,
  [PEvent.GotoPlaceToy]: GotoPlaceToyEvent,
  [PEvent.GotoPlaceFood]: GotoPlaceFoodEvent,
  [PEvent.GotoClothes]: GotoClothesEvent,
  // --- shops and the restaurant
  [PEvent.GoToRestaurant]: GoToRestaurantEvent,
  [PEvent.GotoMarket]: GotoMarketEvent,
  [PEvent.OutShop]: OutShopEvent,
  [PEvent.OnNongchangShop]: OnNongchangShopEvent,
  // --- from the egg to the next one
  [PEvent.NewBorned]: NewBornedEvent,
  [PEvent.OnUpgrade]: OnUpgardeEvent,
  [PEvent.LeaveHome]: LeaveHomeEvent,
  [PEvent.OnNongchangMary]: OnNongchangMaryEvent,
  [PEvent.OnShatanMary]: OnShatanMaryEvent,
  [PEvent.OnPetCityMary]: OnPetcityMaryEvent,
  [PEvent.AskMarry]: AskMarryEvent,
  [PEvent.Marry]: MarryEvent,
}

handDown({ events, requestShare })
