import { existsSync } from 'node:fs'
import { expect, it } from 'vitest'
import { asked, openBoard, pass } from './board.ts'

const notForPanels =
  /^(on(Enable|Destroy|Resize|Frame)|constructor|destroy|load|clear|listen|meet|showBtn|hideBtn|shakeBtn)/

/** Everything that the host ever asks of a script, by its class. */
function collect(): Map<string, Set<string>> {
  const board = openBoard() as unknown as Record<string, unknown>
  const operations = [...Object.keys(board), ...Object.getOwnPropertyNames(Object.getPrototypeOf(board))]
  const wanted = new Map<string, Set<string>>()
  for (const name of operations.filter((each) => !notForPanels.test(each))) {
    const operation = Object.getOwnPropertyDescriptor(board, name)?.value ?? Object.getPrototypeOf(board)[name]
    if (typeof operation !== 'function') continue
    try {
      operation.call(board, { id: 0 })
    } catch {
      // it wants something else
    }
    pass(40)
  }
  for (const each of asked) {
    const [script = '', method = ''] = each.split(' ')
    wanted.set(script, (wanted.get(script) ?? new Set()).add(method))
  }
  return wanted
}

it('panels have what the host asks of them', async () => {
  const missing: string[] = []
  const wanted = collect()
  expect(wanted.get('ShopPanelLogic')).toContain('ReopenNongChangPanel')
  for (const [script, methods] of wanted) {
    const file = new URL(`../../../src/Board/UI/${script}.ts`, import.meta.url)
    if (!existsSync(file)) continue
    const Panel = (await import(file.pathname))[script]
    const panel = new Panel()
    for (const method of methods) if (typeof panel[method] !== 'function') missing.push(`${script}.${method}`)
  }
  expect(missing).toEqual([])
})
