// The rows of the configuration tables. A row takes over every column of its table, also those not named here. Flags
// are 1 and 0, ids of -1 and empty texts mean none. The rows are shared: what a caller changes, everybody sees.

import type { Place } from '../core/Place.ts'
import { PetBodyInfo } from './PetBodyInfo.ts'

class Row {
  constructor(columns: object) {
    Object.assign(this, columns)
  }
}

export class FoodData extends Row {
  declare id: number
  /** The id again, so that a food answers like an award. */
  declare foodIndex: number
  /** The menu or shop that sells it: "resturant", "shatan", "petcity", "nongchang", "outboss". */
  declare type: string
  declare name: string
  declare image: string
  declare level: number
  declare money: number
  declare gold: number
  /** Jewels that unlock it before its level. */
  declare unlockGold: number
  /** The region in which alone it is sold. */
  declare limit: string
  declare ad: number
  /** Weight that the pet gains from it. */
  declare kg: number
  declare toothache: number
  /** Diet classes: what a pet eats decides how it grows. */
  declare meat: number
  declare candy: number
  declare Snack: number
  declare Fruit: number
  declare BuyFood: number
  declare EveryDaysFood: number
  declare Techang: number
  declare Veget: number

  constructor(columns: object) {
    super({ ad: 0, ...columns })
    this.foodIndex = this.id
  }
}

export class PetData extends Row {
  /** 0 egg, 1 and 2 children, 3 to 6 youths, 7 tutorial pet, 7 to 15 adults, -2 and -1 composed adults (female, male). */
  declare id: number
  /** 0 egg, 1 and 2 child, 3 and 4 youth, 5 and 6 adult; odd female, even male. */
  declare type: number
  declare name: string
  declare image: string
  declare spinePath: string
  /** Eye, mouth, head, body, back, clothes, accessory; empty for a kind drawn by its own skeleton. */
  declare bodys: number[]
  /** By item and by food id: 1 liked, 0 neither, -1 disliked. */
  declare likeItem: number[]
  declare likeFood: number[]
  /** Position of the animal that stands for this kind. */
  declare npcId: number
  declare ArtPoint: number
  declare SciencePoint: number
  declare SportPoint: number
  declare CookPoint: number
  declare MakeUpPoint: number
  declare desc: string
  /** How the kind is obtained. */
  declare hint: string
  /** What it says when it is met. */
  declare text: string
  /** Where the album puts its picture. */
  declare Lx: number
  declare Ly: number
  declare Lscale: number
  declare Lrotation: number

  constructor(columns: object) {
    super({ ArtPoint: -1, SciencePoint: -1, SportPoint: -1, CookPoint: -1, MakeUpPoint: -1, ...columns })
  }

  isEgg(): boolean {
    return this.type === 0
  }
  isChild(): boolean {
    return this.type === 1 || this.type === 2
  }
  isYouth(): boolean {
    return this.type === 3 || this.type === 4
  }
  isAdult(): boolean {
    return this.type === 5 || this.type === 6
  }
  isFemale(): boolean {
    return this.type % 2 === 1
  }
  isMale(): boolean {
    return this.type > 0 && this.type % 2 === 0
  }

  getBodyInfo(): PetBodyInfo {
    const body = new PetBodyInfo({ spinePath: this.spinePath, gender: this.isFemale() ? 'f' : 'm' })
    const [eyeId, mouthId, headId, bodyId, backId, clothsId, thingId] = this.bodys
    if (thingId !== undefined) Object.assign(body, { eyeId, mouthId, headId, bodyId, backId, clothsId, thingId })
    return body
  }
}

export class BgData extends Row {
  declare type: Place
  declare image: string
}

export class ItemData extends Row {
  declare id: number
  declare name: string
  /** A treasure's name once it is owned. */
  declare realName: string
  declare image: string
  /** "toy", "medicine", "food", "jiezhi" (ring), "check", "place" (an adventure pass) and others. */
  declare type: string
  declare shopType: string
  /** The shop that buys it from the player. */
  declare sellType: string
  declare money: number
  declare gold: number
  declare level: number
  declare unlockGold: number
  /** Not empty for treasures only. */
  declare desc: string
  /** A treasure's hint of how it is found, and its effect. */
  declare condition: string
  declare resultdesc: string
  /** What the bag says about an ordinary item. */
  declare itemdesc: string
  declare spinePath: string
}

