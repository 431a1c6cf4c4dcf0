// The game in WebKit, the engine of Safari and of every iPhone. A driver program starts the browser and steers it. Every
// Mac has one for Safari. Debian has one for a small browser, which needs a screen.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { writeFileSync } from 'node:fs'
import { type AddressInfo, createServer } from 'node:net'
import type { Readable } from 'node:stream'
import { text } from 'node:stream/consumers'
import { PAGE_TIMEOUT, PlayedPage, waitFor } from './PlayedPage.ts'

export class WebKitPage extends PlayedPage {
  private constructor(private readonly session: string) {
    super()
  }

  /** Opens an empty page. The browser ends with this process. */
  static async open(): Promise<WebKitPage> {
    for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(1))
    const port = await freePort()
    if (process.platform === 'darwin') await start('safaridriver', ['-p', `${port}`])
    else await start('WebKitWebDriver', ['-p', `${port}`], { DISPLAY: await openScreen() })
    const sessions = `http://localhost:${port}/session`
    await waitFor(() => fetch(sessions).catch(() => null), Boolean, 'the driver did not answer')
    const { sessionId } = await ask<{ sessionId: string }>('POST', sessions, { capabilities: {} })
    const page = new WebKitPage(`${sessions}/${sessionId}`)
    // as upright as a phone
    await page.command('window/rect', { width: 450, height: 800 })
    return page
  }

  async visit(url: string): Promise<void> {
    await this.command('url', { url })
  }

  async reopen(): Promise<void> {
    await this.command('refresh', {})
  }

  /** Throws what `keepComplaints` has heard, so that no test waits for a page that is broken. */
  evaluate<Value>(script: (given: string) => Value | Promise<Value>, given = ''): Promise<Value> {
    const complain =
      'if (globalThis.complaints?.length) throw new Error("the browser reports " + complaints.join("\\n"))'
    return this.command('execute/sync', { script: `${complain}\nreturn (${script})(...arguments)`, args: [given] })
  }

  protected async touch(x: number, y: number): Promise<void> {
    const move = { type: 'pointerMove', x: Math.round(x), y: Math.round(y) }
    const actions = [move, { type: 'pointerDown', button: 0 }, { type: 'pointerUp', button: 0 }]
    await this.command('actions', { actions: [{ type: 'pointer', id: 'finger', actions }] })
  }

  async shot(path: string): Promise<void> {
    writeFileSync(path, await ask<string>('GET', `${this.session}/screenshot`), 'base64')
  }

  async close(): Promise<void> {
    // a browser that has ended does not answer
    await ask('DELETE', this.session).catch(() => {})
  }

  private command<Value>(name: string, body: object): Promise<Value> {
    return ask('POST', `${this.session}/${name}`, body)
  }
}

/** Runs in the page before everything else, and keeps what the browser complains about. */
export function keepComplaints(): void {
  const complaints: string[] = []
  Object.assign(globalThis, { complaints })
  addEventListener('error', ({ message, filename, lineno }) => complaints.push(`${message} (${filename}:${lineno})`))
  addEventListener('unhandledrejection', ({ reason }) => complaints.push(`${reason}\n${reason?.stack}`))
  addEventListener('securitypolicyviolation', (event) =>
    complaints.push(`${event.violatedDirective} forbids ${event.blockedURI}`),
  )
}

async function ask<Value>(method: string, address: string, body?: object): Promise<Value> {
  const signal = AbortSignal.timeout(PAGE_TIMEOUT * 1000)
  const answer = await fetch(address, { method, signal, ...(body && { body: JSON.stringify(body) }) })
  const { value } = (await answer.json()) as { value: Value & { error: string; message: string } }
  if (!answer.ok) throw new Error(`${value.error}: ${value.message}`)
  return value
}

/** Starts a program that ends when this process does, however that happens. Gives what it prints. */
async function start(program: string, args: string[], env = {}): Promise<Readable> {
  const child = spawn(program, args, { env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'ignore'] })
  await once(child, 'spawn').catch(() => {
    throw new Error('There is no WebKit to play in: install webkit2gtk-driver and xvfb on Debian, or use a Mac.')
  })
  process.once('exit', () => child.kill())
  return child.stdout
}

/** Opens a screen that nobody sees, and gives its name. */
async function openScreen(): Promise<string> {
  const number = await text(await start('Xvfb', ['-displayfd', '1']))
  if (!number) throw new Error('Xvfb could not open a screen')
  return `:${number.trim()}`
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0)
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  server.close()
  return port
}
