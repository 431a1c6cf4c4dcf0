import { Constant } from '../../core/Constant.ts'
import { DispatchManager } from '../../core/DispatchManager.ts'
import { deviceNow } from '../../core/deviceClock.ts'
import { fire } from '../../core/fire.ts'
import { instanceOf } from '../../core/run.ts'
import type { Method } from '../../engine/index.ts'
import { timers } from '../../engine/runtime.ts'
import { host } from '../../hosts/index.ts'
import { BagModel } from '../BagModel.ts'
import { now } from '../clock.ts'
import { EggData } from '../live.ts'
import { NpcModel } from '../NpcModel.ts'
import { PetInfo } from '../PetInfo.ts'
import { PlantModel } from '../PlantModel.ts'
import { PlayerInfo } from '../PlayerInfo.ts'
import { reports } from '../reports.ts'
import { isRecord } from '../stored.ts'
import { bringForward, saveVersion, versionOf } from './steps.ts'
import { store } from './storage.ts'
import { CloudStore, isKeptByShell, LocalStore, type SaveDocument, ShellStore, type Store } from './stores.ts'

/** Milliseconds between two saves once something was saved at once. */
const SLOW = 15000
/** Milliseconds before a document that could not be had is asked for again. */
const RETRY = 5000
/** Milliseconds in which the player reads why the game is loaded again. */
const EXPLAINING = 3000
/** Milliseconds that another page gets to store what is left to store. */
const PARTING = 100
/** Written by the page in which the player enters the game. */
const ENTERED = `${Constant.LOCALDATA}.entered`
/** Written by a page that has just opened: is the game played in another one? */
const ASKED = `${Constant.LOCALDATA}.asked`
/** The answer of a page with an open board. */
const HERE = `${Constant.LOCALDATA}.here`
/** Failures in a row after which the player hears of them. */
const WORRYING = 3

/**
 * Brings the player's game back at the start and keeps it stored from then on. Nothing is written before it is clear
 * what is stored already, nothing is written over what could not be read, and what could not be written is tried again.
 */
export class SaveKeeper {
  /** Something has changed since the last write. */
  dataChange = false
  private readonly store = chooseStore()
  private open = false
  /** The player is on the board, which shows what is in the live records. */
  private entered = false
  /** The game is played in another page too. */
  private hasCompany = false
  private writing = false
  private writeAgain = false
  private failures = 0
  private told = false
  /** The player knows that the save cannot be had. */
  private toldOfMissing = false
  /** A stored text with more in it than could be read; it is kept under a key of its own before the next write. */
  private unread: string | undefined

  static getInstance(): SaveKeeper {
    return instanceOf(SaveKeeper)
  }

  Init(): void {
    timers.loop(this.store.pace, this, this.UpdatePlayerInfo)
    DispatchManager.getInstance().On('ON_SHOW', this, this.heedOthers)
    // at once, not in the next frame: a hidden page gets none
    host().siblings?.onStored((key) => SaveKeeper.getInstance().onStored(key))
    this.tellOthers(ASKED)
  }

  // --- reading

  Login(): void {
    this.makeRecords()
    this.InitPlayerInfo()
  }

  private makeRecords(): void {
    EggData.playerInfo = new PlayerInfo()
    EggData.petInfo = new PetInfo()
    EggData.npcModel = new NpcModel()
    EggData.npcModel.init()
    EggData.bagModel = new BagModel()
    EggData.bagModel.init()
    EggData.plantModel = new PlantModel(EggData.playerInfo, () => this.SetChange())
  }

  InitPlayerInfo(): void {
    if (Constant.IsBuildForOtherTest) {
      fire('LOCAL_DATAMANGER_NEED_DEVICE_LOGIN')
      this.TrackingInit()
    } else {
      this.load()
    }
  }

  /** Takes up the stored game, or begins a new one. */
  load(): void {
    this.store.read((found) => {
      if (!found) {
        if (!this.toldOfMissing) fire('SHOW_TOAST', '存档还没取到，请检查网络，我再试试！')
        this.toldOfMissing = true
        timers.once(RETRY, this, this.load)
        return
      }
      this.toldOfMissing = false
      if (found.damaged) this.keep(found.text)
      if (found.document) this.SetData(found.document, found.text)
      else this.AddPlayerInfo()
      this.TrackingInit()
      fire('LOCAL_DATAMANGER_INIT')
    })
  }

  /** Applies a stored document. The pet comes first: without stored friendships its parents decide who is a relative. */
  SetData(stored: Readonly<Record<string, unknown>>, text = JSON.stringify(stored)): void {
    const document = bringForward(stored)
    const lost: string[] = []
    const note = (what: string) => lost.push(what)
    const part = (name: keyof SaveDocument) => {
      const held = document[name] ?? undefined
      if (held === undefined || isRecord(held)) return held
      note(name)
      return undefined
    }
    if (versionOf(stored) > saveVersion) this.keep(text, '这份存档来自更新的游戏版本，原来的已经另外收好了。')
    EggData.petInfo.init(part('pet'), note)
    EggData.playerInfo.init(part('player'), note)
    EggData.npcModel.init(document.npc, note)
    EggData.bagModel.init(part('bag'), note)
    this.open = true
    if (lost.length > 0) this.keep(text)
    if (typeof document._openid === 'string') fire('WX_OPEN_ID', document._openid)
  }

