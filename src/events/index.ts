import { PEvent } from '../core/PEvent.ts'
import type { EventClass } from '../sim/above.ts'
import { GotoTravelEvent } from './adventure/GotoTravelEvent.ts'
import { OnNongchangGardEvent } from './adventure/garden/OnNongchangGardEvent.ts'
import { OnNongchangEvent } from './adventure/hubs/OnNongchangEvent.ts'
import { OnPetCityEvent } from './adventure/hubs/OnPetCityEvent.ts'
import { OnShatanEvent } from './adventure/hubs/OnShatanEvent.ts'
import { OnNongchangCenterEvent } from './adventure/plazas/OnNongchangCenterEvent.ts'
import { OnPetCityCenterEvent } from './adventure/plazas/OnPetCityCenterEvent.ts'
import { OnShatanCenterEvent } from './adventure/plazas/OnShatanCenterEvent.ts'
import { OnPetCityShopEvent } from './adventure/shops/OnPetCityShopEvent.ts'
import { OnShatanShopEvent } from './adventure/shops/OnShatanShopEvent.ts'
import { AutumnLeafEvent } from './album/AutumnLeafEvent.ts'
import { FengzhengEvent } from './album/FengzhengEvent.ts'
import { HappyBirthdayEvent } from './album/HappyBirthdayEvent.ts'
import { PlaySnowManEvent } from './album/PlaySnowManEvent.ts'
import { PlayWaterEvent } from './album/PlayWaterEvent.ts'
import { SummerLeafEvent } from './album/SummerLeafEvent.ts'
import { WatchBookEvent } from './album/WatchBookEvent.ts'
import { WatchTvEvent } from './album/WatchTvEvent.ts'
import { OnPetCityGameEvent } from './games/OnPetCityGameEvent.ts'
import { OnShatanGameEvent } from './games/OnShatanGameEvent.ts'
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
import { OnSearchEvent } from './job/OnSearchEvent.ts'
import { NewBornedEvent } from './life/birth/NewBornedEvent.ts'
import { OnUpgardeEvent } from './life/growth/OnUpgardeEvent.ts'
import { LeaveHomeEvent } from './life/LeaveHomeEvent.ts'
import { AskMarryEvent } from './life/marriage/AskMarryEvent.ts'
import { MarryEvent } from './life/marriage/MarryEvent.ts'
import { OnNongchangMaryEvent } from './life/marriage/OnNongchangMaryEvent.ts'
import { OnPetcityMaryEvent } from './life/marriage/OnPetcityMaryEvent.ts'
import { OnShatanMaryEvent } from './life/marriage/OnShatanMaryEvent.ts'
import { GotoOutSideEvent } from './outside/GotoOutSideEvent.ts'
import { OffLibeAwardEvent } from './outside/OffLibeAwardEvent.ts'
import { OutAdEvent } from './outside/OutAdEvent.ts'
import { OutJumpEvent } from './outside/OutJumpEvent.ts'
import { OutRainEvent } from './outside/OutRainEvent.ts'
import { OutSnowEvent } from './outside/OutSnowEvent.ts'
import { OutSunnyEvent } from './outside/OutSunnyEvent.ts'
import { OutWriteEvent } from './outside/OutWriteEvent.ts'
import { GotoPlayToolEvent } from './play/GotoPlayToolEvent.ts'
import { GotoSchoolEvent } from './school/GotoSchoolEvent.ts'
import { GotoMarketEvent } from './town/market/GotoMarketEvent.ts'
import { GoToRestaurantEvent } from './town/restaurant/GoToRestaurantEvent.ts'
import { GotoClothesEvent } from './town/shops/GotoClothesEvent.ts'
import { OnNongchangShopEvent } from './town/shops/OnNongchangShopEvent.ts'
import { OutShopEvent } from './town/shops/OutShopEvent.ts'
import { GotoBackSideEvent } from './town/visits/GotoBackSideEvent.ts'
import { GotoClubEvent } from './town/visits/GotoClubEvent.ts'
import { GotoGameEvent } from './town/visits/GotoGameEvent.ts'
import { GotoPartEvent } from './town/visits/GotoPartEvent.ts'
import { MakeTroubleEvent } from './town/visits/MakeTroubleEvent.ts'
import { OutArtEvent } from './town/visits/OutArtEvent.ts'
import { OutCookEvent } from './town/visits/OutCookEvent.ts'
import { OutMakeupEvent } from './town/visits/OutMakeupEvent.ts'
import { OutScienceEvent } from './town/visits/OutScienceEvent.ts'
import { OutSportEvent } from './town/visits/OutSportEvent.ts'
import { TuBuyEvent } from './tutorial/buying/TuBuyEvent.ts'
import { TuCesuoEvent } from './tutorial/care/TuCesuoEvent.ts'
import { TuEatEvent } from './tutorial/eating/TuEatEvent.ts'
import { TuEggEvent } from './tutorial/egg/TuEggEvent.ts'
import { TuMarryEvent } from './tutorial/marriage/TuMarryEvent.ts'
import { TuPlayEvent } from './tutorial/play/TuPlayEvent.ts'
import { TuSleepEvent } from './tutorial/sleep/TuSleepEvent.ts'
import { TuTouchEvent } from './tutorial/touch/TuTouchEvent.ts'
import { RandomSkillEvent } from './tutorial/visits/RandomSkillEvent.ts'
import { TuClubEvent } from './tutorial/visits/TuClubEvent.ts'
import { TuEveryDayEvent } from './tutorial/visits/TuEveryDayEvent.ts'
import { TuGameEvent } from './tutorial/visits/TuGameEvent.ts'
import { TuPartEvent } from './tutorial/visits/TuPartEvent.ts'
import { TuSchoolEvent } from './tutorial/visits/TuSchoolEvent.ts'

