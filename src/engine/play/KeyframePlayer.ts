import { Box } from '../nodes/Box.ts'
import { players } from '../runtime.ts'

/**
 * Counts frames for everything that is told by keyframes.
 *
 * Every frame is shown and its labels are fired, also when a slow tick passes several. On the last frame the labels come
 * first and then "complete"; a loop goes on with frame 0 in the same step, so a pass lasts `last` frames. `stop` and a new
 * `play` fire nothing, and a handler may call either.
 *
 * Fires "label" with the label, and "complete" at the end of every pass.
 */
export abstract class KeyframePlayer extends Box {
  private current = 0
  private looping = false
  private elapsed = 0
  /** Changes with every play and stop, so that a pass notices when a handler took over. */
  private turn = 0
  private running = false
  private held = false

  protected abstract get last(): number
  protected abstract get frameRate(): number
  /** Puts everything where it belongs on a frame. */
  protected abstract show(frame: number): void
  protected abstract labelsAt(frame: number): readonly string[]

  get frame(): number {
    return this.current
  }

  get isPlaying(): boolean {
    return this.running
  }

  /** It was paused on its way, and has neither gone on nor ended. */
  get isPaused(): boolean {
    return this.held
  }

  get loops(): boolean {
    return this.looping
  }

  play(from = 0, loop = true): void {
    if (this.destroyed) return
    this.looping = loop
    this.elapsed = 0
    this.running = true
    this.held = false
    const turn = ++this.turn
    players.add(this)
    this.enter(Math.min(from, this.last), turn)
  }

  /** Stands still on the frame that is shown. */
  stop(): void {
    this.turn++
    this.running = this.held = false
    players.remove(this)
  }

  /** Stands still too, but the frame that is shown still fires all that is on it: a label may open a panel. */
  pause(): void {
    this.held ||= this.running
    this.running = false
    players.remove(this)
  }

  /** Goes on from the frame that is shown, without firing its labels again. */
  resume(): void {
    if (this.running || this.destroyed) return
    this.running = true
    this.held = false
    players.add(this)
  }

  advance(milliseconds: number): void {
    this.elapsed += milliseconds
    const { turn } = this
    const period = 1000 / this.frameRate
    // a hair of tolerance, or sums of 1000 / 24 would lose a frame now and then
    while (this.elapsed + 1e-6 >= period && turn === this.turn && this.running) {
      this.elapsed -= period
      this.enter(this.current >= this.last ? 0 : this.current + 1, turn)
    }
  }

  protected override release(): void {
    this.stop()
  }

  private enter(frame: number, turn: number): void {
    this.current = frame
    this.show(frame)
    for (const label of this.labelsAt(frame)) {
      this.emit('label', label)
      if (turn !== this.turn) return
    }
    if (frame < this.last) return
    if (!this.looping) {
      this.running = this.held = false
      players.remove(this)
    }
    this.emit('complete')
    // a document of one frame that loops shows it again with the next tick, not for ever in this one
    if (this.looping && turn === this.turn && this.running && this.last > 0) this.enter(0, turn)
  }
}
