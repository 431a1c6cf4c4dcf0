// Every panel that the board loads. `PanelCycle` brings them and takes them away.
import { Constant } from '../../core/Constant.ts'
import type { EEvent } from '../../core/EEvent.ts'
import { EggData } from '../../data/EggData.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'

/** The boxes that are hidden when a panel in them closes, each with the dim below it. */
export const dims = {
  firstUIBox: 'uifullBg',
  secondUIBox: 'uifull2Bg',
  thirdUIBox: 'uifull3Bg',
  levelDisplayPanelBox: null,
  levelItemDisplayBox: null,
  UpgradeBox: null,
  gotoShopPanelBox: null,
  payShopBox: null,
  totalRankBox: null,
  ShimingBox: null,
  ToastBox: null,
} as const

export type Layer = keyof typeof dims | 'uiBox' | 'mainBox'

interface Extras {
  /** Hiding keeps it loaded until it is closed; the others are gone when they are hidden. */
  kept?: true
  /** When it closes it has hidden already, and is not to announce it again. */
  closing?: 'ended'
  /** Opening it while it is open shows the same one again. */
  reused?: true
  /** Each opening brings one more; they go by themselves. */
  many?: true
  /** Comes without the layer's dim. */
  clear?: true
  /** Brings its marks up to date before it is shown. */
  marks?: 'updateDotArray' | 'updateDotArr'
  /** The mark that is taken off the menu once it was seen. */
  seen?: string
  /** The main menu below it may have other marks when it closes. */
  marksMenu?: true
  /** Closes when this is announced. */
  until?: EEvent
  /** Atlas of its own, let go of with it. */
  atlas?: string
  /** What its answer carries. */
  carries?: () => unknown
}

export interface PanelPlan extends Extras {
  layer: Layer
  /** File name of the view. */
  view: string
  /** Class of its script. Plans with the same one share one slot: the newer replaces the older. */
  script: string
  /** What it announces when the player closes it. When it cannot be had, whoever waits for it hears this and goes on. */
  answers: readonly EEvent[]
}

const panelsOf =
  (layer: Layer) =>
  (view: string, script: string, answers: EEvent | readonly EEvent[], extras: Extras = {}): PanelPlan => ({
    ...{ layer, view, script },
    answers: typeof answers === 'string' ? [answers] : answers,
    ...extras,
  })

const first = panelsOf('firstUIBox')
const second = panelsOf('secondUIBox')
const third = panelsOf('thirdUIBox')

/** A page of rules behind a question mark. */
const help = (view: string): PanelPlan => panelsOf('ToastBox')(view, 'ToastBoxLogic', 'TOAST_PANEL_HIDE')

const kindOfPet = () => EggData.petInfo.data.name
const normalMood = () => 3
const nextDay = () => LocalDataReader.getInstance().getDayAwardData()[EggData.playerInfo.everyDayAward.length]