/** Kinds that build nothing, so that the board chooses another: nobody asks for them. */
type Unused = 'None' | 'EatInRestaurant' | 'OnEgg' | 'PlayPaoPao' | 'GiftHua' | 'PaoMian'

/** The class of each kind of pet event. */
export const events: Record<Exclude<PEvent, (typeof PEvent)[Unused]>, EventClass> = {
  // --- lessons
  [PEvent.TuTouch]: TuTouchEvent,
  [PEvent.TuEat]: TuEatEvent,
  [PEvent.TuCesuo]: TuCesuoEvent,
  [PEvent.TuSleep]: TuSleepEvent,
  [PEvent.TuBuy]: TuBuyEvent,
  [PEvent.TuPlay]: TuPlayEvent,
  [PEvent.TuMarry]: TuMarryEvent,
  [PEvent.TuEgg]: TuEggEvent,
  [PEvent.TuPart]: TuPartEvent,
  [PEvent.TuClub]: TuClubEvent,
  [PEvent.TuGame]: TuGameEvent,
  [PEvent.TuSchool]: TuSchoolEvent,
  [PEvent.TuEveryDay]: TuEveryDayEvent,
  [PEvent.RandomSkill]: RandomSkillEvent,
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
  [PEvent.GotoPlayTool]: GotoPlayToolEvent,
  // --- shops and the restaurant
  [PEvent.GoToRestaurant]: GoToRestaurantEvent,
  [PEvent.GotoMarket]: GotoMarketEvent,
  [PEvent.OutShop]: OutShopEvent,
  [PEvent.OnNongchangShop]: OnNongchangShopEvent,
  // --- other places in town, and who comes by
  [PEvent.GotoGame]: GotoGameEvent,
  [PEvent.GotoClub]: GotoClubEvent,
  [PEvent.GotoPart]: GotoPartEvent,
  [PEvent.GotoSchool]: GotoSchoolEvent,
  [PEvent.OnSearch]: OnSearchEvent,
  [PEvent.GotoBackSide]: GotoBackSideEvent,
  [PEvent.OutArt]: OutArtEvent,
  [PEvent.OutSport]: OutSportEvent,
  [PEvent.OutMakeup]: OutMakeupEvent,
  [PEvent.OutCook]: OutCookEvent,
  [PEvent.OutScience]: OutScienceEvent,
  [PEvent.MakeTrouble]: MakeTroubleEvent,
  // --- before the house
  [PEvent.GotoOutSide]: GotoOutSideEvent,
  [PEvent.OffLibeAward]: OffLibeAwardEvent,
  [PEvent.OutSunny]: OutSunnyEvent,
  [PEvent.OutRain]: OutRainEvent,
  [PEvent.OutSnow]: OutSnowEvent,
  [PEvent.OutWrite]: OutWriteEvent,
  [PEvent.OutJump]: OutJumpEvent,
  [PEvent.OutAd]: OutAdEvent,
  // --- what happened while the player was away
  [PEvent.WatchTV]: WatchTvEvent,
  [PEvent.WatchBook]: WatchBookEvent,
  [PEvent.PlayWater]: PlayWaterEvent,
  [PEvent.PlaySnowMan]: PlaySnowManEvent,
  [PEvent.AutumnLeaf]: AutumnLeafEvent,
  [PEvent.SummerLeaf]: SummerLeafEvent,
  [PEvent.HappyBirthday]: HappyBirthdayEvent,
  [PEvent.FlyFengzheng]: FengzhengEvent,
  // --- from the egg to the next one
  [PEvent.NewBorned]: NewBornedEvent,
  [PEvent.OnUpgrade]: OnUpgardeEvent,
  [PEvent.LeaveHome]: LeaveHomeEvent,
  [PEvent.OnNongchangMary]: OnNongchangMaryEvent,
  [PEvent.OnShatanMary]: OnShatanMaryEvent,
  [PEvent.OnPetCityMary]: OnPetcityMaryEvent,
  [PEvent.AskMarry]: AskMarryEvent,
  [PEvent.Marry]: MarryEvent,
  // --- the adventure places
  [PEvent.GotoTravel]: GotoTravelEvent,
  [PEvent.OnNongchang]: OnNongchangEvent,
  [PEvent.OnNongchangCenter]: OnNongchangCenterEvent,
  [PEvent.OnNongchangGard]: OnNongchangGardEvent,
  [PEvent.OnPetCity]: OnPetCityEvent,
  [PEvent.OnPetCityCenter]: OnPetCityCenterEvent,
  [PEvent.OnPetCityShop]: OnPetCityShopEvent,
  [PEvent.OnShatan]: OnShatanEvent,
  [PEvent.OnShatanCenter]: OnShatanCenterEvent,
  [PEvent.OnShatanShop]: OnShatanShopEvent,
  // --- and their games
  [PEvent.OnShatanGame]: OnShatanGameEvent,
  [PEvent.OnPetCityGame]: OnPetCityGameEvent,
}
