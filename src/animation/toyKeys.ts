import type { ToyAnimationType } from '../core/enums.ts'
import { type TimelineMap, timelineMap } from './keys.ts'

/** What the toy actor plays, by the values of its keys. */
const timelines: Record<ToyAnimationType, string> = {
  Ball: 'toy.ToyBallUI',
  ToyPlaceToy: 'toy.ToyPlaceToyUI',
  ToyMarryRing: 'toy.ToyMarryRingUI',
  ToyMarryRingFall: 'toy.ToyMarryRingFallUI',
  ToyMarryRingThrow: 'toy.ToyMarryRingThrowUI',
  ToyMarryRingYes: 'toy.ToyMarryRingYesUI',
  ToyEgg: 'toy.ToyEggUI',
  ToyEggBorn: 'toy.ToyEggBornUI',
  ToyMarryCar: 'toy.ToyMarryCarUI',
  GundongEnter: 'toy.GundongEnterUI',
  ToyMarryCarRoad: 'toy.ToyMarryCarRoadUI',
  ToyPlaceFood: 'toy.ToyPlaceFoodUI',
  UnlikeToy: 'toy.ToyUnlikeUI',
  LikeToy: 'toy.ToyLikeUI',
}

export const toyTimelines: TimelineMap = timelineMap(Object.entries(timelines))
