import { BgFontLogic } from './Board/BgFontLogic.ts'
import { BgLogic } from './Board/BgLogic.ts'
import { BoardUI } from './Board/BoardUI.ts'
import { BoradLogic } from './Board/BoradLogic.ts'
import { NpcLogic } from './Board/NpcLogic.ts'
import { PetLogic } from './Board/PetLogic.ts'
import { ShowPetBoxLogic } from './Board/ShowPetBoxLogic.ts'
import { ToyLogic } from './Board/ToyLogic.ts'
import { AdNGoldSelectBoxLogic } from './Board/UI/AdNGoldSelectBoxLogic.ts'
import { AwardAnimationPanelLogic } from './Board/UI/AwardAnimationPanelLogic.ts'
import { AwardBoxLogic } from './Board/UI/AwardBoxLogic.ts'
import { AwardHintBoxLogic } from './Board/UI/AwardHintBoxLogic.ts'
import { AwardObjectLogic } from './Board/UI/AwardObjectLogic.ts'
import { BackgroundBoxLogic } from './Board/UI/BackgroundBoxLogic.ts'
import { BagCloBoxLogic } from './Board/UI/BagCloBoxLogic.ts'
import { BagItemPanelLogic } from './Board/UI/BagItemPanelLogic.ts'
import { BagPanelLogic } from './Board/UI/BagPanelLogic.ts'
import { BagThingsBoxLogic } from './Board/UI/BagThingsBoxLogic.ts'
import { BeginGameBoxLogic } from './Board/UI/BeginGameBoxLogic.ts'
import { BingxiangMenuLogic } from './Board/UI/BingxiangMenuLogic.ts'
import { BottomInfoBoxLogic } from './Board/UI/BottomInfoBoxLogic.ts'
import { BottomInfoPanelLogic } from './Board/UI/BottomInfoPanelLogic.ts'
import { BottomTargetBoxLogic } from './Board/UI/BottomTargetBoxLogic.ts'
import { CameraBoxLogic } from './Board/UI/CameraBoxLogic.ts'
import { CarePanelLogic } from './Board/UI/CarePanelLogic.ts'
import { ChangeDayTaskBoxLogic } from './Board/UI/ChangeDayTaskBoxLogic.ts'
import { CheckBoxLogic } from './Board/UI/CheckBoxLogic.ts'
import { ClothesItemPanelLogic } from './Board/UI/ClothesItemPanelLogic.ts'
import { ClubPanelLogic } from './Board/UI/ClubPanelLogic.ts'
import { Combine2048BoxLogic } from './Board/UI/Combine2048BoxLogic.ts'
import { ContactBoxLogic } from './Board/UI/ContactBoxLogic.ts'
import { CountPanelLogic } from './Board/UI/CountPanelLogic.ts'
import { DaisPanelBoxLogic } from './Board/UI/DaisPanelBoxLogic.ts'
import { DanmuLogic } from './Board/UI/DanmuLogic.ts'
import { DialogBoxLogic } from './Board/UI/DialogBoxLogic.ts'
import { EveryDayAskBoxLogic } from './Board/UI/EveryDayAskBoxLogic.ts'
import { EveryDayPanelLogic } from './Board/UI/EveryDayPanelLogic.ts'
import { FamilyBoxLogic } from './Board/UI/FamilyBoxLogic.ts'
import { FingerBoxLogic } from './Board/UI/FingerBoxLogic.ts'
import { FriendBoxLogic } from './Board/UI/FriendBoxLogic.ts'
import { GamePanelLogic } from './Board/UI/GamePanelLogic.ts'
import { GiftBoxPanelLogic } from './Board/UI/GiftBoxPanelLogic.ts'
import { GotoShopPanelLogic } from './Board/UI/GotoShopPanelLogic.ts'
import { HeartHintAnimationLogic } from './Board/UI/HeartHintAnimationLogic.ts'
import { HisBoxLogic } from './Board/UI/HisBoxLogic.ts'
import { InfoConditionBoxLogic } from './Board/UI/InfoConditionBoxLogic.ts'
import { InputBoxLogic } from './Board/UI/InputBoxLogic.ts'
import { IslandBoxLogic } from './Board/UI/IslandBoxLogic.ts'
import { CombineBoxLogic } from './Board/UI/Item/CombineBoxLogic.ts'
import { DayItem } from './Board/UI/Item/DayItem.ts'
import { PaiBoxLogic } from './Board/UI/Item/PaiBoxLogic.ts'
import { PianoCoinBoxLogic } from './Board/UI/Item/PianoCoinBoxLogic.ts'
import { PianoCoinLogic } from './Board/UI/Item/PianoCoinLogic.ts'
import { PinoBoxLogic } from './Board/UI/Item/PinoBoxLogic.ts'
import { JiesuoBoxLogic } from './Board/UI/JiesuoBoxLogic.ts'
import { JiezhiHintBoxLogic } from './Board/UI/JiezhiHintBoxLogic.ts'
import { LevelDisplayPanelLogic } from './Board/UI/LevelDisplayPanelLogic.ts'
import { LevelItemDisplayBoxLogic } from './Board/UI/LevelItemDisplayBoxLogic.ts'
import { LifeBoxPanelLogic } from './Board/UI/LifeBoxPanelLogic.ts'
import { LifeBtnGuideBoxLogic } from './Board/UI/LifeBtnGuideBoxLogic.ts'
import { LifePetDetailBoxLogic } from './Board/UI/LifePetDetailBoxLogic.ts'
import { LifePhotoBoxLogic } from './Board/UI/LifePhotoBoxLogic.ts'
import { LoadSecBoxLogic } from './Board/UI/LoadSecBoxLogic.ts'
import { MainBtnBoxLogic } from './Board/UI/MainBtnBoxLogic.ts'
import { MenuBoxLogic } from './Board/UI/MenuBoxLogic.ts'
import { MiniPlacePanelLogic } from './Board/UI/MiniPlacePanelLogic.ts'
import { NewEventBoxLogic } from './Board/UI/NewEventBoxLogic.ts'
import { OutBoxLogic } from './Board/UI/OutBoxLogic.ts'
import { OutShopPanelLogic } from './Board/UI/OutShopPanelLogic.ts'
import { PayShopBoxLogic } from './Board/UI/PayShopBoxLogic.ts'
import { PetcityGameBoxLogic } from './Board/UI/PetcityGameBoxLogic.ts'
import { PhotoImageBoxLogic } from './Board/UI/PhotoImageBoxLogic.ts'
import { PianoPanelLogic } from './Board/UI/PianoPanelLogic.ts'
import { PlacePanelLogic } from './Board/UI/PlacePanelLogic.ts'
import { PlaceToyPanelLogic } from './Board/UI/PlaceToyPanelLogic.ts'
import { PlanPanelLogic } from './Board/UI/PlanPanelLogic.ts'
import { PlantDieBoxLogic } from './Board/UI/PlantDieBoxLogic.ts'
import { PlayerBoxLogic } from './Board/UI/PlayerBoxLogic.ts'
import { ResturantPanelLogic } from './Board/UI/ResturantPanelLogic.ts'
import { RoomBoxLogic } from './Board/UI/RoomBoxLogic.ts'
import { SchoolItemPanelLogic } from './Board/UI/SchoolItemPanelLogic.ts'
import { SelectBoxLogic } from './Board/UI/SelectBoxLogic.ts'
import { SettingBoxLogic } from './Board/UI/SettingBoxLogic.ts'
import { ShatanGameBoxLogic } from './Board/UI/ShatanGameBoxLogic.ts'
import { ShitBoxLogic } from './Board/UI/ShitBoxLogic.ts'
import { ShitLogic } from './Board/UI/ShitLogic.ts'
import { ShopClothesBoxLogic } from './Board/UI/ShopClothesBoxLogic.ts'
import { ShopFitsBoxLogic } from './Board/UI/ShopFitsBoxLogic.ts'
import { ShopPanelLogic } from './Board/UI/ShopPanelLogic.ts'
import { ShopThingsBoxLogic } from './Board/UI/ShopThingsBoxLogic.ts'
import { SpeedBoxLogic } from './Board/UI/SpeedBoxLogic.ts'
import { TeamBoxLogic } from './Board/UI/TeamBoxLogic.ts'
import { ToastBoxLogic } from './Board/UI/ToastBoxLogic.ts'
import { TotalOnlinePanelLogic } from './Board/UI/TotalOnlinePanelLogic.ts'
import { TotalRankBoxLogic } from './Board/UI/TotalRankBoxLogic.ts'
import { ToyPanelLogic } from './Board/UI/ToyPanelLogic.ts'
import { TravelBoxLogic } from './Board/UI/TravelBoxLogic.ts'
import { UnlockBoxLogic } from './Board/UI/UnlockBoxLogic.ts'
import { UpgradeBoxLogic } from './Board/UI/UpgradeBoxLogic.ts'
import { UpgradeTypeShareBoxLogic } from './Board/UI/UpgradeTypeShareBoxLogic.ts'
import { WallpaperBoxLogic } from './Board/UI/WallpaperBoxLogic.ts'
import { WelcomPageBoxLogic } from './Board/UI/WelcomPageBoxLogic.ts'
import { registerRuntime, registerScript } from './engine/index.ts'
import './events/index.ts'
import { LoadLogic } from './Load/LoadLogic.ts'
import { LoadUI } from './Load/LoadUI.ts'

