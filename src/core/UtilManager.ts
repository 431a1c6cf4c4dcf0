import { type Method, type Picture, parseJson, timers } from '../engine/index.ts'
import type { Host } from '../hosts/Host.ts'
import { host } from '../hosts/index.ts'
import { inFrame } from './answers.ts'
import { Constant } from './Constant.ts'
import { ConstantClass } from './ConstantClass.ts'
import { DispatchManager } from './DispatchManager.ts'
import { deviceNow } from './deviceClock.ts'
import { fire } from './fire.ts'
import { ageOf, amountText, skillBonus, skillLevel, stockBuyPrice, stockSellPrice } from './format.ts'
import { lookups } from './lookups.ts'
import { PhoneShell } from './PhoneShell.ts'
import { instanceOf } from './run.ts'
import { settings } from './settings.ts'

/** Milliseconds by which the game clock moves on. */
const clockStep = 500
/** Milliseconds by which it may differ from the device's before the time is asked for again. */
const mostDrift = 5000
/** Milliseconds before the clock asks again. */
const retry = 10_000

/**
 * The game clock, web requests, what the game asks about its host, and small shared rules.
 *
 * Every time rule reads the game clock. It is the time that a web service gave last, moved on in steps by an engine
 * timer, so that nobody gains anything by setting the phone's clock.
 */
export class UtilManager extends PhoneShell {
  /** Counted since the last synchronisation. */
  delMilliseconds = 0
  /** Time online in this run before the last synchronisation. */
  totalOnlineTime = 0
  /** Time online that the save brought along. */
  serverOnlineTime = 0
  /** The device's time when the counting began, in milliseconds. */
  private countedFrom = 0

  static getInstance(): UtilManager {
    return instanceOf(UtilManager, (util) => util.Init())
  }

  Init(): void {
    const bus = DispatchManager.getInstance()
    bus.On('LOCAL_DATAMANGER_INIT', this, this.onSetServerOnline)
    bus.On('ON_SHOW', this, this.onShowApp)
  }

  // --- clock --------------------------------------------------------------------------------------------------------

  onSetServerOnline(): void {
    this.serverOnlineTime = lookups.player()?.totalOnlineTime ?? 0
  }

  onShowApp(): void {
    this.getTime()
    fire('BG_SOUND')
  }

  /**
   * Asks the time service. `LOAD_TIME_FINISH` tells that the clock is set, `LOAD_NET_FAIL` that the service cannot be
   * had; an answer without a readable time says nothing, and whoever waits for the clock asks again.
   */
  getTime(): void {
    this.askTime(() => fire('LOAD_NET_FAIL'))
  }

  /** The clock's own question. It disturbs nobody, and is repeated until there is an answer. */
  private correct(): void {
    // an answer can also say nothing, or get lost while the phone sleeps
    timers.once(retry, this, this.correct)
    this.askTime(() => {})
  }

  private askTime(fail: () => void): void {
    this.countedFrom = deviceNow().getTime() - this.delMilliseconds
    const failed = () => this.onTimeFail(fail)
    if (Constant.IsTesting) this.SetNow(deviceNow())
    else this.getHttpsRespone(settings().timeService, this, this.onTimeAnswer, failed)
  }

  SetNow(server_time: Date): void {
    if (ConstantClass.API_TIME) this.totalOnlineTime += this.delMilliseconds
    ConstantClass.API_TIME = server_time
    this.delMilliseconds = 0
    this.countedFrom = deviceNow().getTime()
    timers.loop(clockStep, this, this.onUpdateTime)
    timers.clear(this, this.correct)
    fire('LOAD_TIME_FINISH')
  }

  /** Steps are left out while a computer sleeps or a page stands still. */
  onUpdateTime(): void {
    this.delMilliseconds += clockStep
    const drift = deviceNow().getTime() - this.countedFrom - this.delMilliseconds
    if (Math.abs(drift) > mostDrift) this.correct()
  }

  /** The game time. It stands still between two steps of the clock; before the first synchronisation it is the device's. */
  getNow(): Date {
    return Constant.IsTesting ? deviceNow() : this.countedTime()
  }

  /** The game day at 00:00:00; the milliseconds stay. */
  getNowDay(): Date {
    const day = this.countedTime()
    day.setHours(0, 0, 0)
    return day
  }

