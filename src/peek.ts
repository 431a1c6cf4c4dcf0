// What a test in a real browser, or a curious developer, sees of the running game: `globalThis.game`.
import { EggData } from './data/EggData.ts'
import { ledger } from './data/rules/ledger.ts'
import { faults } from './engine/faults.ts'
import { stage } from './engine/index.ts'
import { nodeNamed } from './engine/inspect.ts'
import { middleOf } from './engine/Touches.ts'

interface Screen {
  getBoundingClientRect(): { left: number; top: number; width: number }
}

const peek = (canvas: Screen) => ({
  /** Where a node is on the page, what it says and whether it can be tapped. */
  find(name: string) {
    const seen = nodeNamed(name)
    if (!seen) return null
    const { text, visible, tappable, node } = seen
    const page = canvas.getBoundingClientRect()
    const unit = page.width / stage.width
    const middle = middleOf(node)
    return { text, visible, tappable, x: page.left + middle.x * unit, y: page.top + middle.y * unit }
  },
  get records() {
    return EggData
  },
  /** The last changes of coins, jewels and goods, each with its reason: `console.table(game.ledger)`. */
  get ledger() {
    return ledger()
  },
  get faults() {
    return faults().map(({ kind, message }) => ({ kind, message }))
  },
})

export type Game = ReturnType<typeof peek>
export type Seen = NonNullable<ReturnType<Game['find']>>

export const publish = (canvas: Screen): void => void Object.assign(globalThis, { game: peek(canvas) })