export const panels = {
  // --- menus
  menu: first('MenuBox', 'MenuBoxLogic', 'MENU_BOX_CLOSE_CLICK', { marks: 'updateDotArray' }),
  town: second('OutBox', 'OutBoxLogic', 'OUT_BOX_CLOSE_CLICK', { marks: 'updateDotArr' }),
  home: second('RoomBox', 'RoomBoxLogic', 'ROOM_BOX_CLOSE', { marks: 'updateDotArray' }),
  outings: second('IslandBox', 'IslandBoxLogic', 'ISLAND_BOX_CLOSE', { marks: 'updateDotArr' }),
  records: second('HisBox', 'HisBoxLogic', 'HIS_BOX_CLOSE', { marks: 'updateDotArr' }),
  settings: second('SettingBox', 'SettingBoxLogic', 'SETTING_PANE_CLOSE_CLICK'),

  // --- questions and prompts
  question: third('SelectBox', 'SelectBoxLogic', 'SELECT_BOX_NO', { kept: true }),
  adOrJewel: third('AdNGoldSelectBox', 'AdNGoldSelectBoxLogic', 'CLOSE_ADNGOLDSELECTBOX_BOX_CLICK', {
    kept: true,
    reused: true,
  }),
  count: third('CountPanel', 'CountPanelLogic', 'COUNT_PANEL_CLOSE_CLICK'),
  lock: third('JieSuoBox', 'JiesuoBoxLogic', 'JIESUO_ANIMATION_FINISH', { until: 'JIESUO_ANIMATION_FINISH' }),
  unlock: second('UnlockBox', 'UnlockBoxLogic', 'UNLOCKBOX_CLOSE_CLICK'),
  funds: panelsOf('gotoShopPanelBox')('GotoShopPanel', 'GotoShopPanelLogic', 'GOTO_SHOP_PANEL_CLOSE', { reused: true }),
  giftWheel: first('GiftBoxPanel', 'GiftBoxPanelLogic', 'GIFTBOX_PANEL_CLOSE_CLICK', {
    atlas: 'lineui/giftBox.atlas',
  }),
  welcome: first('WelcomePage', 'WelcomPageBoxLogic', 'WELCOMPAGE_CLOSE'),
  naming: first('InputBox', 'InputBoxLogic', 'INPUT_BOX_OK', { carries: kindOfPet }),
  mood: first('EveryDayBox', 'EveryDayAskBoxLogic', 'EVERY_DAY_BOX_BTNCLICK', { carries: normalMood }),
  camera: first('CameraBox', 'CameraBoxLogic', 'SHOOT_ANIMATION_FINISH', { clear: true, closing: 'ended' }),
  online: first('TotalOnlinePanel', 'TotalOnlinePanelLogic', 'TOTAL_ONLINE_PANEL_CLOSE_CLICK'),
  ringHint: first('JiezhiHintBox', 'JiezhiHintBoxLogic', 'JIEZHIBOX_HIDE'),
  heartHint: panelsOf('mainBox')('heartAnimationBox', 'HeartHintAnimationLogic', [], { many: true }),

  // --- friends and services
  ranking: panelsOf('totalRankBox')('TotalRankBox', 'TotalRankBoxLogic', 'TOTAL_RANK_BOX_CLOSE_CLICK'),
  contacts: second('ContactBox', 'ContactBoxLogic', 'CONTACT_BOX_CLOSE_CLICK', {
    seen: Constant.CONTACT,
    marksMenu: true,
  }),
  team: second('TeamPanel', 'TeamBoxLogic', 'TEAM_BOX_CLOSE_CLICK', { marksMenu: true }),
  test: second('TestPanelBox', 'TestPanelBoxLogic', 'TESTPANEL_CLOCSE'),
  identity: panelsOf('ShimingBox')('ShimingBox', 'ShimingBoxLogic', 'SHIMING_CLOSE_CLICK'),
  scrollingHints: panelsOf('ShimingBox')('DanmuBox', 'DanmuLogic', []),

  // --- notices and help
  toast: panelsOf('ToastBox')('ToastBox', 'ToastBoxLogic', 'TOAST_PANEL_HIDE'),
  helpThings: help('ShopThingmBox'),
  helpClothes: help('ShopClothesQmBox'),
  helpFits: help('ShopFitsQmBox'),
  helpBeach: help('ShatanQmBox'),
  helpProfile: help('InfoQmBox'),
  helpChild: help('InfoQm2Box'),
  helpYouth: help('InfoQm3Box'),
  helpAdult: help('InfoQm4Box'),
  helpPetPark: help('PetcityQmBox'),
  helpFriends: help('FriendQmBox'),
  helpClub: help('ClubQmBox'),
  helpFridge: help('BingxiangQmBox'),
  helpPlants: help('PlantQmBox'),
  helpHouse: help('HouseQmBox'),
  helpTown: help('OutQmBox'),
  helpTeam: help('TeamQmBox'),
  helpCare: help('CareQmBox'),
  helpPlaces: help('PlaceQmBox'),
  helpWallpaper: help('WallQmBox'),
  helpOutings: help('IslandQmBox'),
  helpHome: help('RoomQmBox'),
  helpFarm: help('NongchangQmBox'),
  helpRestaurant: help('ResturantQmBox'),

  // --- shops, bag and wardrobe
  wallpaper: second('WallpaperBox', 'WallpaperBoxLogic', 'WALLPAPER_PANEL_CLOSE_CLICK'),
  toys: third('ToyPanel', 'ToyPanelLogic', 'TOYPANEL_CLOSE_CLICK'),
  seeds: second('PlanPanel', 'PlanPanelLogic', 'PLANT_PANEL_CLOSE_CLICK'),
  deadPlant: first('PlantDieBox', 'PlantDieBoxLogic', 'PLANT_BOX_CLOSE_CLICK'),
  wardrobe: first('ClothesItemPanel', 'ClothesItemPanelLogic', 'CLOTHES_PANEL_CLOSE_CLICK', {
    kept: true,
    marks: 'updateDotArray',
  }),
  supplies: panelsOf('payShopBox')('PayShopBox', 'PayShopBoxLogic', 'PAY_SHOP_BOX_CLOSE_CLICK'),
  pedlar: first('OutShopPanel', 'OutShopPanelLogic', 'SHOP_PANEL_CLOSE_CLICK', { kept: true }),
  shop: first('ShopPanel', 'ShopPanelLogic', 'SHOP_PANEL_CLOSE_CLICK', { kept: true, marks: 'updateDotArray' }),
  bagItem: third('BagItemPanel', 'BagItemPanelLogic', 'BAGITEM_PANEL_CLOSE_CLICK'),
  placing: second('PlaceToyPanel', 'PlaceToyPanelLogic', 'BAG_TOY_PLACE_CLOSE_CLICK'),
  bag: second('BagPanel', 'BagPanelLogic', 'BAG_PANEL_CLOSE_CLICK', {
    marks: 'updateDotArray',
    seen: Constant.BAG,
    marksMenu: true,
  }),
  restaurant: first('ResturantPanel', 'ResturantPanelLogic', 'RESUTRANT_PANEL_CLOSE_CLICK', {
    kept: true,
    closing: 'ended',
  }),
  fridge: first('BingxiangPanel', 'BingxiangMenuLogic', 'BINGXIANG_PANEL_CLOSE_CLICK', {
    kept: true,
    closing: 'ended',
  }),
  travel: second('TravelBox', 'TravelBoxLogic', 'TARVEL_BOX_NO_CLICK', { reused: true }),

  // --- life, records and growth
  exchangeTask: second('ChangeDayTaskBox', 'ChangeDayTaskBoxLogic', 'EXCHANGE_HINT_BOX_CLOSE'),
  lifeBook: first('LifeBoxPanel', 'LifeBoxPanelLogic', 'LIFEBOX_PANEL_CLOSE_CLICK'),
  grown: first('UpgradeTypeShareBox', 'UpgradeTypeShareBoxLogic', 'UPGRADE_BOX_PANEL_SHARE_CLOSE_CLICK', {
    kept: true,
  }),
  // without it the player's tap goes on to its cover
  readyToGrow: panelsOf('UpgradeBox')('UpgradeBox', 'UpgradeBoxLogic', [], { closing: 'ended' }),
  friends: third('FriendBox', 'FriendBoxLogic', 'FRIEND_PANEL_CLOSE_CLICK', { marksMenu: true }),
  club: first('ClubPanel', 'ClubPanelLogic', 'CLUB_PANEL_CLOSE_CLICK', { kept: true, closing: 'ended' }),
  levels: panelsOf('levelDisplayPanelBox')(
    'LevelDisplayPanel',
    'LevelDisplayPanelLogic',
    'LEVEL_DISPLAY_PANEL_CLOSE_CLICK',
  ),
  level: panelsOf('levelItemDisplayBox')(
    'LevelItemDisplayBox',
    'LevelItemDisplayBoxLogic',
    'LEVEL_ITEM_DISPLAY_BOX_HIDE',
    { closing: 'ended' },
  ),
  // the game stands still for it
  levelUp: panelsOf('levelItemDisplayBox')(
    'LevelItemDisplayBox',
    'LevelItemDisplayBoxLogic',
    ['RESUME_GAME', 'LEVEL_ITEM_DISPLAY_BOX_HIDE', 'PLAYER_LEVEL_CHANGE_FINISH'],
    { closing: 'ended' },
  ),
  photo: second('PhotoImageBox', 'PhotoImageBoxLogic', 'PHOTO_IMAGE_CLOSE_CLICK', { kept: true, closing: 'ended' }),
  newEvent: third('NewEventBox', 'NewEventBoxLogic', 'NEW_EVENT_BOX_HIDE', { closing: 'ended' }),
  albumHint: third('AwardHintBox', 'AwardHintBoxLogic', 'AWARD_HINT_BOX_CLOSE'),
  album: second('AwardBox', 'AwardBoxLogic', 'CLOSE_AWARD_BOX_CLICK', { kept: true }),
  petDetail: third('LifePetDetailBox', 'LifePetDetailBoxLogic', 'LIFE_PET_DETAIL_CLOSE_CLICK'),
  generations: second('DaisPanelBox', 'DaisPanelBoxLogic', 'DAISPANEL_CLOSE', { marksMenu: true }),
  family: second('FamilyBox', 'FamilyBoxLogic', 'FAMILY_BOX_CLOSE', { marksMenu: true }),
  school: first('SchoolPanel', 'SchoolItemPanelLogic', 'SCHOOL_PANEL_CLOSE_CLICK', { kept: true, closing: 'ended' }),
  lifeButton: third('LifeBtnGuideBox', 'LifeBtnGuideBoxLogic', 'LIFEBTNGUIDE_ANIMATION_FINISH', {
    until: 'LIFEBTNGUIDE_ANIMATION_FINISH',
  }),
  speedUp: second('SpeedBox', 'SpeedBoxLogic', 'SPEEDBOX_CLOSE_CLICK'),
  signIn: first('EveryDayPanel', 'EveryDayPanelLogic', 'EVERYDAY_PANEL_ITEM_CLICK', {
    carries: nextDay,
    atlas: 'mainui2/every.atlas',
  }),
  profile: second('InfoConditionBox', 'InfoConditionBoxLogic', 'INFO_BOX_CLOSE', {
    seen: Constant.INFO,
    marksMenu: true,
  }),

  // --- adventure and small games
  adventurePlace: first('MiniPlacePanel', 'MiniPlacePanelLogic', 'MINPLACE_PANEL_CLOSE_CLICK'),
  places: second('PlacePanel', 'PlacePanelLogic', 'PLACE_PANEL_CLOSE_CLICK', { marksMenu: true }),
  countdown: third('BeginGameBox', 'BeginGameBoxLogic', 'BEGIN_GAME_BOX_SEND_BEGIN', {
    until: 'BEGIN_GAME_BOX_SEND_BEGIN',
    atlas: 'lineui/beginGame.atlas',
  }),
  digGame: panelsOf('uiBox')('ShatanGameBox', 'ShatanGameBoxLogic', 'SHATAN_GAME_CLOSE', {
    closing: 'ended',
    atlas: 'lineui/shatanGame.atlas',
  }),
  pairsGame: panelsOf('uiBox')('PetcityGameBox', 'PetcityGameBoxLogic', 'PETCITY_GAME_PAI_BOX_CLOSE_CLICK', {
    closing: 'ended',
    atlas: 'lineui/petGame.atlas',
  }),
  gameHall: first('GamePanel', 'GamePanelLogic', 'GAME_PANEL_CLOSE_CLICK'),
} satisfies Record<string, PanelPlan>

export type PanelName = keyof typeof panels
