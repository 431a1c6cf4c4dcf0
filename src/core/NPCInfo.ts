import type { NPCData } from '../data/records.ts'

/** How the player's pets stand with one of the other animals. */
export class NPCInfo {
  heart = 0
  meet = false

  constructor(readonly data: NPCData) {}
}
