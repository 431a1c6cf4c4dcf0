import type { NPCInfo } from '../../../core/NPCInfo.ts'
import { LocalDataReader } from '../../../data/LocalDataReader.ts'
import type { PetData } from '../../../data/records.ts'
import { loader } from '../../../engine/index.ts'
import type { Act } from '../../../sim/Act.ts'

/** Whom the pet marries: a friend, or the kind of a single from the club. */
export type Partner = NPCInfo | PetData

/** The kind of pet that the partner is. */
export const kindOf = (partner: Partner): number => ('data' in partner ? partner.data.petId : partner.id)

/** Draws the partner on the NPC actor. A single who is nobody in town leaves it as it is. */
export function showPartner({ npcManager }: Act, partner: Partner): void {
  if (!('data' in partner)) {
    if (partner.npcId > 0) npcManager.showNpc(partner.npcId)
    return
  }
  const { id, petId } = partner.data
  const kind = petId === -1 ? null : LocalDataReader.getInstance().getPetDataById(petId)
  if (kind) npcManager.showNpcPet(kind.getBodyInfo())
  else npcManager.showNpc(id)
}

/** The wedding may follow, and it begins with them. */
export function loadFireworks(): void {
  loader.load('mainui2/ImageAnimation/Yanhua.ani')
}
