/** One tile of the piano game. */
export class PianoInfo {
  click = false
  /** A wrong tile: tapping it ends the run. */
  error = false

  constructor(
    /** Column, 0 to 3. */
    readonly x: number,
    /** Row, counted upwards. */
    readonly y: number,
  ) {}
}
