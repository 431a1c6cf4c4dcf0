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
  declare readonly id: number
  /** The id again, so that a food answers like an award. */
  declare readonly foodIndex: number
  /** The menu or shop that sells it: "resturant", "shatan", "petcity", "nongchang", "outboss". */
  declare readonly type: string
  declare readonly name: string
  declare readonly image: string
  declare readonly level: number
  declare readonly money: number
  declare readonly gold: number
  /** Jewels that unlock it before its level. */
  declare readonly unlockGold: number
  /** The region in which alone it is sold. */
  declare readonly limit: string
  declare ad: number
  /** Weight that the pet gains from it. */
  declare readonly kg: number
  declare readonly toothache: number
  /** Diet classes: what a pet eats decides how it grows. */
  declare readonly meat: number
  declare readonly candy: number
  declare readonly Snack: number
  declare readonly Fruit: number
  declare readonly BuyFood: number
  declare readonly EveryDaysFood: number
  declare readonly Techang: number
  declare readonly Veget: number

  constructor(columns: object) {
    super({ ad: 0, ...columns })
    this.foodIndex = this.id
  }
}

export class PetData extends Row {
  /** 0 egg, 1 and 2 children, 3 to 6 youths, 7 tutorial pet, 7 to 15 adults, -2 and -1 composed adults (female, male). */
  declare readonly id: number
  /** 0 egg, 1 and 2 child, 3 and 4 youth, 5 and 6 adult; odd female, even male. */
  declare readonly type: number
  declare readonly name: string
  declare readonly image: string
  declare readonly spinePath: string
  /** Eye, mouth, head, body, back, clothes, accessory; empty for a kind drawn by its own skeleton. */
  declare readonly bodys: readonly number[]
  /** By item and by food id: 1 liked, 0 neither, -1 disliked. */
  declare readonly likeItem: readonly number[]
  declare readonly likeFood: readonly number[]
  /** Position of the animal that stands for this kind. */
  declare readonly npcId: number
  declare readonly ArtPoint: number
  declare readonly SciencePoint: number
  declare readonly SportPoint: number
  declare readonly CookPoint: number
  declare readonly MakeUpPoint: number
  declare readonly desc: string
  /** How the kind is obtained. */
  declare readonly hint: string
  /** What it says when it is met. */
  declare readonly text: string
  /** Where the album puts its picture. */
  declare readonly Lx: number
  declare readonly Ly: number
  declare readonly Lscale: number
  declare readonly Lrotation: number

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
  declare readonly type: Place
  declare readonly image: string
}

export class ItemData extends Row {
  declare readonly id: number
  declare readonly name: string
  /** A treasure's name once it is owned. */
  declare readonly realName: string
  declare readonly image: string
  /** "toy", "medicine", "food", "jiezhi" (ring), "check", "place" (an adventure pass) and others. */
  declare readonly type: string
  declare readonly shopType: string
  /** The shop that buys it from the player. */
  declare readonly sellType: string
  declare readonly money: number
  declare readonly gold: number
  declare readonly level: number
  declare readonly unlockGold: number
  /** Not empty for treasures only. */
  declare readonly desc: string
  /** A treasure's hint of how it is found, and its effect. */
  declare readonly condition: string
  declare readonly resultdesc: string
  /** What the bag says about an ordinary item. */
  declare readonly itemdesc: string
  declare readonly spinePath: string
}

export class FitsData extends Row {
  declare readonly id: number
  declare readonly name: string
  declare readonly image: string
  declare readonly giftx: number
  declare readonly gifty: number
}

export class ShopBtnData extends Row {
  declare readonly type: 'free' | 'ad' | 'pay'
  declare readonly sprite: string
  declare readonly awardType: string
  declare readonly count: number
  declare readonly gold: number
  /** The food or item given, where the deal is one. */
  declare readonly foodIndex?: number
  declare readonly itemIndex?: number
}

export class PlaceData extends Row {
  declare readonly id: number
  declare readonly name: string
  declare readonly image: string
  declare readonly posX: number
  declare readonly posY: number
  /** Said while the place is not owned. */
  declare readonly hint: string
}

export class ImageSpriteData extends Row {
  declare readonly name: string
  declare readonly image: string
  /** A skeleton to play in place of the image. */
  declare readonly spine: string
  declare readonly posX: number
  declare readonly posY: number
}

export class GiftBoxData extends Row {
  /** Prize level 0 to 5. */
  declare readonly level: number
  /** Award kind: "money", "gold" or a picture path. */
  declare readonly image: string
  /** The picture on the wheel. */
  declare readonly imagePath: string
  declare readonly count: number
  declare readonly foodIndex: number
}

export class LocalRankData extends Row {
  declare readonly type: 'level' | `game${string}`
  declare readonly name: string
  declare readonly score: number
  declare readonly image: string
  /** Where the head stands in a row of the contacts, and in one of the ranking. */
  declare readonly x: number
  declare readonly y: number
  declare readonly scaleX: number
  declare readonly scaleY: number
  declare readonly x1: number
  declare readonly y1: number
  declare readonly scaleX1: number
  declare readonly scaleY1: number

  constructor(columns: object = {}) {
    super({ x: -1, y: -1, scaleX: -1, scaleY: -1, ...columns })
  }
}

