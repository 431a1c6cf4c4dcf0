// Small enumerations that many components share. The values of the text ones also stand in the configuration tables.

/** What is laid over the scenery's back layer. */
export enum PlaceMask {
  Ill = 1,
  Dark = 2,
  LeaveHome = 3,
}

/** The status bubble over the pet. */
export enum PetStatue {
  NEEDSHIT = 0,
  NEEDBRUSH = 1,
  NEEDCLEAN = 2,
  NEEDFOOD = 3,
  ILL = 4,
  TOOTHACHE = 5,
  ZHONGILL = 6,
  SLEEPING = 7,
  NONE = 8,
}

/** What the not-enough-funds box says is short: jewels or coins. */
export enum ShopHintType {
  GOLD = 0,
  MONEY = 1,
}

/** The five skills, which are also the school classes and their tools. */
export const ClassType = {
  COOK: 'cook',
  MAKEUP: 'makeup',
  ART: 'art',
  SPORT: 'sport',
  SCIENCE: 'science',
} as const
export type ClassType = (typeof ClassType)[keyof typeof ClassType]

/** Keys of the toy actor's timelines; each is also the name of the event that its end fires. */
export const ToyAnimationType = {
  Ball: 'Ball',
  PlaceToy: 'ToyPlaceToy',
  MarryRing: 'ToyMarryRing',
  MarryRingFall: 'ToyMarryRingFall',
  MarryRingThrow: 'ToyMarryRingThrow',
  MarryRingYes: 'ToyMarryRingYes',
  Egg: 'ToyEgg',
  EggBorn: 'ToyEggBorn',
  MarryCar: 'ToyMarryCar',
  MarryCarRoad: 'ToyMarryCarRoad',
  GundongEnter: 'GundongEnter',
  PlaceFood: 'ToyPlaceFood',
  UnlikeToy: 'UnlikeToy',
  LikeToy: 'LikeToy',
} as const
export type ToyAnimationType = (typeof ToyAnimationType)[keyof typeof ToyAnimationType]
