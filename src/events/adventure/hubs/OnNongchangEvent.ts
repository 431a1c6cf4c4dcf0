import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { type Hub, HubEvent } from './HubEvent.ts'

export class OnNongchangEvent extends HubEvent {
  override event = PEvent.OnNongchang
  protected readonly hub: Hub = {
    cheer: '出发去农场咯！',
    outside: Place.NongChang,
    inside: Place.NongChangInside,
    plaza: Place.NongChangCenter,
    others: [Place.NongChangShop, Place.NongchangGard],
    residence: '农场',
    menu: 'InitAndShowNongchangPanel',
    help: 'InitAndShowNongchangQm',
    own: ['MINIPLACE_PANE_MYGUARDL_CLICK', PEvent.OnNongchangGard],
    shop: PEvent.OnNongchangShop,
    meeting: PEvent.OnNongchangCenter,
    proposal: PEvent.OnNongchangMary,
  }
}
