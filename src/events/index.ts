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
}

handDown({ events, requestShare })