export class AnimationData extends Row {
  /** Value of the animation key. */
  declare readonly name: string
  /** Empty for a timeline; anything else is an image animation. */
  declare readonly type: string
  declare readonly posx: number
  declare readonly posy: number
  declare readonly labels: readonly string[]
  /** The frame of each label. */
  declare readonly labelTime: readonly number[]
}

export class TargetData extends Row {
  declare readonly id: number
  declare readonly type: TargetDataType
  /** The counter's key: the type and what is counted, "eat12", "learncook". */
  declare readonly recordType: string
  declare readonly targetCount: number
  declare readonly title: string
  declare readonly desc: string
  declare readonly award: number
  declare readonly awardType: string
  /** The progress last shown for it. */
  declare ori: number

  constructor(columns: object) {
    super({ ...columns, ori: 0 })
  }
}

export class EveryDayTaskData extends Row {
  declare readonly id: number
  declare readonly type: EveryDayTaskDataType
  declare readonly targetCount: number
  declare readonly title: string
  declare readonly desc: string
  declare readonly award: number
  declare readonly awardType: string
  /** The progress last shown for it. */
  declare ori: number

  constructor(columns: object) {
    super({ ...columns, ori: 0 })
  }
}

export class NPCData extends Row {
  declare readonly id: number
  /** The pet row that gives its look, -1 for its own skeleton. */
  declare readonly petId: number
  declare readonly name: string
  declare readonly place: string
  /** 0 stands at a place, 1 can become a friend. */
  declare readonly type: number
  declare readonly sex: 'f' | 'm'
  declare readonly spinePath: string
  declare readonly spoken: string
  declare readonly talk: string
}

export class WeatherData extends Row {
  /** Icon code of the weather service. */
  declare readonly id: number | string
  declare readonly mean: string
}

export class LevelData extends Row {
  declare readonly level: number
  /** Experience needed to rise to this level from the one below. */
  declare readonly exp: number
  declare readonly money: number
  declare readonly gold: number
  declare readonly foodId: number
  declare readonly itemId: number
}

export class TuFingerData extends Row {
  declare readonly name: string
  declare readonly x: number
  declare readonly y: number
  /** On tablets. */
  declare readonly x2: number
  declare readonly y2: number
}

export class PhotoData extends Row {
  declare readonly id: number
  declare readonly petId: number
  declare readonly pageIndex: number
  declare readonly title: string
  declare readonly hintsDesc: string
  /** The food or toy that completes the photo. */
  declare readonly foodId: number
  declare readonly playItemId: number
  declare readonly clothId: number
  declare readonly awardType: string
  declare readonly awardCount: number
  declare readonly shareAward: number
}

export class ClassData extends Row {
  declare readonly group: number
  declare readonly type: string
  /** The skill level that it stands for, from 0. */
  declare readonly level: number
  declare readonly name: string
  declare readonly total: number
  declare readonly cost: number
  declare ad: number
}

export class ClothingData extends Row {
  declare readonly id: number
  declare readonly type: 'clothes' | 'thing'
  declare readonly name: string
  declare readonly image: string
  declare readonly sleepImage: string
  declare readonly bodyId: number
  /** The only pet kind that it fits; 0 for any adult. */
  declare readonly belongPetid: number
  /** 1 R, 2 SR, 3 SSR; -1 for none. */
  declare readonly pre: number
  declare readonly shopType: string
  declare readonly money: number
  /** Where its picture lies over the still picture of a pet, and how large. */
  declare readonly cX: number
  declare readonly cY: number
  declare readonly cSize: number
}

export class DayAwardData extends Row {
  declare readonly id: number
  /** Day of the week's ladder, or minutes of play. */
  declare readonly day: number
  declare readonly money: number
  declare readonly gold: number
  declare readonly foodIndex: number
  declare readonly itemIndex: number
  declare readonly awardCount: number
}

export class TravelData extends Row {
  declare readonly id: number
  declare readonly name: string
  declare readonly foodIndex: number
  declare readonly giftCount: number
}

export class WallpaperData extends Row {
  declare readonly id: number
  declare readonly image: string
}

export class BodyData extends Row {
  declare readonly id: number
  declare readonly type: BodyDataType
  declare readonly gender: 'f' | 'm' | 'n'
  declare readonly floder: string
  declare readonly subfloder: string
  declare readonly zts: string;
  /** Every other column names a skeleton slot and holds the image for it; empty or 1 leaves the slot alone. */
  [slot: string]: string | number
}

export class ClubFriendConditionData extends Row {
  declare readonly petId: number
  declare readonly conditionType1: string
  declare readonly conditionTarget1: number
  declare readonly conditionSprite1: string
  declare readonly conditionText1: string
  declare readonly conditionType2: string
  declare readonly conditionTarget2: number
  declare readonly conditionSprite2: string
  declare readonly conditionText2: string
}

export class BodyColorData extends Row {
  declare readonly bodytype: 'head' | 'body' | 'back'
  /** One part in each colour. */
  declare readonly mianbodyid: readonly number[]
  /** The kind whose likes go with the part. */
  declare readonly petid: number
  declare readonly bindcloth: number
}

export class ChongwuData extends Row {
  declare readonly name: string
  declare readonly npcId: number
  declare readonly likeItem: readonly number[]
  declare readonly giftItemId: number
}

export class TextStringData extends Row {
  declare readonly key: string
  declare readonly value: string
  declare readonly envalue: string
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
