// A bad network, for a while: files, requests and saves that fail or take their time.
import type { Fault } from '../../../src/engine/faults.ts'
import type { Play } from '../Play.ts'

/** In how many of a hundred cases something fails, and comes late. */
const fails = 8
const late = 25
/** Milliseconds that a late answer takes at most: longer than anybody waits for one. */
const longest = 15_000

export class Trouble {
  on = false
  /** What was asked for in vain. */
  private readonly missed = new Set<string>()

  constructor(
    play: Play,
    private readonly chance: () => number,
  ) {
    play.host.trouble = (_, name) => (this.on ? this.strike(name) : undefined)
  }

  private strike(name: string) {
    const fate = this.chance() * 100
    if (fate < fails) {
      this.missed.add(name)
      return { fails: true }
    }
    return fate < fails + late ? { delay: this.chance() ** 3 * longest } : undefined
  }

  /** Whether a fault is only the game's word about something that was kept from it. */
  explains({ message }: Fault): boolean {
    return [...this.missed].some((path) => {
      // an atlas is missing when its picture is, and a panel when its view is
      const name = path.replace(/\.\w+$/, '')
      return message.includes(name) || message.includes(`there is no ${name.split('/').at(-1)}`)
    })
  }
}
