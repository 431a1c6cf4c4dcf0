import { Constant } from '../../core/Constant.ts'
import { EEvent } from '../../core/EEvent.ts'
import { fire } from '../../core/fire.ts'
import { instanceOf } from '../../core/run.ts'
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
import { CloudStore, LocalStore, type SaveDocument, ShellStore, type Store } from './stores.ts'

/** Milliseconds between two saves once something was saved at once. */
const SLOW = 15000
/** Milliseconds before a document that could not be had is asked for again. */
const RETRY = 5000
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
  /** Whether the live records are the player's. */
  private open = false
  private writing = false
  private writeAgain = false
  private failures = 0
  private told = false
  /** A stored text with more in it than could be read; it is kept under a key of its own before the next write. */
  private unread: string | undefined

  static getInstance(): SaveKeeper {
    return instanceOf(SaveKeeper)
  }

  Init(): void {
    timers.loop(this.store.pace, this, this.UpdatePlayerInfo)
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
    EggData.plantModel = new PlantModel(EggData.playerInfo)
  }

  InitPlayerInfo(): void {
    if (Constant.IsBuildForOtherTest) {
      fire(EEvent.LOCAL_DATAMANGER_NEED_DEVICE_LOGIN)
      this.TrackingInit()
    } else {
      this.load()
    }
  }

  /** Takes up the stored game, or begins a new one. */
  load(): void {
    this.store.read((found) => {
      if (!found) {
        fire(EEvent.SHOW_TOAST, '存档还没取到，请检查网络，我再试试！')
        timers.once(RETRY, this, this.load)
        return
      }
      if (found.damaged) this.keep(found.text)
      if (found.document) this.SetData(found.document, found.text)
      else this.AddPlayerInfo()
      this.TrackingInit()
      fire(EEvent.LOCAL_DATAMANGER_INIT)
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
    if (typeof document._openid === 'string') fire(EEvent.WX_OPEN_ID, document._openid)
  }

  /** The phone app's answer: its parsed text, or nothing. */
  InitPlayerWithJson(stored?: unknown): void {
    if (!isRecord(stored) || !isRecord(stored.data)) return
    this.SetData(stored.data)
    fire(EEvent.LOCAL_DATAMANGER_INIT)
  }

  AddPlayerInfo(): void {
    this.makeRecords()
    this.open = true
    this.UpdatePlayerInfoOnly()
  }

  private keep(text: string | undefined, words = '有一部分存档读不出来，原来的已经另外收好了。'): void {
    if (this.unread !== undefined) return
    this.unread = text
    fire(EEvent.SHOW_TOAST, words)
  }

  TrackingInit(): void {
    const { money, gold, level } = EggData.playerInfo
    reports.OnLevelInit('money', money, level)
    reports.OnLevelInit('gold', gold, level)
  }

  // --- writing

  SetChange(): void {
    this.dataChange = true
    fire(EEvent.PLAYER_INFO_CHANGE)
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

  /** Writes now. One write at a time, so that none overtakes a later one. */
  UpdatePlayerInfoOnly(): void {
    if (!this.open) {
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
      fire(EEvent.SHOW_TOAST, '进度暂时存不下来，先别关掉游戏，我会一直试着保存！')
    }
    if (!this.writeAgain) return
    this.writeAgain = false
    this.UpdatePlayerInfoOnly()
  }

  private putUnreadAside(): boolean {
    if (this.unread === undefined) return true
    const kept = store(`${Constant.LOCALDATA}.unread.${now().toISOString()}`, this.unread)
    if (kept) this.unread = undefined
    return kept
  }
}

function chooseStore(): Store {
  const { cloud, phone, kind } = host()
  if (kind === 'wechat' && cloud) return new CloudStore(cloud)
  if (Constant.IsBuildForOtherTest && phone === 'ios') return new ShellStore()
  return new LocalStore()
}