export class FitsData extends Row {
  declare id: number
  declare name: string
  declare image: string
  declare giftx: number
  declare gifty: number
}

export class ShopBtnData extends Row {
  declare type: 'free' | 'ad' | 'pay'
  declare sprite: string
  declare awardType: string
  declare count: number
  declare gold: number
  /** The food or item given, where the deal is one. */
  declare foodIndex?: number
  declare itemIndex?: number
}

export class PlaceData extends Row {
  declare id: number
  declare name: string
  declare image: string
  declare posX: number
  declare posY: number
  /** Said while the place is not owned. */
  declare hint: string
}

export class ImageSpriteData extends Row {
  declare name: string
  declare image: string
  /** A skeleton to play in place of the image. */
  declare spine: string
  declare posX: number
  declare posY: number
}

export class GiftBoxData extends Row {
  /** Prize level 0 to 5. */
  declare level: number
  /** Award kind: "money", "gold" or a picture path. */
  declare image: string
  /** The picture on the wheel. */
  declare imagePath: string
  declare count: number
  declare foodIndex: number
}

export class LocalRankData extends Row {
  declare type: 'level' | 'gamepiano' | 'game2048'
  declare name: string
  declare score: number
  declare image: string
  /** Where the head stands in a row of the contacts, and in one of the ranking. */
  declare x: number
  declare y: number
  declare scaleX: number
  declare scaleY: number
  declare x1: number
  declare y1: number
  declare scaleX1: number
  declare scaleY1: number

  constructor(columns: object = {}) {
    super({ x: -1, y: -1, scaleX: -1, scaleY: -1, ...columns })
  }
}

export class AnimationData extends Row {
  /** Value of the animation key. */
  declare name: string
  /** Empty for a timeline; anything else is an image animation. */
  declare type: string
  declare posx: number
  declare posy: number
  declare labels: string[]
  /** The frame of each label. */
  declare labelTime: number[]
}

export class TargetData extends Row {
  declare id: number
  declare type: TargetDataType
  /** The counter's key: the type and what is counted, "eat12", "learncook". */
  declare recordType: string
  declare targetCount: number
  declare title: string
  declare desc: string
  declare award: number
  declare awardType: string
  /** The progress last shown for it. */
  declare ori: number

  constructor(columns: object) {
    super({ ...columns, ori: 0 })
  }
}

export class EveryDayTaskData extends Row {
  declare id: number
  declare type: EveryDayTaskDataType
  declare targetCount: number
  declare title: string
  declare desc: string
  declare award: number
  declare awardType: string
  /** The progress last shown for it. */
  declare ori: number

  constructor(columns: object) {
    super({ ...columns, ori: 0 })
  }
}

export class NPCData extends Row {
  declare id: number
  /** The pet row that gives its look, -1 for its own skeleton. */
  declare petId: number
  declare name: string
  declare place: string
  /** 0 stands at a place, 1 can become a friend. */
  declare type: number
  declare sex: 'f' | 'm'
  declare spinePath: string
  declare spoken: string
  declare talk: string
}

export class WeatherData extends Row {
  /** Icon code of the weather service. */
  declare id: number | string
  declare mean: string
}

export class LevelData extends Row {
  declare level: number
  /** Experience needed to rise to this level from the one below. */
  declare exp: number
  declare money: number
  declare gold: number
  declare foodId: number
  declare itemId: number
}

export class TuFingerData extends Row {
  declare name: string
  declare x: number
  declare y: number
  /** On tablets. */
  declare x2: number
  declare y2: number
}

export class PhotoData extends Row {
  declare id: number
  declare petId: number
  declare pageIndex: number
  declare title: string
  declare hintsDesc: string
  /** The food or toy that completes the photo. */
  declare foodId: number
  declare playItemId: number
  declare clothId: number
  declare awardType: string
  declare awardCount: number
  declare shareAward: number
}

