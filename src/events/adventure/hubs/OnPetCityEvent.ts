import { LocalString } from '../../../core/LocalString.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { type Hub, HubEvent } from './HubEvent.ts'

export class OnPetCityEvent extends HubEvent {
  override event = PEvent.OnPetCity
  protected readonly hub: Hub = {
    cheer: '出发去宠物园咯！',
    outside: Place.PetCity,
    inside: Place.PetCityInside,
    plaza: Place.PetCityCenter,
    others: [Place.PetCitygShop, Place.PetCityGame],
    residence: '宠物园',
    menu: 'InitAndShowPetCityPanel',
    help: 'InitAndShowPetQm',
    own: ['MINIPLACE_PANEL_MATCH_GAME_CLICK', PEvent.OnPetCityGame],
    shop: PEvent.OnPetCityShop,
    meeting: PEvent.OnPetCityCenter,
    proposal: PEvent.OnPetCityMary,
    refusals: {
      tooYoung: LocalString('marryhint3'),
      noRing: LocalString('marryhint2'),
      ringAtHome: LocalString('marryhint1'),
    },
  }
}
