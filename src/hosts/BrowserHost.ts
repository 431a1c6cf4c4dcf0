import type { EngineFiles } from '../engine/Loader.ts'
import { sharpest } from '../engine/Stage.ts'
import type { Accounts, Ads, Host, HostScreen, HostStorage, Notices, Photos, Shell, Siblings } from './Host.ts'
import { findShell } from './nativeShell.ts'
import { findAccounts } from './webAccounts.ts'

/** Milliseconds. */
const requestLimit = 5000
/** The game can do without its settings, and a player cannot wait for them for long. */
const settingsLimit = 3000

/** The game as a page, in a browser or inside the native phone app. */
export class BrowserHost implements Host {
  readonly phone = phoneOf(navigator)
  readonly shell?: Shell
  readonly accounts?: Accounts
  readonly kind: 'browser' | 'shell'
  readonly launchQuery = Object.fromEntries(new URLSearchParams(location.search))
  readonly screen: HostScreen
  readonly forgets: boolean
  private asked = false
  /** No browser has any: the page hands in what it shows instead. */
  ads?: Ads

  /**
   * @param frame the element that the game fills
   * @param program fetches what comes later of the program
   */
  constructor(
    frame: Element,
    readonly files: EngineFiles,
    readonly settings: Readonly<Record<string, unknown>> = {},
    readonly program?: NonNullable<Host['program']>,
  ) {
    this.shell = findShell(this.phone)
    this.accounts = findAccounts(settings.webCloudEnvironment)
    this.kind = this.shell ? 'shell' : 'browser'
    if (this.shell) keepUpright()
    this.forgets = this.phone === 'ios' && isInSafari(navigator)
    this.screen = screenOf(frame)
  }

  readonly storage: HostStorage = {
    get: (key) => {
      const text = localStorage.getItem(key)
      if (text) this.askToKeep()
      return text
    },
    set: (key, text) => localStorage.setItem(key, text),
    remove: (key) => localStorage.removeItem(key),
  }

  /** Some browsers hand the question on to the player: whoever has a game knows what it is about. */
  private askToKeep(): void {
    if (this.asked) return
    this.asked = true
    navigator.storage?.persist?.().catch(() => {})
  }

  /** A hidden page gets no frames, so the notice is the last chance to save. */
  readonly notices: Notices = {
    onHide: (listener) => whenPageIs('hidden', listener),
    onShow: (listener) => whenPageIs('visible', listener),
  }

  readonly siblings: Siblings = {
    onStored: (listener) => addEventListener('storage', ({ key }) => key !== null && listener(key)),
    reload: () => location.reload(),
  }

  /** A page has no album: the browser downloads the picture. */
  readonly photos: Photos = {
    save: (image, done) => {
      Object.assign(document.createElement('a'), { href: image, download: '萨缇沃物语.png' }).click()
      done('saved')
    },
  }

  request(address: string, done: (body: string | null) => void, headers: Readonly<Record<string, string>> = {}): void {
    fetch(address, { headers, signal: AbortSignal.timeout(requestLimit) })
      .then((answer) => (answer.ok ? answer.text() : null))
      .catch(() => null)
      .then(done)
  }

  /** Every server writes the time on its answers. */
  serverTime(done: (milliseconds: number | null) => void): void {
    fetch(location.href, { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(requestLimit) })
      .then(momentOf)
      .catch(() => null)
      .then(done)
  }
}

/** When an answer was given. One out of a cache tells how old it is. */
function momentOf({ headers }: Response): number | null {
  const given = Date.parse(headers.get('date') ?? '')
  return Number.isNaN(given) ? null : given + Number(headers.get('age') ?? 0) * 1000
}

/** The settings that are served beside the page, if there are any. */
export async function servedSettings(): Promise<Record<string, unknown>> {
  try {
    const answer = await fetch('settings.json', { signal: AbortSignal.timeout(settingsLimit) })
    return answer.ok ? await answer.json() : {}
  } catch {
    return {}
  }
}

/** The app's runtime would turn with the phone; browsers turn as the player likes. */
function keepUpright(): void {
  const { orientation } = (globalThis.screen ?? {}) as { orientation?: { lock?(side: string): Promise<void> } }
  orientation?.lock?.('portrait').catch(() => {})
}

function screenOf(frame: Element): HostScreen {
  return {
    get width() {
      return frame.clientWidth * Math.min(devicePixelRatio, sharpest)
    },
    get height() {
      return frame.clientHeight * Math.min(devicePixelRatio, sharpest)
    },
    onResize: (listener) => new ResizeObserver(listener).observe(frame),
  }
}

function whenPageIs(state: DocumentVisibilityState, listener: () => void): void {
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === state) listener()
  })
}

/** Neither on the home screen nor inside another app. */
function isInSafari({ userAgent, standalone }: Navigator & { standalone?: boolean }): boolean {
  return /safari/i.test(userAgent) && !standalone
}

function phoneOf({ userAgent, maxTouchPoints }: Navigator): 'android' | 'ios' | null {
  if (/android/i.test(userAgent)) return 'android'
  // tablets call themselves computers
  return /iphone|ipad|ipod/i.test(userAgent) || (/macintosh/i.test(userAgent) && maxTouchPoints > 1) ? 'ios' : null
}
