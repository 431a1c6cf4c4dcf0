// The wedding and a tour of all places on a cheap phone: what wears it out.
import type { AddressInfo } from 'node:net'
import type { Browser } from 'playwright-core'
import { serve } from '../../server/serve.ts'
import { saves } from '../../tests/play/saves.ts'
import { openBrowser } from '../browser.ts'
import type { Bench } from './page.ts'

declare const bench: Bench

/** How much slower the phone's processor is. */
const slower = 4

const imitatedGraphics = [
  ...['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist'],
]

/**
 * Phones draw with WebGL. A machine without a graphics processor imitates it so slowly that the game would rather use a plain
 * canvas, and the script would do the painting. So the page is told that there is one, and what it would do is left out;
 * pictures still have to be brought to it.
 */
const withGraphics = {
  content: `{
    const { getContext } = HTMLCanvasElement.prototype
    HTMLCanvasElement.prototype.getContext = function (kind, options) {
      return getContext.call(this, kind, { ...options, failIfMajorPerformanceCaveat: false })
    }
    const gl = WebGL2RenderingContext.prototype
    const { getParameter } = gl
    const unmaskedRenderer = 0x9246
    gl.getParameter = function (name) {
      return name === unmaskedRenderer ? 'graphics processor' : getParameter.call(this, name)
    }
    for (const name of ['drawElements', 'drawArrays', 'drawElementsInstanced', 'drawArraysInstanced']) gl[name] = () => {}
  }`,
}

export interface Endurance {
  /** Bytes of decoded pictures after the tour. */
  memory: number
  /** Milliseconds of script in the wedding's longest frame. */
  worstFrame: number
}

export async function endure(folder: string): Promise<Endurance> {
  const server = await serve({ folder, port: 0 })
  const browser = await openBrowser(imitatedGraphics)
  try {
    const context = await browser.newContext({
      viewport: { width: 390, height: 693 },
      deviceScaleFactor: 2,
      hasTouch: true,
    })
    const save = JSON.stringify({ data: saves.quiet?.(new Date()) })
    await context.addInitScript((text) => localStorage.setItem('localdata', text), save)
    await context.addInitScript(withGraphics)
    const page = await context.newPage()
    await page.goto(`http://localhost:${(server.address() as AddressInfo).port}/`)
    await page.waitForFunction(() => typeof bench !== 'undefined')
    await page.evaluate(() => bench.board())
    await page.evaluate(() => bench.rest())
    const frames = await watchFrames(browser, () => page.evaluate(() => bench.wedding()))
    return { worstFrame: Math.max(...frames) * slower, memory: await page.evaluate(() => bench.memory()) }
  } finally {
    await browser.close()
    server.close()
  }
}

/** Milliseconds that the processor was busy with the script of each frame: other programs do not count. */
async function watchFrames(browser: Browser, play: () => Promise<void>): Promise<number[]> {
  const session = await browser.newBrowserCDPSession()
  const frames: number[] = []
  session.on('Tracing.dataCollected', ({ value }) => {
    for (const { name, tdur } of value as { name?: string; tdur?: number }[])
      if (name === 'FireAnimationFrame') frames.push((tdur ?? 0) / 1000)
  })
  const ended = new Promise((resolve) => session.once('Tracing.tracingComplete', resolve))
  const traceConfig = { includedCategories: ['devtools.timeline'], excludedCategories: ['*'] }
  await session.send('Tracing.start', { transferMode: 'ReportEvents', traceConfig })
  await play()
  await session.send('Tracing.end')
  await ended
  return frames
}
