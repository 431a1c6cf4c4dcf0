import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { type Plaza, PlazaEvent } from './PlazaEvent.ts'

export class OnNongchangCenterEvent extends PlazaEvent {
  override event = PEvent.OnNongchangCenter
  protected readonly plaza: Plaza = { place: Place.NongChangCenter, friends: [33, 34, 35], toysOnly: true }
}
