import * as pixi from 'pixi.js'
import { Box } from '../../src/engine/nodes/Box.ts'
import { Label } from '../../src/engine/nodes/Label.ts'
import { Picture } from '../../src/engine/nodes/Picture.ts'
import { browserFiles } from '../../src/engine/render/files.ts'
import { PixiRenderer, type RendererKind } from '../../src/engine/render/PixiRenderer.ts'
import { loader } from '../../src/engine/runtime.ts'
import { stage } from '../../src/engine/Stage.ts'

const query = new URLSearchParams(location.search)
const kind = query.get('kind') as RendererKind
const bare = query.has('bare')
const moving = Number(query.get('moving') ?? 0)
const canvas = document.querySelector('canvas') as HTMLCanvasElement
const size = Number(query.get('size') ?? 750)
canvas.width = size
canvas.height = size * 1.78
const place = (i: number) => ({ x: 60 + (i % 10) * 68, y: 60 + Math.floor(i / 10) * 80 })
let frame: (tick: number) => void

if (bare) {
  const renderer = kind === 'webgl' ? new pixi.WebGLRenderer() : new pixi.CanvasRenderer()
  await renderer.init({ canvas, width: size, height: size * 1.78, background: '#fffaf0', antialias: true })
  const root = new pixi.Container()
  const image = await createImageBitmap(await (await fetch('/demo/star.png')).blob())
  const texture = new pixi.Texture({ source: new pixi.ImageSource({ resource: image }) })
  const sprites: pixi.Sprite[] = []
  for (let i = 0; i < 100; i++) {
    const sprite = new pixi.Sprite({ texture, ...place(i), anchor: 0.5, scale: 0.6 })
    root.addChild(sprite)
    sprites.push(sprite)
  }
  for (let i = 0; i < 60; i++) {
    const text = new pixi.Text({ text: `第${i}行 abc`, style: { fontFamily: 'game', fontSize: 22, fill: '#5b3a2e' } })
    text.position.set((i % 6) * 120 + 10, 860 + Math.floor(i / 6) * 40)
    root.addChild(text)
  }
  frame = (tick) => {
    for (let i = 0; i < moving; i++) { const s = sprites[i]!; s.rotation = tick / 20; s.y = place(i).y + Math.sin(tick / 9) * 10 }
    if (query.has('toggle')) sprites[5]!.visible = tick % 2 === 0
    renderer.render({ container: root })
  }
} else {
  loader.setFiles(browserFiles('/demo/'))
  loader.setMap({ atlas: {}, sizes: { 'star.png': [100, 100] } })
  stage.beforeFrame.add(() => loader.deliver())
  stage.renderer = await PixiRenderer.create(canvas, stage, { kind })
  const pictures: Picture[] = []
  const layer = stage.addChild(new Box())
  for (let i = 0; i < 100; i++) {
    const picture = layer.addChild(Object.assign(new Picture(), { skin: 'star.png', ...place(i), pivotX: 50, pivotY: 50, scaleX: 0.9, scaleY: 0.9 }))
    pictures.push(picture)
  }
  for (let i = 0; i < 60; i++) {
    layer.addChild(Object.assign(new Label(), { text: `第${i}行 abc`, fontSize: 22, x: (i % 6) * 120 + 10, y: 860 + Math.floor(i / 6) * 40 }))
  }
  for (let i = 0; i < Number(query.get('clips') ?? 0); i++) {
    const clip = layer.addChild(Object.assign(new Box(), { clip: true, x: i * 80, y: 1200, width: 70, height: 70 }))
    clip.addChild(Object.assign(new Picture(), { skin: 'star.png' }))
  }
  const force = query.has('force') ? stage.addChild(Object.assign(new Box(), { fill: '#ff0000', width: 5, height: 5 })) : null
  frame = (tick) => {
    for (let i = 0; i < moving; i++) { const s = pictures[i]!; s.rotation = tick * 2.8; s.y = place(i).y + Math.sin(tick / 9) * 10 }
    if (force) force.x = tick % 100
    if (query.has('toggle')) pictures[5]!.visible = tick % 2 === 0
    stage.step(16)
  }
}
const times: number[] = []
let tick = 0
const run = () => {
  const start = performance.now()
  frame(tick++)
  times.push(performance.now() - start)
  if (tick < Number(query.get('frames') ?? 400)) requestAnimationFrame(run)
  else {
    const rest = times.slice(Math.floor(times.length / 4)).sort((a, b) => a - b)
    Object.assign(globalThis, { demo: { median: rest[Math.floor(rest.length * 0.2)], mean: rest.reduce((a, b) => a + b) / rest.length } })
  }
}
Object.assign(globalThis, { demoFrame: frame })
run()
