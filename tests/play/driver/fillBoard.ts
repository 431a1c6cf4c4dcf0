import type { Play } from '../Play.ts'

const ways = [
  [-60, 0],
  [0, 60],
  [60, 0],
  [0, -60],
] as const

/** Swipes at 2048 until the board is full. */
export async function fillBoard(play: Play, isFull: () => unknown): Promise<void> {
  for (let turn = 0; !isFull(); turn++) {
    const [dx, dy] = ways[turn % 4] as readonly [number, number]
    await play.drag([375, 700], [375 + dx, 700 + dy])
    await play.run(0.15)
  }
}
