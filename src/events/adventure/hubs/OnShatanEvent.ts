import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { type Hub, HubEvent } from './HubEvent.ts'

export class OnShatanEvent extends HubEvent {
  override event = PEvent.OnShatan
  protected readonly hub: Hub = {
    cheer: '出发去海岛咯！',
    outside: Place.Shatan,
    inside: Place.ShatanInside,
    plaza: Place.ShatanCenter,
    others: [Place.ShatanShop, Place.ShatanGame],
    residence: '海岛',
    menu: 'InitAndShowShatanPanel',
    help: 'InitAndShowShatanQm',
    own: ['MINIPLACE_PANEL_FIND_GAME_CLICK', PEvent.OnShatanGame],
    shop: PEvent.OnShatanShop,
    meeting: PEvent.OnShatanCenter,
    proposal: PEvent.OnShatanMary,
    refusals: {
      tooYoung: '你还没到成熟期呢',
      noRing: '你还没买钻石戒指呢',
      ringAtHome: '请带上您的钻石戒指',
    },
  }
}