export class ClassData extends Row {
  declare group: number
  declare type: string
  /** The skill level that it stands for, from 0. */
  declare level: number
  declare name: string
  declare total: number
  declare cost: number
  declare ad: number
}

export class ClothingData extends Row {
  declare id: number
  declare type: 'clothes' | 'thing'
  declare name: string
  declare image: string
  declare sleepImage: string
  declare bodyId: number
  /** The only pet kind that it fits; 0 for any adult. */
  declare belongPetid: number
  /** 1 R, 2 SR, 3 SSR; -1 for none. */
  declare pre: number
  declare shopType: string
  declare money: number
  /** Where its picture lies over the still picture of a pet, and how large. */
  declare cX: number
  declare cY: number
  declare cSize: number
}

export class DayAwardData extends Row {
  declare id: number
  /** Day of the week's ladder, or minutes of play. */
  declare day: number
  declare money: number
  declare gold: number
  declare foodIndex: number
  declare itemIndex: number
  declare awardCount: number
}

export class TravelData extends Row {
  declare id: number
  declare name: string
  declare foodIndex: number
  declare giftCount: number
}

export class WallpaperData extends Row {
  declare id: number
  declare image: string
}

export class BodyData extends Row {
  declare id: number
  declare type: BodyDataType
  declare gender: 'f' | 'm' | 'n'
  declare floder: string
  declare subfloder: string
  declare zts: string;
  /** Every other column names a skeleton slot and holds the image for it; empty or 1 leaves the slot alone. */
  [slot: string]: string | number
}

export class ClubFriendConditionData extends Row {
  declare petId: number
  declare conditionType1: string
  declare conditionTarget1: number
  declare conditionSprite1: string
  declare conditionText1: string
  declare conditionType2: string
  declare conditionTarget2: number
  declare conditionSprite2: string
  declare conditionText2: string
}

export class BodyColorData extends Row {
  declare bodytype: 'head' | 'body' | 'back'
  /** One part in each colour. */
  declare mianbodyid: number[]
  /** The kind whose likes go with the part. */
  declare petid: number
  declare bindcloth: number
}

export class ChongwuData extends Row {
  declare name: string
  declare npcId: number
  declare likeItem: number[]
  declare giftItemId: number
}

export class TextStringData extends Row {
  declare key: string
  declare value: string
  declare envalue: string
}

export const TargetDataType = {
  RESTURANT: 'resturant',
  BUY: 'buy',
  PLAY: 'play',
  FRIENDPLAY: 'friendplay',
  PART: 'part',
  PETGIFT: 'petgift',
  PLACETOY: 'placetoy',
  LEARN: 'learn',
  SKILL: 'skill',
  PLANT: 'plant',
  GAME: 'game',
  GAME1: 'game1',
  GAME2: 'game2',
  FRIEND: 'friend',
  MEET: 'meet',
  FIX: 'fix',
  EAT: 'eat',
  CLUB: 'club',
  TRAVEL: 'travel',
  MAOXIAN: 'gotoplace',
  SEARCH: 'search',
} as const
export type TargetDataType = (typeof TargetDataType)[keyof typeof TargetDataType]

export const EveryDayTaskDataType = {
  SHOP: 'Eve_shop',
  EAT: 'Eve_eat',
  BUY: 'Eve_buy',
  GAME: 'Eve_game',
  OFFLINE: 'Eve_offline',
  BATH: 'Eve_bath',
  HAPPY: 'Eve_happy',
  CESUO: 'Eve_cesuo',
  MONEY: 'Eve_money',
  RESTURANT: 'Eve_resturant',
  PART: 'Eve_part',
  DAY: 'Eve_day',
  SHARE: 'Eve_share',
  AD: 'Eve_ad',
} as const
export type EveryDayTaskDataType = (typeof EveryDayTaskDataType)[keyof typeof EveryDayTaskDataType]

export const BodyDataType = {
  EYE: 'eye',
  MOUTH: 'mouth',
  HEAD: 'head',
  BODY: 'body',
  BACK: 'back',
  FRONT: 'front',
  CLOTHES: 'clothes',
  THING: 'thing',
} as const
export type BodyDataType = (typeof BodyDataType)[keyof typeof BodyDataType]
