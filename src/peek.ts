// What a test in a real browser, or a curious developer, sees of the running game: `globalThis.game`.
import { EggData } from './data/EggData.ts'
import { ledger } from './data/rules/ledger.ts'
import { faults } from './engine/faults.ts'
import { stage } from './engine/index.ts'
import { nodeNamed } from './engine/inspect.ts'

export function publish(canvas: { getBoundingClientRect(): { left: number; top: number; width: number } }): void {
  const game = {
    /** Where a node is on the page, what it says and whether it can be tapped. */
    find(name: string) {
      const seen = nodeNamed(name)
      if (!seen) return null
      const { text, visible, tappable, node } = seen
      const page = canvas.getBoundingClientRect()
      const unit = page.width / stage.width
      const area = node.hitArea ?? { x: 0, y: 0, width: node.width, height: node.height }
      const middle = node.toStage(area.x + area.width / 2, area.y + area.height / 2)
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
    /** Nodes on the stage: what a leak would make grow. */
    get nodes() {
      const count = (node: { children: readonly unknown[] }): number =>
        node.children.reduce<number>((sum, child) => sum + count(child as typeof node), 1)
      return count(stage)
    },
  }
  Object.assign(globalThis, { game })
}
