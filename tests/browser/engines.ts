// `npm run engines` plays the built game in WebKit and in Chromium 89: the game's font comes late, the pet gets a meal, and
// the same pet is there when the page is opened again.
import { readFileSync, rmSync, writeFileSync } from 'node:fs'
import type { RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { serve } from '../../server/serve.ts'
import { moveToHour } from '../../tools/hour.ts'
import { buildPage, compileContent } from '../../tools/page.ts'
import { saves } from '../play/saves.ts'
import { canRunChromium89, openChromium89 } from './chromium89.ts'
import { type PlayedPage, waitFor } from './PlayedPage.ts'
import { feedsThePet, isThereAgain, play, watchLetters } from './steps.ts'
import { keepComplaints, WebKitPage } from './WebKitPage.ts'

/** Lets the built page begin with a save, and with the functions that watch it. */
function prepare(folder: string): void {
  const save = JSON.stringify({ data: saves.hungryAdult?.(new Date()) })
  const scripts = [`(${keepComplaints})()`, `(${watchLetters})()`, `localStorage.localdata ??= ${JSON.stringify(save)}`]
  writeFileSync(join(folder, 'first.js'), scripts.join(';\n'))
  const page = join(folder, 'index.html')
  writeFileSync(page, readFileSync(page, 'utf8').replace('<head>', '<head><script src="./first.js"></script>'))
}

/** Serves the page, but holds the game's font back until `sendFont` is called. */
async function serveWithLateFont(folder: string): Promise<{ address: string; sendFont: () => void }> {
  let sendFont = () => {}
  const isSent = new Promise<void>((done) => {
    sendFont = done
  })
  const server = await serve({ folder, port: 0 })
  const [answer] = server.listeners('request') as [RequestListener]
  server.removeAllListeners('request').on('request', async (request, response) => {
    if (request.url?.includes('/font/game.')) await isSent
    answer(request, response)
  })
  return { address: `http://localhost:${(server.address() as AddressInfo).port}/`, sendFont }
}

/** Texts that are older than the game's font are written again when it arrives. WebKit does not announce that. */
async function rewritesItsTexts(game: PlayedPage, sendFont: () => void): Promise<void> {
  const letters = () => game.evaluate(() => document.body.className)
  await game.until('enterBox')
  await waitFor(letters, (state) => state === 'early', 'no text was written without the font')
  sendFont()
  await waitFor(letters, (state) => state === 'rewritten', 'no text was written again')
}

/** Plays in one engine, says how that went, and gives whether it passed. */
async function passes(name: string, open: () => Promise<PlayedPage>, picture: string): Promise<boolean> {
  const game = await open().catch(({ message }: Error) => console.error(`the game in ${name}: NOT PLAYED. ${message}`))
  if (!game) return false
  try {
    const { address, sendFont } = await serveWithLateFont(folder)
    await game.visit(address)
    await play(game, [(game) => rewritesItsTexts(game, sendFont), feedsThePet, isThereAgain], picture)
    console.log(`the game in ${name}: passed`)
    return true
  } catch (error) {
    console.error(`the game in ${name}: FAILED`, error)
    return false
  } finally {
    await game.close()
  }
}

// far from midnight: a new day begins with the pet's question, which these steps do not answer
moveToHour('12')
compileContent()
const folder = await buildPage({ folder: 'dist/engines' })
prepare(folder)
const passed = [await passes('WebKit', WebKitPage.open, 'build/webkit-failure.png')]
if (canRunChromium89) passed.push(await passes('Chromium 89', openChromium89, 'build/chromium89-failure.png'))
else console.log('the game in Chromium 89: left out, because that browser needs Linux on x64')
rmSync(folder, { recursive: true })
// the servers and WebKit's driver would go on
process.exit(passed.includes(false) ? 1 : 0)
