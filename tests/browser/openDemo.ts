import { execFileSync } from 'node:child_process'
import { resolve } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { type Browser, chromium, type Page } from 'playwright-core'
import { createServer, type ViteDevServer } from 'vite'
import { line, svgDocument } from '../../content/kit/draw.ts'
import { compileFont } from '../../tools/content/font.ts'

const pictures: Record<string, { size: number; svg: string }> = {
  panel: {
    size: 90,
    svg: `<rect x="4" y="4" width="82" height="82" rx="26" fill="#fffaf0" ${line(5)}/>`,
  },
  star: {
    size: 100,
    svg: `<path d="M50 8 62 38 94 40 69 60 78 92 50 74 22 92 31 60 6 40 38 38Z" fill="#ffd45e" ${line(5)}/>`,
  },
  tile: {
    size: 50,
    svg: '<rect width="50" height="50" fill="#fbe9c6"/><circle cx="25" cy="25" r="8" fill="#fffaf0"/>',
  },
}

// gives the page a clock that is exact to 5 microseconds
const isolated = {
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Embedder-Policy': 'require-corp',
}

/** Serves the demo page and a browser to look at it with. */
export class DemoServer {
  private constructor(
    private readonly server: ViteDevServer,
    private readonly browser: Browser,
  ) {}

  static async start(browserArguments: string[] = []): Promise<DemoServer> {
    await compileFont()
    const root = resolve(import.meta.dirname, '../..')
    const server = await createServer({ root, server: { port: 0, headers: isolated }, logLevel: 'error' })
    await server.listen()
    const executablePath = process.env.CHROMIUM ?? execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim()
    return new DemoServer(server, await chromium.launch({ executablePath, args: browserArguments }))
  }

  async open(file: string, deviceScaleFactor = 2): Promise<Page> {
    const context = await this.browser.newContext({ viewport: { width: 375, height: 667 }, deviceScaleFactor })
    const page = await context.newPage()
    page.on('pageerror', (error) => console.error(error))
    await page.route('**/demo/*.png', (route) => {
      const picture = pictures[/(\w+)\.png$/.exec(route.request().url())?.[1] ?? '']
      if (!picture) return route.fulfill({ status: 404 })
      const svg = svgDocument(picture.size, picture.size, picture.svg)
      const body = new Resvg(svg, { fitTo: { mode: 'zoom', value: 1.5 } }).render().asPng()
      return route.fulfill({ contentType: 'image/png', body })
    })
    await page.goto(`${this.server.resolvedUrls?.local[0]}tests/browser/${file}`)
    await page.waitForFunction('globalThis.demo', undefined, { timeout: 20_000 })
    return page
  }

  async stop(): Promise<void> {
    await this.browser.close()
    await this.server.close()
  }
}
