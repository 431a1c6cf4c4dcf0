import { LocalDataReader } from '../../../src/data/LocalDataReader.ts'
import { EggData } from '../../../src/data/live.ts'
import type { ItemData, PhotoData, TargetData, TargetDataType } from '../../../src/data/records.ts'
import { data } from '../data/tables.ts'
import type { Life } from './Life.ts'
import { type DeedName, minutes } from './pays.ts'

/** Something that a player can do. It tells whether it could be done; then it has taken its time, and the records show it. */
export type Deed = (life: Life) => boolean

export const pet = () => EggData.petInfo
export const player = () => EggData.playerInfo
export const reader = () => LocalDataReader.getInstance()
export const item = (id: number) => reader().getItemDatasById(id) as ItemData

export function deed(name: DeedName, can: (life: Life) => boolean, act: (life: Life) => void): Deed {
  return (life) => {
    if (!can(life)) return false
    life.begin(name, minutes[name])
    act(life)
    return true
  }
}

/** The pet is well and awake, as it has to be away from home. */
export const isFit = (life: Life): boolean => pet().sick === 0 && life.isAwake

/** The challenges of growing up that are still to be met. */
export const challenges = (): TargetData[] =>
  pet().data.isYouth()
    ? data()
        .getGrowTargetData()
        .filter((target) => !data().isFinishGrowRecord(target))
    : []

export const isAsked = (type: TargetDataType, subject: string | number = ''): boolean =>
  challenges().some((target) => target.recordType === `${type}${subject}`)

/** The first time, a photo of the album pays. */
export function discover(life: Life, photo: PhotoData | null): void {
  if (!photo || data().IsFinishAward(photo.id)) return
  data().setFinishAward(photo)
  data().setAwardPhoto(photo)
  life.award(photo.awardType, photo.awardCount)
}