  /** The phone app's answer: its parsed text, or nothing. */
  InitPlayerWithJson(stored?: unknown): void {
    if (!isRecord(stored) || !isRecord(stored.data)) return
    // nothing of another account's game stays
    this.makeRecords()
    this.SetData(stored.data)
    fire('LOCAL_DATAMANGER_INIT')
  }

  AddPlayerInfo(): void {
    this.makeRecords()
    this.open = true
    this.UpdatePlayerInfoOnly()
  }

  private keep(text: string | undefined, words = '有一部分存档读不出来，原来的已经另外收好了。'): void {
    if (this.unread !== undefined) return
    this.unread = text
    fire('SHOW_TOAST', words)
  }

  TrackingInit(): void {
    const { money, gold, level } = EggData.playerInfo
    reports.OnLevelInit('money', money, level)
    reports.OnLevelInit('gold', gold, level)
  }

  // --- writing

  SetChange(): void {
    this.dataChange = true
    fire('PLAYER_INFO_CHANGE')
  }

  UpdatePlayerInfo(): void {
    if (!this.dataChange) return
    this.dataChange = false
    this.UpdatePlayerInfoOnly()
  }

  ForceSave(): void {
    timers.loop(SLOW, this, this.UpdatePlayerInfo)
    this.dataChange = false
    this.UpdatePlayerInfoOnly()
  }

  /** Stores what is left to store, and lets go of the game: another account's may follow. */
  leave(): void {
    this.UpdatePlayerInfo()
    this.open = false
  }

  /** Whether the live records are the player's. */
  get isOpen(): boolean {
    return this.open
  }

  /** Writes now. One write at a time, so that none overtakes a later one. */
  UpdatePlayerInfoOnly(): void {
    if (!this.open || this.heedOthers()) {
      this.dataChange = true
      return
    }
    if (this.writing) {
      this.writeAgain = true
      return
    }
    this.writing = true
    const document: SaveDocument = {
      version: saveVersion,
      player: EggData.playerInfo.getSaveInfo(),
      pet: EggData.petInfo.getSaveInfo(),
      npc: EggData.npcModel.getSaveInfo(),
      bag: EggData.bagModel.getSaveInfo(),
    }
    if (this.putUnreadAside()) this.store.write(document, (stored) => this.onWritten(stored))
    else this.onWritten(false)
  }

  private onWritten(stored: boolean): void {
    this.writing = false
    this.failures = stored ? 0 : this.failures + 1
    if (!stored) this.dataChange = true
    if (this.failures === WORRYING && !this.told) {
      this.told = true
      fire('SHOW_TOAST', '进度暂时存不下来，先别关掉游戏，我会一直试着保存！')
    }
    if (!this.writeAgain) return
    this.writeAgain = false
    this.UpdatePlayerInfoOnly()
  }

  // --- other pages with the same save: the game goes on in the one that was entered last

  /** The player is about to enter here. A page with an open board stores what is left to store, and gives way. */
  takeOver(then: Method): void {
    this.tellOthers(ENTERED)
    timers.once(this.hasCompany ? PARTING : 0, this, then)
  }

  /** The board is open. */
  enter(): void {
    this.entered = true
  }

  private tellOthers(key: string): void {
    if (host().siblings) store(key, deviceNow().toISOString())
  }

  private onStored(key: string): void {
    if (key === Constant.LOCALDATA) this.heedOthers()
    if (key === HERE || key === ENTERED) this.hasCompany = true
    if (key === ASKED && this.entered) this.tellOthers(HERE)
    if (key !== ENTERED || !this.entered) return
    this.UpdatePlayerInfo()
    this.giveWay()
  }

  /** Whether another page has stored a later game. This one takes it up and never writes over it. */
  private heedOthers(): boolean {
    if (!this.open || !host().siblings || !this.store.isOvertaken?.()) return false
    if (this.entered) {
      this.giveWay()
    } else {
      this.makeRecords()
      this.load()
    }
    return true
  }

  private giveWay(): void {
    if (!this.open) return
    this.open = false
    fire('SHOW_TOAST', '你在另一个页面里接着玩了，这里马上换成最新的进度……')
    timers.once(EXPLAINING, this, this.reload)
    DispatchManager.getInstance().On('TOAST_PANEL_HIDE', this, this.reload)
  }

  private reload(): void {
    host().siblings?.reload()
  }

  private putUnreadAside(): boolean {
    if (this.unread === undefined) return true
    const kept = store(`${Constant.LOCALDATA}.unread.${now().toISOString()}`, this.unread)
    if (kept) this.unread = undefined
    return kept
  }
}

function chooseStore(): Store {
  const { cloud, kind } = host()
  if (kind === 'wechat' && cloud) return new CloudStore(cloud)
  if (isKeptByShell()) return new ShellStore()
  return new LocalStore()
}
