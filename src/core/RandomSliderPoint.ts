type Pair = readonly [number, number]

/** Where the marks of the dig game's slider lie: bands from their first to their second number, or places. */
export interface RandomSliderPoint {
  /** The band of the full score. */
  redPoint: Pair
  /** The two bands of half the score. */
  orgPoint1: Pair
  orgPoint2: Pair
  holePoint: Pair
  slider2Pont: Pair
}
