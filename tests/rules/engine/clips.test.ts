import { afterEach, expect, test } from 'vitest'
import type { ClipDocument } from '../../../src/engine/formats.ts'
import { FrameClip, loader, stage } from '../../../src/engine/index.ts'

afterEach(() => {
  stage.reset()
  loader.reset()
})

const move = [
  { index: 0, value: 0, tween: true },
  { index: 10, value: 100 },
]
const document = { last: 10, frameRate: 10, images: [], nodes: [{ image: '', x: 0, y: 0, tracks: { x: move } }] }

test.each([
  ['that plays once rests on its last frame', false, 12, 100],
  ['that loops is where it belongs with the next frame', true, 4, 50],
])('a hidden clip %s', (_, loop, frames, x) => {
  loader.setFiles({
    readText: (_path, done) => done(JSON.stringify(document satisfies ClipDocument)),
    readImage: (_path, done) => done(null),
  })
  const clip = stage.addChild(new FrameClip())
  clip.load('a.ani')
  for (let frame = 0; frame < 3; frame++) stage.step(0)
  clip.visible = false
  clip.play(0, loop)
  for (let frame = 0; frame < frames; frame++) stage.step(100)
  clip.visible = true
  stage.step(100)
  expect(clip.children.map((part) => part.x)).toEqual([x])
})
