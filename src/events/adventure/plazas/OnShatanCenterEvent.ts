import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { type Plaza, PlazaEvent } from './PlazaEvent.ts'

export class OnShatanCenterEvent extends PlazaEvent {
  override event = PEvent.OnShatanCenter
  protected readonly plaza: Plaza = { place: Place.ShatanCenter, friends: [38, 39, 40] }
}
