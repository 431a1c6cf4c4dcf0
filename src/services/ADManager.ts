import { inFrame } from '../core/answers.ts'
import { Constant } from '../core/Constant.ts'
import { DispatchManager } from '../core/DispatchManager.ts'
import { fire } from '../core/fire.ts'
import type { Signal } from '../core/Payloads.ts'
import { instanceOf } from '../core/run.ts'
import { settings } from '../core/settings.ts'
import { UtilManager } from '../core/UtilManager.ts'
import { DataManager } from '../data/DataManager.ts'
import { EveryDayTaskDataType } from '../data/records.ts'
import { reports } from '../data/reports.ts'
import { timers } from '../engine/index.ts'
import type { Ads } from '../hosts/Host.ts'
import { host } from '../hosts/index.ts'
import { above } from '../sim/above.ts'

/** Milliseconds from the end of an ad until the music begins again. */
const musicPause = 1000

/**
 * Rewarded ads and banners. Whoever wants an ad fires `AD_PLAY`, by way of `requestAd`; the answer is `AD_FINISH` or
 * `AD_FAIL`, and can come inside the request. While an ad plays, further requests are ignored.
 */
export class ADManager {
  private isplaying = false
  private isShow = false
  private isRewardAd = false

  static getInstance(): ADManager {
    return instanceOf(ADManager)
  }

  Init(): void {
    this.isplaying = false
    this.isShow = false
    this.isRewardAd = false
    const bus = DispatchManager.getInstance()
    if (host().shell) {
      bus.On('DEVICE_AD_ISPLAYING', this, this.onAdPlaying)
      bus.On('DEVICE_AD_REWARD', this, this.onRewardAd)
      bus.On('DEVICE_AD_CLOSE', this, this.onAdClose)
      bus.On('DEVICE_AD_FAIL', this, this.onAdFail)
      const phone = UtilManager.getInstance()
      phone.DeviceInitAd()
      phone.DeviceCallInitBanner()
      phone.DeviceInitInAd()
    }
    bus.On('BANNER_HIDE', this, this.HideBanner)
    bus.On('BANNER_SHOW', this, this.ShowBanner)
    bus.On('AD_PLAY', this, this.PlayAd)
  }

  // --- rewarded ads -------------------------------------------------------------------------------------------------

  PlayAd(): void {
    if (this.isplaying) return
    const { ads, shell } = host()
    if (ads) this.playHostAd(ads)
    else if (shell && !Constant.IsBuildForOtherTest) UtilManager.getInstance().DeviceCallShowAd()
    else if (Constant.IsBuildForOtherTest || Constant.IsTesting) this.ADFinish()
    else this.ADFail()
  }

  private playHostAd(ads: Ads): void {
    this.isplaying = true
    const { wechatVideoUnit, qqVideoUnit } = settings()
    const shown = inFrame(() => {
      fire('AD_SHOW')
      fire('STOP_BG_SOUND')
    })
    const done = inFrame((watched: boolean) => (watched ? this.ADFinish() : this.ADFail()))
    ads.reward(host().kind === 'qq' ? qqVideoUnit : wechatVideoUnit, shown, done)
  }

  onAdPlaying(): void {
    this.isplaying = true
    fire('STOP_BG_SOUND')
  }

  onRewardAd(): void {
    this.isRewardAd = true
  }

  onAdClose(): void {
    if (this.isRewardAd) this.ADFinish()
    else this.ADFail()
  }

  /** No answer to the request: the app closes every ad that it has shown. */
  onAdFail(): void {
    fire('SHOW_TOAST', '广告播放失败')
  }

  ADFinish(): void {
    this.endAd('AD_FINISH')
    DataManager.getInstance().ADFinish()
    reports.OnEvent('播放广告成功')
    above.tasks().setEveryDayRecord(EveryDayTaskDataType.AD, 1)
  }

  ADFail(): void {
    this.endAd('AD_FAIL')
    reports.OnEvent('播放广告失败')
    // the second takes the first one's place where there is one box for both
    fire('SHOW_TOAST', '广告播放失败,请稍后再试')
    fire('SHOW_TOAST', '广告播放失败')
  }

  private endAd(answer: Signal): void {
    this.isplaying = false
    this.isRewardAd = false
    timers.once(musicPause, this, this.ADvideoFinishPlayMusic)
    fire(answer)
  }

  ADvideoFinishPlayMusic(): void {
    fire('BG_SOUND')
  }

  // --- banners ------------------------------------------------------------------------------------------------------

  ShowBanner(): void {
    const { ads, shell } = host()
    if (Constant.IsBuildForOtherTest || this.isShow) return
    if (ads?.showBanner) ads.showBanner(settings().qqBannerUnit)
    else if (shell) UtilManager.getInstance().DeviceCallShowBanner()
    else return
    this.isShow = true
  }

  HideBanner(): void {
    const { ads, shell } = host()
    if (ads?.hideBanner) ads.hideBanner()
    else if (shell) UtilManager.getInstance().DeviceCallHideBanner()
    this.isShow = false
  }

  // --- the phone app's own ads between two screens --------------------------------------------------------------------

  CallSkipAd(): void {
    UtilManager.getInstance().DeviceCallSkipAd()
  }
  CallInAd(): void {
    UtilManager.getInstance().DeviceCallInAd()
  }
  CallInAdAndDestory(): void {
    UtilManager.getInstance().DeviceCallInAdAndDestory()
  }
}