  /** Milliseconds online since the last new day. */
  GetOnlineTime(): number {
    return this.totalOnlineTime + this.delMilliseconds + this.serverOnlineTime
  }

  /** The time online begins again; the clock goes on. */
  forgetOnlineTime(): void {
    this.totalOnlineTime = 0 - this.delMilliseconds
    this.serverOnlineTime = 0
  }

  /** Reads the service's "2021-03-04 05:06:07" as a local time; every engine understands it once it has slashes. */
  fixDate(strTime: string): Date {
    return new Date(strTime.replaceAll('T', ' ').replaceAll('-', '/').replace(/\r?\n/, ''))
  }

  private countedTime(): Date {
    return new Date((ConstantClass.API_TIME ?? deviceNow()).getTime() + this.delMilliseconds)
  }

  /** The moment itself is the same everywhere; the service's local time may be that of another zone. */
  private onTimeAnswer(answer: { now?: unknown; sysTime2?: unknown } | null): void {
    const { now, sysTime2 } = answer ?? {}
    const time = typeof now === 'number' ? new Date(now) : this.fixDate(String(sysTime2 ?? ''))
    if (!Number.isNaN(time.getTime())) this.SetNow(time)
  }

  private onTimeFail(fail: () => void): void {
    const answered = (now: number | null) => {
      if (now === null) fail()
      else this.SetNow(new Date(now))
    }
    const surroundings = host()
    if (surroundings.serverTime) surroundings.serverTime(inFrame(answered))
    else answered(null)
  }

  // --- web and host -------------------------------------------------------------------------------------------------

  /**
   * A GET whose answer is JSON. One of the two methods hears of it, in a later frame; an empty answer says nothing, and
   * one that is not JSON has failed.
   */
  getHttpsRespone(
    url: string,
    caller: object,
    successMethod?: Method,
    failMethod?: Method,
    headers?: Record<string, string>,
  ): void {
    const done = inFrame((body: string | null) => {
      if (body === '') return
      const answer = body === null ? undefined : parseJson(body)
      if (answer === undefined) failMethod?.call(caller)
      else successMethod?.call(caller, answer)
    })
    host().request(url, done, headers)
  }

  /** On WeChat, and nowhere else. */
  onGamePlatform(): boolean {
    return host().kind === 'wechat'
  }

  /** The host when it is one of the two mini-game hosts. */
  getGamePlatform(): Host | null {
    return host().kind === 'wechat' || host().kind === 'qq' ? host() : null
  }

  /** Whether the screen is as wide as a tablet's; panels are smaller there. */
  isPad(): boolean {
    const { width, height } = host().screen
    return width / height >= 0.6
  }

  ShakeDevice(): void {
    if (this.onGamePlatform()) host().vibrate?.()
    else this.DeviceCallShake()
  }

  /** Has the host send a reminder `time` seconds from now, if the player wants any. */
  MiniGameCallPush(time: number, title: string, context: string, template: string): void {
    if (!this.onGamePlatform() || !lookups.player()?.push) return
    host().cloud?.call('CallDelayPush', { time, title, context, template }, () => {})
  }

  onShowToast(text: string): void {
    this.getGamePlatform()?.toast?.(text)
  }

  // --- shared rules -------------------------------------------------------------------------------------------------

  readonly getLevelOfPoint = skillLevel
  readonly getSkillAddPrecentage = skillBonus
  readonly getStockBuyPrice = stockBuyPrice
  readonly getStockeSellPrice = stockSellPrice
  readonly getMoneyFormat = amountText
  readonly GetAge = ageOf

  /** Fits a picture into a square: its longer side becomes `tar`. */
  resetSpriteSize(sp: Picture | null, tar: number): void {
    const texture = sp?.texture
    if (!texture) return
    const longer = Math.max(texture.width, texture.height)
    sp.size((texture.width * tar) / longer, (texture.height * tar) / longer)
  }

  /** The same, in the middle of the square at its parent's corner. */
  resetSpriteSizeNpos(sp: Picture | null, tar: number): void {
    if (!sp?.texture) return
    this.resetSpriteSize(sp, tar)
    sp.pos((tar - sp.width) / 2, (tar - sp.height) / 2)
  }
}
