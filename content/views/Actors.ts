// The actors of the board. Each stands in a box of 200 by 200, is mirrored about the box's middle, and is moved by the
// timeline player in it. Scripts look the parts up by name; they stand from back to front.
import type { ViewDocument, ViewNode, ViewNodeType } from '../../src/engine/formats.ts'

const part = (type: ViewNodeType, name: string): ViewNode => ({ type, name })

function actor(name: string, script: string, place: Record<string, number>, children: ViewNode[]): ViewNode {
  const props = { ...place, width: 200, height: 200, pivotX: 100, pivotY: 100 }
  return { type: 'Box', name, props, scripts: [{ path: script }], children }
}

const companion = (name: string, zOrder: number, player: string): ViewNode =>
  actor(name, 'Board/NpcLogic', { x: -500, y: 550, zOrder }, [
    part('Box', 'npcSprite'),
    part('Picture', 'fontSprite'),
    part('FrameClip', 'likeAnimation'),
    part('Timeline', player),
  ])

export const npcBox = companion('npcBox', 5, 'npcEffectAnimation')
export const friendNpcBox = companion('friendNpcBox', 10, 'friendNpcEffectAnimation')

export const toyBox = actor('toyBox', 'Board/ToyLogic', { x: -100, y: -100, zOrder: 16 }, [
  part('Picture', 'sprite'),
  part('Picture', 'sprite2'),
  part('Timeline', 'toyEffectAnimation'),
])

export const views: Record<string, ViewDocument> = {
  'mainui/prefab/PetBox.prefab': actor('petBox', 'Board/PetLogic', { x: 375, y: 550, zOrder: 15 }, [
    part('Picture', 'endSprite'),
    part('Box', 'petSprite'),
    part('Picture', 'fontSprite'),
    part('FrameClip', 'likeTouchAnimation'),
    part('Timeline', 'petEffectAnimation'),
  ]),
}
