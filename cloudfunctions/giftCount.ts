// The gifts that wait for a player: what the cloud functions "getUserInteractiveStorage" and "setUserInteractiveData" do.

/** The host's count and what the functions remember, both of one player. */
export interface GiftAccount {
  /** Gifts that friends have sent and that were not taken off yet. */
  count: number
  /** What the game was told last and may have paid out; 0 once that was taken off. */
  reported: number
}

export const report = ({ count }: GiftAccount): GiftAccount => ({ count, reported: count })

/**
 * The game has paid out what it was told. A gift that came since then stays, and so does everything when the game asks
 * again because it missed the answer.
 */
export const settle = ({ count, reported }: GiftAccount): GiftAccount => ({
  count: Math.max(count - reported, 0),
  reported: 0,
})
