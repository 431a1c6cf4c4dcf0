// Counts all that a panel or an event could leave behind.
import { DispatchManager } from '../../../src/core/DispatchManager.ts'
import { type Box, Picture, stage, TimelinePlayer, timers, tweens } from '../../../src/engine/index.ts'
import { TextureSource } from '../../../src/engine/Loader.ts'
import { players } from '../../../src/engine/runtime.ts'
import type { Play } from '../Play.ts'

export type Census = ReadonlyMap<string, number>

interface Timer {
  caller: object
  method: () => void
  period: number
}

/** How many nodes hold each picture file. */
const held = new Map<string, number>()

const add = (table: Map<string, number>, key: string, by = 1) => table.set(key, (table.get(key) ?? 0) + by)

for (const [method, by] of [
  ['retain', 1],
  ['free', -1],
] as const) {
  const usual = TextureSource.prototype[method]
  TextureSource.prototype[method] = function (this: TextureSource) {
    add(held, this.path, by)
    usual.call(this)
  }
}

/** The engine keeps its books to itself; nobody but a test looks into them. */
const inside = (owner: object, field: string) => (owner as Record<string, unknown>)[field]
const kind = (owner: object) => owner.constructor.name

/** What is there now, and a moment later too: in a living room much comes and goes. */
export async function census(play: Play): Promise<Census> {
  const now = count()
  await play.run(1.3)
  const later = count()
  return new Map([...now].map(([key, number]) => [key, Math.min(number, later.get(key) ?? 0)]))
}

function count(): Census {
  const found = new Map<string, number>()
  // what stands on the stage is counted already: only pictures that somebody else still holds are of interest
  const strays = new Map(held)
  const visit = (node: Box, isKept = false) => {
    if (!isKept) add(found, `node ${node.path}`)
    if (node instanceof Picture && node.texture) add(strays, node.texture.source.path, -1)
    // an actor's player hears of its last key until the next one
    if (node.listenerCount > 0 && !(node instanceof TimelinePlayer))
      add(found, `listeners on ${node.path}`, node.listenerCount)
    // the pet that walks along comes with the first long wait, and stays
    const keeps = isKept || (node.name === 'loadingAnimation' && node.children.length === 1)
    for (const child of node.children) visit(child, keeps)
  }
  visit(stage)
  const bus = inside(inside(DispatchManager.getInstance(), 'emitter') as object, 'table') as Map<
    string,
    { caller: object }[]
  >
  for (const [name, list] of bus) for (const { caller } of list) add(found, `${kind(caller)} hears ${name}`)
  // what comes once ends by itself, and so does what plays once
  for (const { caller, method, period } of inside(timers, 'timers') as Timer[]) {
    if (period !== 0) add(found, `timer ${kind(caller)}.${method.name}`)
  }
  for (const { target } of inside(tweens, 'requests') as Set<{ target: object }>) add(found, `tween of ${kind(target)}`)
  for (const player of inside(players, 'playing') as Set<Box>) {
    // the pet stands there between two scenes, sometimes longer
    if (inside(player, 'looping') && player.name !== 'petEffectAnimation') add(found, `player ${player.path}`)
  }
  for (const [path, users] of strays) if (users > 0) found.set(`stray picture ${path}`, users)
  return found
}

/** After its first dusk every picture of the scenery has a night, and the sky a timer for its stars. Only a second one is too many. */
const ofTheNight = /\/night$|Weather\.changeWaterImage$/

/** What there is more of than before. */
export function more(before: Census, now: Census): string[] {
  return [...now].flatMap(([key, number]) => {
    const by = number - (before.get(key) || Number(ofTheNight.test(key)))
    return by > 0 ? [`${key} +${by}`] : []
  })
}
