// The game on a page of any browser, played where a player would touch it.
import { setTimeout } from 'node:timers/promises'
import type { Game, Seen } from '../../src/peek.ts'

/** In seconds. It is long because the machine can be busy: without a fault no test waits for its end. */
export const PAGE_TIMEOUT = 120

declare const game: Game

/** Asks again and again until the answer is right, and gives it. `failure` says what is wrong when that takes too long. */
export async function waitFor<Answer>(
  ask: () => Promise<Answer>,
  isRight: (answer: Answer) => unknown,
  failure: string,
  within = PAGE_TIMEOUT,
): Promise<Answer> {
  const end = performance.now() + within * 1000
  let answer = await ask()
  while (!isRight(answer)) {
    if (performance.now() > end) throw new Error(`${failure} within ${within} s: ${JSON.stringify(answer)}`)
    await setTimeout(50)
    answer = await ask()
  }
  return answer
}

export abstract class PlayedPage {
  /** Runs a function in the page. It is sent as text, so it knows nothing of the code around it. */
  abstract evaluate<Value>(script: (given: string) => Value | Promise<Value>, given?: string): Promise<Value>

  protected abstract touch(x: number, y: number): Promise<void>

  abstract visit(url: string): Promise<void>

  /** Closes the page and opens it again in the same browser. */
  abstract reopen(): Promise<void>

  abstract shot(path: string): Promise<void>

  abstract close(): Promise<void>

  find(name: string): Promise<Seen | null> {
    return this.evaluate((wanted) => (typeof game === 'undefined' ? null : game.find(wanted)), name)
  }

  /** Waits until a node can be tapped (or seen), and gives it. */
  async until(name: string, { visible = false, within = PAGE_TIMEOUT } = {}): Promise<Seen> {
    const isThere = (seen: Seen | null) => (visible ? seen?.visible : seen?.tappable)
    return (await waitFor(() => this.find(name), isThere, `"${name}" did not appear`, within)) as Seen
  }

  /** Waits until a node cannot be seen any more. */
  async gone(name: string): Promise<void> {
    const isGone = (seen: Seen | null) => !seen?.visible
    await waitFor(() => this.find(name), isGone, `"${name}" did not go`)
  }

  /** Taps a node as soon as it can be reached and stands still. */
  async tap(name: string): Promise<void> {
    let place = await this.until(name)
    for (let moves = true, looks = 0; moves && looks < 50; looks++) {
      await this.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))))
      const { x, y } = place
      place = await this.until(name)
      moves = Math.hypot(place.x - x, place.y - y) > 1
    }
    await this.touch(place.x, place.y)
  }

  /** From the start screen to the board. */
  async enter(): Promise<void> {
    await this.tap('enterBox')
    await this.until('BoardScene', { visible: true })
  }

  get records(): Promise<Game['records']> {
    return this.evaluate(() => game.records)
  }

  /** What the game and the browser have reported. */
  get faults(): Promise<Game['faults']> {
    return this.evaluate(() => game.faults)
  }
}
