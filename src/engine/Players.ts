import { guarded } from './faults.ts'

/** Something that moves on with the frames: a timeline, a frame clip, a skeleton. */
interface Player {
  advance(milliseconds: number): void
}

/** All that is playing, in the order in which it was started. One started inside a frame begins with the next. */
export class Players {
  private playing = new Set<Player>()

  add(player: Player): void {
    this.playing.delete(player)
    this.playing.add(player)
  }

  remove(player: Player): void {
    this.playing.delete(player)
  }

  step(milliseconds: number): void {
    if (this.playing.size === 0) return
    for (const player of [...this.playing]) {
      if (this.playing.has(player)) guarded('player', () => player.advance(milliseconds))
    }
  }

  reset(): void {
    this.playing = new Set()
  }
}
