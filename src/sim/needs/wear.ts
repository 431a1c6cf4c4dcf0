// What time does to the pet. One unit is ten seconds beside the player and a minute alone.

import { chance } from '../../core/chance.ts'
import type { PetInfo } from '../../data/PetInfo.ts'

/** Seconds of wakefulness that a unit takes. */
const TIRING = { beside: 43, alone: 20 }

const less = (need: number, by: number): number => Math.max(0, need - by)

/** Lowers the needs, and tells whether there was nothing clean left to lower. */
export function wear(pet: PetInfo, units: number, alone: boolean): boolean {
  pet.feed = less(pet.feed, pet.data.isChild() ? 2 * units : units)
  pet.mood = less(pet.mood, units)
  if (!pet.sleepTime) pet.sleep = less(pet.sleep, units * (alone ? TIRING.alone : TIRING.beside))
  return soil(pet, units)
}

/** Toilet and bath wear off as one: chance decides which goes first, and the other helps out when it is not enough. */
function soil(pet: PetInfo, units: number): boolean {
  const [first, other] = chance() > 0.5 ? (['cesuo', 'shower'] as const) : (['shower', 'cesuo'] as const)
  const able = [first, other].find((need) => pet[need] >= units)
  if (able) {
    pet[able] -= units
    return false
  }
  const spent = pet[first] <= 0 || pet[other] <= 0
  pet[other] = less(pet[first] + pet[other], units)
  pet[first] = 0
  return spent
}
