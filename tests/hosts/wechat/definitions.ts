// Holds our description of the host against WeChat's own type definitions. Nothing here ever runs: `npm run types` fails
// where we call what WeChat does not have, or ask or read it in another way.
import type { CanvasApi, OpenDataHost } from '../../../openDataContext/OpenDataHost.ts'
import type { CloudAnswers, MiniApi } from '../../../src/hosts/mini/api.ts'

// --- 1. what the definitions lack. Each function here is a further way to call the one of the same name

declare global {
  namespace WechatMinigame {
    interface Wx {
      // only on QQ: banners, and an answer that tells whether the player has shared something
      createBannerAd(banner: { adUnitId: string; style: { left: number; top: number; width: number } }): BannerAd
      shareAppMessage(message: ShareAppMessageOption & { success?: () => void; fail?: () => void }): void

      // the engine expects the browser's canvases and pictures, and gets by with the parts of them that WeChat has
      createCanvas(): Canvas & HTMLCanvasElement
      getSharedCanvas(): Canvas & HTMLCanvasElement
      getOpenDataContext(): OpenDataContext & { canvas: HTMLCanvasElement }
      createImage(): HTMLImageElement

      // the message is what the listener answers, not what it is given
      onShareAppMessage(listener: () => Partial<OnShareAppMessageListenerResult>): void
      // WeChat's own example leaves callbacks out
      loadSubpackage(request: Partial<LoadSubpackageOption> & { name: string }): LoadSubpackageTask
      // a button with a picture of its own works without a colour and without one of WeChat's icons
      createUserInfoButton(button: PictureButton): UserInfoButton
      createGameClubButton(button: PictureButton): GameClubButton
    }
    interface PictureButton {
      type: 'image'
      image: string
      style: Pick<OptionStyle, 'left' | 'top' | 'width' | 'height'>
    }
    interface FileSystemManager {
      // with an encoding the answer is always a text
      readFile(request: Omit<ReadFileOption, 'success'> & { success?: (answer: { data: string }) => void }): void
    }
  }
}

// --- 2. the compiler's own comparison. It accepts names that WeChat does not know, as long as all others fit

export const game: MiniApi = wx
export const ranking: OpenDataHost & CanvasApi = wx

// --- 3. so every name is looked up too, also those in requests, in answers and in what they contain

declare const faults: Faults<MiniApi | OpenDataHost | CanvasApi, typeof wx>
export const none: never = faults

// the definitions leave open what the cloud tells a callback: the same as it answers without one
interface WechatAnswers {
  get: DB.IQueryResult
  add: DB.IAddResult
  update: DB.IUpdateResult
}
declare const cloudFaults: Faults<CloudAnswers, WechatAnswers, 'wx.cloud.database'>
export const noneInCloud: never = cloudFaults

/** Names all that is wrong in `Ours`, for example "wx.showToast.titel is unknown to WeChat". */
type Faults<Ours, Theirs, Path extends string = 'wx'> = Ours extends string | number | boolean
  ? [Ours & Theirs] extends [never]
    ? `${Path} has another type in WeChat`
    : never
  : Ours extends Promise<unknown> | ArrayBuffer
    ? never
    : Ours extends HTMLElement
      ? Faults<Omit<Ours, keyof HTMLCanvasElement>, Theirs, Path>
      : Ours extends (...request: never) => unknown
        ? Faults<Request<Ours>, Request<Theirs>, Path> | Faults<Answer<Ours>, Answer<Theirs>, Path>
        : Ours extends readonly (infer Item)[]
          ? Faults<Item, Member<Theirs, number>, Path>
          : {
              [Name in keyof Ours & string]-?: [Member<Theirs, Name>] extends [never]
                ? `${Path}.${Name} is unknown to WeChat`
                : Faults<Ours[Name], Member<Theirs, Name>, `${Path}.${Name}`>
            }[keyof Ours & string]

/** What an object has under a name. */
type Member<Owner, Name> = Owner extends unknown ? (Name extends keyof Owner ? Owner[Name] : never) : never

/** What a function is given. Many of WeChat's functions can be called in two ways. */
type Request<Call> = Call extends { (request: infer One): unknown; (request: infer Other): unknown }
  ? One | Other
  : Call extends (request: infer Only) => unknown
    ? Only
    : never

/** What a function answers. */
type Answer<Call> = Call extends (...request: never) => infer Result ? Result : never
