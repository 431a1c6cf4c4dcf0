// A scene with one of everything that can be drawn. `?kind=webgl|canvas` chooses the renderer.
import type { FontMetrics, PictureFrame } from '../../src/engine/formats.ts'
import { Texture, TextureSource } from '../../src/engine/Loader.ts'
import { Box } from '../../src/engine/nodes/Box.ts'
import { Label } from '../../src/engine/nodes/Label.ts'
import { Picture } from '../../src/engine/nodes/Picture.ts'
import { TextInput } from '../../src/engine/nodes/TextInput.ts'
import { browserFiles } from '../../src/engine/render/files.ts'
import type { RendererKind } from '../../src/engine/render/PixiRenderer.ts'
import { openPage } from '../../src/engine/render/page.ts'
import { loader } from '../../src/engine/runtime.ts'
import { stage } from '../../src/engine/Stage.ts'
import { setFontMetrics } from '../../src/engine/text.ts'

const kind = (new URLSearchParams(location.search).get('kind') ?? undefined) as RendererKind | undefined

setFontMetrics((await (await fetch('/font/game.json')).json()) as FontMetrics)
loader.setFiles(browserFiles('/demo/'))
loader.setMap({ atlas: {}, sizes: { 'panel.png': [90, 90], 'star.png': [100, 100], 'tile.png': [50, 50] } })
stage.beforeFrame.add(() => loader.deliver())

const add = <T extends Box>(node: T, values: Partial<T>, parent: Box = stage): T =>
  parent.addChild(Object.assign(node, values))

const ground = add(new Picture(), { name: 'ground', skin: 'tile.png', repeat: true, width: 750, height: 1334 })
add(new Box(), { fill: '#8fd3ff', width: 750, height: 200 })
for (let index = 0; index < 5; index++) {
  const star = add(new Picture(), { skin: 'star.png', x: 90 + index * 140, y: 100, pivotX: 50, pivotY: 50 })
  Object.assign(star, [{}, { rotation: 30 }, { scaleX: -1 }, { alpha: 0.4 }, { width: 140, height: 60, pivotX: 70, pivotY: 30 }][index])
}

const panel = add(new Picture(), { name: 'panel', skin: 'panel.png', grid: [30, 30, 30, 30], x: 40, y: 230, width: 670, height: 330 })
add(new Label(), { text: '萨缇沃物语 ABC gjy 123', fontSize: 48, color: '#ff8f7a', stroke: 5, strokeColor: '#ffffff', x: 40, y: 30 }, panel)
add(new Label(), { text: '小家伙饿了，想吃一块蛋糕。今天的天气真好，我们去公园玩吧！', width: 280, wrap: true, x: 40, y: 110 }, panel)
for (const [index, align] of (['left', 'center', 'right'] as const).entries()) {
  const frame = add(new Box(), { fill: '#fbe9c6', radius: 12, x: 350, y: 110 + index * 64, width: 280, height: 54 }, panel)
  add(new Label(), { text: `对齐 ${align}`, align, valign: (['top', 'middle', 'bottom'] as const)[index], width: 280, height: 54, underline: index === 1 }, frame)
}

const list = add(new Box(), { name: 'list', clip: true, fill: '#ffffff', x: 40, y: 590, width: 320, height: 220 })
for (let index = 0; index < 6; index++) {
  const row = add(new Box(), { fill: index % 2 ? '#7ed07b' : '#ffd45e', radius: 20, x: -20, y: -30 + index * 60, width: 360, height: 50 }, list)
  add(new Label(), { text: `第${index}行`, x: 60, y: 8 }, row)
}
const round = add(new Box(), { name: 'round', clip: true, radius: 110, x: 440, y: 590, width: 220, height: 220 })
add(new Picture(), { skin: 'star.png', width: 260, height: 260, x: -20, y: -20 }, round)

add(new TextInput(), { name: 'input', prompt: '请填写名字', x: 40, y: 840, width: 320, height: 60, fill: '#ffffff', radius: 16 })
add(new TextInput(), { text: 'secret', masked: true, x: 400, y: 840, width: 310, height: 60, fill: '#ffffff', radius: 16 })

const mover = add(new Box(), { name: 'mover', fill: '#9d8df0', x: 100, y: 1000, width: 80, height: 80, pivotX: 40, pivotY: 40 })

const cover = add(new Box(), { name: 'cover', y: 920, width: 750, height: 414 })
add(new Box(), { name: 'dim', fill: '#000000', alpha: 0.6, width: 750, height: 414, touchable: true, hole: { x: 480, y: 60, width: 200, height: 120, radius: 40 } }, cover)

/** A picture with a cut-off border, as the packer leaves it: the star again, out of the middle of its file. */
const packed = add(new Picture(), { name: 'packed', x: 60, y: 1200 })

const page = await openPage(document.querySelector('canvas') as HTMLCanvasElement, { kind })
await new Promise<void>((done) => loader.load(['panel.png', 'star.png', 'tile.png'], { complete: done }))
const star = loader.texture('star.png') as Texture
const frame: PictureFrame = { x: 40, y: 40, w: 70, h: 70, width: 100, height: 100, offsetX: 80 / 3, offsetY: 80 / 3, scale: 1.5 }
packed.texture = new Texture('packed', star.source as TextureSource, frame)

Object.assign(globalThis, { demo: { stage, page, loader, ground, panel, mover, kind: page.renderer.kind, Picture, Label, Box } })
