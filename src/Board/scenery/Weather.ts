import { DispatchManager } from '../../core/DispatchManager.ts'
import { Place } from '../../core/Place.ts'
import { UtilManager } from '../../core/UtilManager.ts'
import { now } from '../../data/clock.ts'
import { type Box, loader, type Picture, parseJson, timers, tweens } from '../../engine/index.ts'
import { host } from '../../hosts/index.ts'
import { day, type Light, lightAt } from './light.ts'
import { SceneryPart } from './SceneryPart.ts'
import { clear, clearNight, type Look, lookAt, pictureOf } from './skies.ts'
import { askForLocation, processWeater, type Whereabouts } from './weatherLookup.ts'

/** The sky behind the places that lie outdoors or have a window. */
export class Weather extends SceneryPart {
  /** What the sky shows; the rest of the game asks `WeatherManager`. */
  private weather = clear
  private weatherIndex = 1
  private drifted = 0
  private readonly daySprite = this.layer.get<Picture>('daySprite')
  /** Lies over the sky in the morning and in the evening, unless it rains or snows. */
  private readonly twilightSprite = this.layer.get<Picture>('twilightSprite')
  private readonly weatherSprite2 = this.layer.get<Picture>('weatherSprite2')
  private readonly weatherBgBox = this.layer.get('weatherBgBox')
  private readonly sheets = [1, 2, 3, 4].map((index) => this.weatherBgBox.get<Picture>(`weather${index}`))

  constructor(layer: Box) {
    super(layer)
    DispatchManager.getInstance().On('WEATER_API_RETURN', this, this.onWeatherReturn)
    this.requestWeather()
  }

  // --- what the weather is ------------------------------------------------------------------------------------------

  /** The phone shell knows where it is; everywhere else a web service tells. */
  private requestWeather(): void {
    if (host().shell && host().phone === 'ios') UtilManager.getInstance().DeviceCallWeatherAPI()
    else askForLocation(this, (where) => this.processWeater(where))
  }

  private onWeatherReturn(text: unknown): void {
    const where = typeof text === 'string' && parseJson(text)
    if (where && typeof where === 'object') this.processWeater(where)
  }

  /** The sky keeps its look until it is drawn again; what it will show then is fetched already. */
  private processWeater(where: Whereabouts): void {
    processWeater(where, this, (weather) => {
      this.weather = weather
      const { sky, sheet } = lookAt(weather, now().getHours())
      loader.load([sky, sheet].map(pictureOf))
    })
  }

  // --- what it looks like -------------------------------------------------------------------------------------------

  showCurWeather(): void {
    this.showWeather(this.weather)
  }

  /** The weather of the moment, whatever it really is. */
  showWeather(weather: string): void {
    const hour = now().getHours()
    this.daySprite.visible = this.weatherBgBox.visible = true
    this.draw(lookAt(weather, hour))
    this.colour(lightAt(hour, Place.Outside))
  }

  private colour({ twilight, places }: Light): void {
    const falls = this.sheets[2]?.visible
    this.twilightSprite.visible = twilight !== '' && !falls
    if (twilight) this.twilightSprite.skin = pictureOf(twilight)
    this.weatherBgBox.tint = this.weatherSprite2.tint = places
    this.daySprite.tint = falls ? places : ''
  }

  /** A clear night at any hour. */
  showSunDark(): void {
    this.daySprite.visible = this.weatherBgBox.visible = true
    this.draw(clearNight)
    this.colour(day)
  }

  override leave(): void {
    for (const each of [this.daySprite, this.weatherBgBox, this.weatherSprite2, this.twilightSprite])
      each.visible = false
    timers.clear(this, this.changeWaterImage)
    this.cleanWeatherTween()
  }

  private draw({ sky, sheet, moves, sun = false }: Look): void {
    this.daySprite.skin = pictureOf(sky)
    this.weatherSprite2.visible = sun
    if (sun) this.weatherSprite2.skin = pictureOf('sun')
    const falls = typeof moves === 'number'
    const shown = [true, moves === 'drift', falls, falls]
    for (const [index, picture] of this.sheets.entries()) {
      picture.visible = shown[index] ?? false
      if (picture.visible) picture.skin = pictureOf(sheet)
    }
    this.cleanWeatherTween()
    if (falls) this.moveTweenWeatherUND(moves)
    else if (moves) this.moveTweenWeatherLNR()
    else this.twinkle()
  }

  private cleanWeatherTween(): void {
    tweens.stop(this)
    tweens.stop(this.weatherBgBox)
    this.weatherBgBox.pos(0, 0)
  }

  /** Clouds drift by one width of the place, and begin anew. */
  private moveTweenWeatherLNR(): void {
    this.drift = 0
    tweens.to<Weather>(this, { drift: 750 }, 25_000, { complete: this.moveTweenWeatherLNR })
  }

  get drift(): number {
    return this.drifted
  }
  /** They go on by whole units of the screen: in a window they are small and slow, and nothing is drawn for less. */
  set drift(way: number) {
    this.drifted = way
    const scale = this.weatherBgBox.worldMatrix.a || 1
    this.weatherBgBox.x = Math.round(way * scale) / scale
  }

  private moveTweenWeatherUND(period: number): void {
    this.weatherBgBox.y = 0
    const complete = this.moveTweenWeatherUND
    tweens.to(this.weatherBgBox, { y: 375 }, period, { caller: this, complete, bound: [period] })
  }

  private twinkle(): void {
    this.weatherIndex = 1
    timers.loop(1000, this, this.changeWaterImage)
  }

  /** Stars: two pictures in turn. */
  private changeWaterImage(): void {
    this.weatherIndex = 3 - this.weatherIndex
    ;(this.sheets[0] as Picture).skin = pictureOf(`start${this.weatherIndex}`)
  }
}