/** Settings of the stage, and the classes that view documents name by their source paths. */
export const GameConfig = {
  width: 750,
  height: 1334,
  scaleMode: 'fixedwidth',
  screenMode: 'vertical',
  alignV: 'middle',
  alignH: 'center',
  startScene: 'scene/LoadScene.scene',
  sceneRoot: '',
  debug: false,
  stat: false,
  physicsDebug: false,
  exportSceneToJson: true,

  init(): void {
    registerRuntime('Board/BoardUI', BoardUI)
    registerRuntime('Load/LoadUI', LoadUI)
    registerScript('Board/BgFontLogic', BgFontLogic)
    registerScript('Board/BgLogic', BgLogic)
    registerScript('Board/BoradLogic', BoradLogic)
    registerScript('Board/NpcLogic', NpcLogic)
    registerScript('Board/PetLogic', PetLogic)
    registerScript('Board/ToyLogic', ToyLogic)
    registerScript('Board/UI/LoadSecBoxLogic', LoadSecBoxLogic)
    registerScript('Board/UI/AdNGoldSelectBoxLogic', AdNGoldSelectBoxLogic)
    registerScript('Board/UI/AwardAnimationPanelLogic', AwardAnimationPanelLogic)
    registerScript('Board/UI/BingxiangMenuLogic', BingxiangMenuLogic)
    registerScript('Board/UI/BottomInfoBoxLogic', BottomInfoBoxLogic)
    registerScript('Board/UI/BottomInfoPanelLogic', BottomInfoPanelLogic)
    registerScript('Board/UI/CameraBoxLogic', CameraBoxLogic)
    registerScript('Board/UI/CountPanelLogic', CountPanelLogic)
    registerScript('Board/UI/DanmuLogic', DanmuLogic)
    registerScript('Board/UI/DialogBoxLogic', DialogBoxLogic)
    registerScript('Board/UI/EveryDayAskBoxLogic', EveryDayAskBoxLogic)
    registerScript('Board/UI/FingerBoxLogic', FingerBoxLogic)
    registerScript('Board/UI/GiftBoxPanelLogic', GiftBoxPanelLogic)
    registerScript('Board/UI/GotoShopPanelLogic', GotoShopPanelLogic)
    registerScript('Board/UI/HeartHintAnimationLogic', HeartHintAnimationLogic)
    registerScript('Board/UI/HisBoxLogic', HisBoxLogic)
    registerScript('Board/UI/InputBoxLogic', InputBoxLogic)
    registerScript('Board/UI/IslandBoxLogic', IslandBoxLogic)
    registerScript('Board/UI/Item/DayItem', DayItem)
    registerScript('Board/UI/JiesuoBoxLogic', JiesuoBoxLogic)
    registerScript('Board/UI/JiezhiHintBoxLogic', JiezhiHintBoxLogic)
    registerScript('Board/UI/CarePanelLogic', CarePanelLogic)
    registerScript('Board/UI/BackgroundBoxLogic', BackgroundBoxLogic)
    registerScript('Board/UI/WallpaperBoxLogic', WallpaperBoxLogic)
    registerScript('Board/UI/BottomTargetBoxLogic', BottomTargetBoxLogic)
    registerScript('Board/UI/LevelItemDisplayBoxLogic', LevelItemDisplayBoxLogic)
    registerScript('Board/UI/LevelDisplayPanelLogic', LevelDisplayPanelLogic)
    registerScript('Board/UI/EveryDayPanelLogic', EveryDayPanelLogic)
    registerScript('Board/UI/LifeBoxPanelLogic', LifeBoxPanelLogic)
    registerScript('Board/UI/LifePhotoBoxLogic', LifePhotoBoxLogic)
    registerScript('Board/UI/SpeedBoxLogic', SpeedBoxLogic)
    registerScript('Board/UI/LifeBtnGuideBoxLogic', LifeBtnGuideBoxLogic)
    registerScript('Board/UI/ChangeDayTaskBoxLogic', ChangeDayTaskBoxLogic)
    registerScript('Board/UI/UpgradeBoxLogic', UpgradeBoxLogic)
    registerScript('Board/UI/UpgradeTypeShareBoxLogic', UpgradeTypeShareBoxLogic)
    registerScript('Board/UI/MainBtnBoxLogic', MainBtnBoxLogic)
    registerScript('Board/UI/MenuBoxLogic', MenuBoxLogic)
    registerScript('Board/UI/OutBoxLogic', OutBoxLogic)
    registerScript('Board/UI/PlaceToyPanelLogic', PlaceToyPanelLogic)
    registerScript('Board/UI/PlayerBoxLogic', PlayerBoxLogic)
    registerScript('Board/UI/ResturantPanelLogic', ResturantPanelLogic)
    registerScript('Board/UI/RoomBoxLogic', RoomBoxLogic)
    registerScript('Board/UI/SelectBoxLogic', SelectBoxLogic)
    registerScript('Board/UI/SettingBoxLogic', SettingBoxLogic)
    registerScript('Board/UI/ShitBoxLogic', ShitBoxLogic)
    registerScript('Board/UI/ShitLogic', ShitLogic)
    registerScript('Board/UI/ContactBoxLogic', ContactBoxLogic)
    registerScript('Board/UI/FriendBoxLogic', FriendBoxLogic)
    registerScript('Board/UI/TeamBoxLogic', TeamBoxLogic)
    registerScript('Board/UI/TotalRankBoxLogic', TotalRankBoxLogic)
    registerScript('Board/UI/ToastBoxLogic', ToastBoxLogic)
    registerScript('Board/UI/TotalOnlinePanelLogic', TotalOnlinePanelLogic)
    registerScript('Board/UI/ToyPanelLogic', ToyPanelLogic)
    registerScript('Board/UI/UnlockBoxLogic', UnlockBoxLogic)
    registerScript('Board/UI/WelcomPageBoxLogic', WelcomPageBoxLogic)
    registerScript('Board/UI/AwardBoxLogic', AwardBoxLogic)
    registerScript('Board/UI/AwardObjectLogic', AwardObjectLogic)
    registerScript('Board/UI/AwardHintBoxLogic', AwardHintBoxLogic)
    registerScript('Board/UI/NewEventBoxLogic', NewEventBoxLogic)
    registerScript('Board/UI/PhotoImageBoxLogic', PhotoImageBoxLogic)
    registerScript('Board/UI/InfoConditionBoxLogic', InfoConditionBoxLogic)
    registerScript('Board/UI/LifePetDetailBoxLogic', LifePetDetailBoxLogic)
    registerScript('Board/UI/FamilyBoxLogic', FamilyBoxLogic)
    registerScript('Board/UI/DaisPanelBoxLogic', DaisPanelBoxLogic)
    registerScript('Board/UI/SchoolItemPanelLogic', SchoolItemPanelLogic)
    registerScript('Board/UI/ClubPanelLogic', ClubPanelLogic)
    registerScript('Board/ShowPetBoxLogic', ShowPetBoxLogic)
    registerScript('Board/UI/BagCloBoxLogic', BagCloBoxLogic)
    registerScript('Board/UI/BagItemPanelLogic', BagItemPanelLogic)
    registerScript('Board/UI/BagPanelLogic', BagPanelLogic)
    registerScript('Board/UI/BagThingsBoxLogic', BagThingsBoxLogic)
    registerScript('Board/UI/CheckBoxLogic', CheckBoxLogic)
    registerScript('Board/UI/ClothesItemPanelLogic', ClothesItemPanelLogic)
    registerScript('Board/UI/OutShopPanelLogic', OutShopPanelLogic)
    registerScript('Board/UI/PayShopBoxLogic', PayShopBoxLogic)
    registerScript('Board/UI/MiniPlacePanelLogic', MiniPlacePanelLogic)
    registerScript('Board/UI/PlacePanelLogic', PlacePanelLogic)
    registerScript('Board/UI/PlanPanelLogic', PlanPanelLogic)
    registerScript('Board/UI/PlantDieBoxLogic', PlantDieBoxLogic)
    registerScript('Board/UI/ShopClothesBoxLogic', ShopClothesBoxLogic)
    registerScript('Board/UI/ShopFitsBoxLogic', ShopFitsBoxLogic)
    registerScript('Board/UI/ShopPanelLogic', ShopPanelLogic)
    registerScript('Board/UI/ShopThingsBoxLogic', ShopThingsBoxLogic)
    registerScript('Board/UI/TravelBoxLogic', TravelBoxLogic)
    registerScript('Board/UI/BeginGameBoxLogic', BeginGameBoxLogic)
    registerScript('Board/UI/Combine2048BoxLogic', Combine2048BoxLogic)
    registerScript('Board/UI/GamePanelLogic', GamePanelLogic)
    registerScript('Board/UI/PetcityGameBoxLogic', PetcityGameBoxLogic)
    registerScript('Board/UI/PianoPanelLogic', PianoPanelLogic)
    registerScript('Board/UI/ShatanGameBoxLogic', ShatanGameBoxLogic)
    registerScript('Board/UI/Item/CombineBoxLogic', CombineBoxLogic)
    registerScript('Board/UI/Item/PaiBoxLogic', PaiBoxLogic)
    registerScript('Board/UI/Item/PianoBoxLogic', PinoBoxLogic)
    registerScript('Board/UI/Item/PianoCoinBoxLogic', PianoCoinBoxLogic)
    registerScript('Board/UI/Item/PianoCoinLogic', PianoCoinLogic)
    registerScript('Load/LoadLogic', LoadLogic)
  },
} as const
