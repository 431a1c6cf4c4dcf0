// What is played in every browser.
import assert from 'node:assert/strict'
import type { PlayedPage } from './PlayedPage.ts'

export const FOOD = 'BingxiangItemBox'

/**
 * Whether the pet is still as full as after its meal. A meal brings more than 20, and some hunger comes back meanwhile.
 */
export const isAsFed = (feed: number, before: number) => Math.abs(feed - before) < 15

/**
 * Plays one step after the other, and looks after each whether something was reported. A failure leaves a picture of what
 * the player saw.
 */
export async function play<Kind extends PlayedPage>(
  game: Kind,
  steps: readonly ((game: Kind) => Promise<void>)[],
  picture: string,
): Promise<void> {
  try {
    for (const step of steps) {
      await step(game)
      assert.deepEqual(await game.faults, [])
    }
  } catch (error) {
    const tell = () => console.error(`what the player saw: ${picture}`)
    // a browser that has ended shows nothing
    await game.shot(picture).then(tell, () => {})
    throw error
  }
}

/**
 * Runs in the page before everything else. The page's body is called `early` once a text was written without the game's
 * font, and `rewritten` once the same text was written again with it.
 */
export function watchLetters(): void {
  const early = new Set<string>()
  const pen = CanvasRenderingContext2D.prototype
  const { fillText } = pen
  pen.fillText = function (text, ...place) {
    const isEarly = !document.fonts.check('28px game', '萨')
    if (isEarly) early.add(text)
    if (early.has(text)) document.body.className = isEarly ? 'early' : 'rewritten'
    fillText.call(this, text, ...place)
  }
}

export async function openFridge(game: PlayedPage): Promise<void> {
  await game.enter()
  await game.tap('WelcomePage/close')
  await game.tap('feedBox')
}

export async function feedsThePet(game: PlayedPage): Promise<void> {
  await openFridge(game)
  const { feed } = (await game.records).petInfo
  assert.equal((await game.until(FOOD)).text, '小鱼饭团 5')
  await game.tap(FOOD)
  // it eats at its table, and the fridge opens again
  await game.gone(FOOD)
  assert.equal((await game.until(FOOD)).text, '小鱼饭团 4')
  assert((await game.records).petInfo.feed > feed + 20, 'it is not hungry any more')
}

export async function isThereAgain(game: PlayedPage): Promise<void> {
  const before = (await game.records).petInfo.feed
  await game.reopen()
  await openFridge(game)
  assert.equal((await game.until(FOOD)).text, '小鱼饭团 4')
  const { feed } = (await game.records).petInfo
  assert(isAsFed(feed, before), `it was fed ${before} and is ${feed} now`)
}
