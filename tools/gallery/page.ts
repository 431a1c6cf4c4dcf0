// The browser's side of the gallery: the game itself, which lays out sheets in front of its board.
import '../../src/main.ts'
import { stage } from '../../src/engine/index.ts'
import * as portraits from './portraits.ts'
import { Sheet } from './Sheet.ts'

const { nextFrame, troubles } = portraits
const makers = {
  views: portraits.views,
  parts: portraits.parts,
  figures: portraits.figures,
  poses: portraits.poses,
  clips: portraits.clips,
  pictures: portraits.pictures,
}

export type Kind = keyof typeof makers

let sheet: Sheet | null = null
const canvas = document.querySelector('canvas') as HTMLCanvasElement

const gallery = {
  /** Lays out a sheet, and gives its height as a share of its width. */
  async make(kind: Kind, names: readonly string[], columns: number, proportion: number): Promise<number> {
    sheet = new Sheet(await makers[kind](names), Math.min(columns, Math.max(names.length, 1)), proportion)
    return sheet.height / sheet.width
  },

  /** Shows the sheet on the whole page, once that has its size. */
  async show(): Promise<void> {
    canvas.style.width = '100vw'
    if (sheet) stage.addChild(sheet)
    for (let count = 0; count < 5; count++) await nextFrame()
    // the page may be a little higher
    if (sheet) sheet.height = stage.height
    await nextFrame()
  },

  /** Back to the game. Gives what went wrong since the last time. */
  clear(): string[] {
    sheet?.destroy()
    sheet = null
    canvas.style.width = ''
    return troubles.splice(0)
  },
}

export type Gallery = typeof gallery
Object.assign(globalThis, { gallery })
