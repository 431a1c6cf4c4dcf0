// Panels as the board brings them: built from their own views and set up, on a day that a test can turn.
import type { ViewDocument, ViewNode } from '../../../src/engine/formats.ts'
import { type Box, type Label, loader, registerScript, type Script, stage } from '../../../src/engine/index.ts'
import { buildNode } from '../../../src/engine/views.ts'
import type { StillHost } from '../../../src/hosts/StillHost.ts'
import { play, run } from '../data/tables.ts'

export let host: StillHost

/** What cannot be read; everything else is there at once, and every clip lasts ten frames. */
export const missing = new Set<string>()
const clip = JSON.stringify({ frameRate: 24, last: 10, images: [], nodes: [] })

export function begin(on?: StillHost): void {
  missing.clear()
  host = play({}, on)
  loader.setFiles({
    readText: (path, done) => done(path.endsWith('.ani') && !missing.has(path) ? clip : null),
    readImage: (_, done) => done({ width: 10, height: 10 }),
  })
}

const find = (node: ViewNode, name: string): ViewNode | undefined =>
  node.name === name
    ? node
    : node.children?.reduce<ViewNode | undefined>((found, child) => found ?? find(child, name), undefined)

/** The script of a panel's view, or of a named part of it, on the stage. */
export function bring<T extends Script & { Init(...values: never[]): void }>(
  kind: new () => T,
  view: ViewDocument | undefined,
  ...values: Parameters<T['Init']>
): T {
  if (!view) throw new Error(`there is no view for ${kind.name}`)
  registerScript(view.scripts?.[0]?.path ?? '', kind)
  const box = stage.addChild(buildNode(view))
  const script = box.script(kind) as T
  script.Init(...values)
  return script
}

/** A part of a larger view. */
export const partOf = (view: ViewDocument | undefined, name: string): ViewNode | undefined => view && find(view, name)

export const node = <T extends Box = Box>(script: Script, name: string): T => script.owner.get<T>(name)
export const text = (script: Script, name: string): string => node<Label>(script, name).text

export function frames(count: number): void {
  run(host, count * 10, 10)
}

export function pass(milliseconds: number): void {
  run(host, milliseconds, 10)
}

/** A finger on the middle of a node. */
export function tap(script: Script, name: string): void {
  node(script, name).emit('click')
}
