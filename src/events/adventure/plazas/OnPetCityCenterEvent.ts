import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { type Plaza, PlazaEvent } from './PlazaEvent.ts'

export class OnPetCityCenterEvent extends PlazaEvent {
  override event = PEvent.OnPetCityCenter
  protected readonly plaza: Plaza = { place: Place.PetCityCenter, friends: [42, 43, 44] }
}
