import { PlaceMask } from '../core/enums.ts'
import { Place } from '../core/Place.ts'
import { EggData } from '../data/EggData.ts'
import { LocalDataReader } from '../data/LocalDataReader.ts'
import { type Picture, Script, timers } from '../engine/index.ts'
import { above } from '../sim/above.ts'
import { BackClips } from './scenery/BackClips.ts'
import { BackRoom } from './scenery/BackRoom.ts'
import { Doors } from './scenery/Doors.ts'
import { Fireworks } from './scenery/Fireworks.ts'
import { backgroundFile } from './scenery/files.ts'
import { GiftBox } from './scenery/GiftBox.ts'
import { House } from './scenery/House.ts'
import { Narration } from './scenery/Narration.ts'
import { OtherClip } from './scenery/OtherClip.ts'
import { Parade } from './scenery/Parade.ts'
import { PlaceBox } from './scenery/PlaceBox.ts'
import { Plant } from './scenery/Plant.ts'
import { type BackPiece, backPieces } from './scenery/places.ts'
import { Road } from './scenery/Road.ts'
import type { SceneryPart } from './scenery/SceneryPart.ts'
import { SceneSprite } from './scenery/SceneSprite.ts'
import { SpriteEffects } from './scenery/SpriteEffects.ts'
import { StatusBubble } from './scenery/StatusBubble.ts'
import { VendorCar } from './scenery/VendorCar.ts'
import { Weather } from './scenery/Weather.ts'

const wallpaper = () => LocalDataReader.getInstance().getFitsDatas()[EggData.playerInfo.homepaper]

const pictureOf = (place: Place) => LocalDataReader.getInstance().getBgData(place)?.image ?? ''

/** The scenery behind the actors: the picture of the place, and what belongs to it. Each concern is a part of its own. */
export class BgLogic extends Script {
  /** None until the first place is shown, so that this one counts as a change. */
  private curBg = Place.None
  private bgSpriteImage = ''
  private bgSprite!: Picture
  private readonly parts: SceneryPart[] = []

  sprite1!: SceneSprite
  sprite2!: SceneSprite
  clips!: BackClips
  otherClip!: OtherClip
  effects!: SpriteEffects
  fireworks!: Fireworks
  narration!: Narration
  bubble!: StatusBubble
  weather!: Weather
  room!: BackRoom
  doors!: Doors
  house!: House
  gift!: GiftBox
  placeBox!: PlaceBox
  plant!: Plant
  road!: Road
  parade!: Parade
  car!: VendorCar

  Init(): void {
    const layer = this.owner
    const add = <Part extends SceneryPart>(part: Part): Part => {
      this.parts.push(part)
      return part
    }
    this.bgSprite = layer.get('bgSprite')
    this.sprite1 = new SceneSprite(layer.get('bgSprite1'))
    this.sprite2 = new SceneSprite(layer.get('bgSprite2'))
    this.clips = add(new BackClips(layer))
    this.effects = add(new SpriteEffects(layer, this.sprite1))
    this.fireworks = add(new Fireworks(layer))
    this.narration = add(new Narration(layer))
    this.bubble = add(new StatusBubble(layer))
    this.otherClip = add(new OtherClip(layer, (label) => this.bubble.onLabel(label)))
    this.weather = add(new Weather(layer))
    this.room = add(new BackRoom(layer, this.sprite1))
    this.doors = add(new Doors(layer))
    this.house = add(new House(layer, this.sprite1))
    this.gift = add(new GiftBox(layer))
    this.placeBox = add(new PlaceBox(layer))
    this.plant = add(new Plant(layer, this.sprite1))
    this.road = add(new Road(layer))
    this.parade = add(new Parade(layer, this.sprite2))
    this.car = add(new VendorCar(layer))
    this.leave()
  }

  override onDestroy(): void {
    for (const part of this.parts) part.end()
  }

  /** Does nothing for the place that is shown already. */
  showRoomBg(place: Place): void {
    if (place === this.curBg) return
    above.board().showCenterFullBox()
    this.curBg = place
    this.showPicture(pictureOf(place))
    this.bgSprite.visible = true
    this.leave()
    for (const piece of backPieces[place] ?? []) this.pieces[piece]()
  }

  /** The home as it is decorated now. */
  refreshHome(): void {
    this.showPicture(pictureOf(Place.Home))
    this.showHomePaper()
  }

  UpdateHomeCleaning(): void {
    this.showHomePaper()
    this.house.showDirty()
  }

  ShowCleanRoom(): void {
    if (this.curBg === Place.Home) this.house.checkDirtyHome()
  }

  readonly showBlack = () => this.paint('#000000')
  readonly showWhite = () => this.paint('#ffffff')

  private paint(colour: string): void {
    this.owner.fill = colour
  }

  private leave(): void {
    for (const part of this.parts) part.leave()
    this.sprite1.hide()
    this.sprite2.hide()
  }

  /** The decoration of a new player is the place's own picture. */
  private showHomePaper(): void {
    if (EggData.playerInfo.homepaper !== 0) this.showPicture(wallpaper()?.image ?? pictureOf(Place.Home))
  }

  /** In the next frame: of all pictures that one step asks for, only the last is loaded. */
  private showPicture(path: string): void {
    this.bgSpriteImage = path
    timers.once(0, this, this.applyPicture)
  }

  private applyPicture(): void {
    this.bgSprite.skin = backgroundFile(this.bgSpriteImage)
  }

  private readonly pieces: Readonly<Record<BackPiece, () => void>> = {
    wallpaper: () => this.showHomePaper(),
    dirt: () => this.house.checkDirtyHome(),
    gift: () => this.gift.startGift(),
    house: () => this.house.showOutSideBg(),
    doors: () => this.doors.show(),
    kitchen: () => this.room.showKitchen(),
    restaurant: () => this.room.showResturant(),
    bed: () => this.room.showBed(),
    blackboard: () => this.sprite1.show('blackBoard'),
    toilet: () => this.sprite1.show('cesuoSprite'),
    garden: () => this.placeBox.ShowPlaceBox(),
    gardenPlacing: () => this.placeBox.ShowPlaceBg(),
    petHouse: () => this.sprite1.show('PetPethouse'),
    plant: () => this.plant.showTree(),
    weather: () => this.weather.showCurWeather(),
    night: () => this.weather.showSunDark(),
    dark: () => this.bubble.showBgMask(PlaceMask.Dark),
    road: () => {
      this.bgSprite.visible = false
      this.road.show(backgroundFile(pictureOf(this.curBg)))
    },
    steps: () => this.road.StartPassroad(),
    scroll: () => this.road.TweenShowRoad(),
    parade: () => {
      this.parade.start()
      this.weather.showWeather('晴天')
    },
  }
}
