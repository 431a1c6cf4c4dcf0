import { pick } from '../../../core/chance.ts'
import { PEvent } from '../../../core/PEvent.ts'
import { Place } from '../../../core/Place.ts'
import { WeatherManager } from '../../../services/WeatherManager.ts'
import { above } from '../../../sim/above.ts'
import { EventBase } from '../../../sim/EventBase.ts'
import { lockGauges } from '../../../sim/idioms/index.ts'

const inRain = [PEvent.OutRain]

/** What else there is to do outside, by the weather. */
const pastimes: Readonly<Record<string, readonly PEvent[]>> = {
  多云阴天: [PEvent.OutWrite, PEvent.OutJump],
  晴天: [PEvent.OutSunny, PEvent.OutJump],
  狂风暴雨: inRain,
  小雨: inRain,
  下雪: [PEvent.OutSnow],
}

/** The pet is before the house, and finds something to do that suits the weather. */
export class StayOutSideEvent extends EventBase {
  override event = PEvent.StayOutSide

  override startEvent(): void {
    super.startEvent()
    lockGauges(this)
    above.board().hideLifeBtn()
    above.board().HideOnlineBox()
    this.bgManager.showPlace(Place.Outside)
    const { mean } = WeatherManager.getInstance().getWeatherData()
    this.finishEventNSendNextEvent(pick([PEvent.OutAd, ...(pastimes[mean] ?? [])]))
  }
}
