// `npm run webkit` plays the built game in WebKit: the game's font comes late, the pet gets a meal, and the same pet is
// there when the page is opened again.
import { readFileSync, rmSync, writeFileSync } from 'node:fs'
import type { RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { serve } from '../../server/serve.ts'
import { moveToHour } from '../../tools/hour.ts'
import { buildPage, compileContent } from '../../tools/page.ts'
import { saves } from '../play/saves.ts'
import { waitFor } from './PlayedPage.ts'
import { feedsThePet, isThereAgain, play, watchLetters } from './steps.ts'
import { keepComplaints, WebKitPage } from './WebKitPage.ts'

let sendFont = () => {}
const isSent = new Promise<void>((done) => {
  sendFont = done
})

/** Lets the built page begin with a save, and with the functions that watch it. */
function prepare(folder: string): void {
  const save = JSON.stringify({ data: saves.hungryAdult?.(new Date()) })
  const scripts = [`(${keepComplaints})()`, `(${watchLetters})()`, `localStorage.localdata ??= ${JSON.stringify(save)}`]
  writeFileSync(join(folder, 'first.js'), scripts.join(';\n'))
  const page = join(folder, 'index.html')
  writeFileSync(page, readFileSync(page, 'utf8').replace('<head>', '<head><script src="./first.js"></script>'))
}

/** Serves the page, but holds the game's font back until `sendFont` is called. Gives the address. */
async function serveWithLateFont(folder: string): Promise<string> {
  const server = await serve({ folder, port: 0 })
  const [answer] = server.listeners('request') as [RequestListener]
  server.removeAllListeners('request').on('request', async (request, response) => {
    if (request.url?.includes('/font/game.')) await isSent
    answer(request, response)
  })
  return `http://localhost:${(server.address() as AddressInfo).port}/`
}

/** Texts that are older than the game's font are written again when it arrives. WebKit does not announce that. */
async function rewritesItsTexts(game: WebKitPage): Promise<void> {
  const letters = () => game.evaluate(() => document.body.className)
  await game.until('enterBox')
  await waitFor(letters, (state) => state === 'early', 'no text was written without the font')
  sendFont()
  await waitFor(letters, (state) => state === 'rewritten', 'no text was written again')
}

// far from midnight: a new day begins with the pet's question, which these steps do not answer
moveToHour('12')
// before the build, because there may be no WebKit
const game = await WebKitPage.open()
compileContent()
const folder = await buildPage({ folder: 'dist/webkit' })
try {
  prepare(folder)
  await game.visit(await serveWithLateFont(folder))
  await play(game, [rewritesItsTexts, feedsThePet, isThereAgain], 'build/webkit-failure.png')
  console.log('the game in WebKit: passed')
} finally {
  await game.close()
  rmSync(folder, { recursive: true })
}
// the server and the browser's driver would go on
process.exit()
