/** The two games of the hall by their number: their ranking, and what analytics calls them. */
export const gameNames = [
  { ranking: 'gamepiano', title: '钢琴小游戏' },
  { ranking: 'game2048', title: '2048小游戏' },
] as const

export type GameId = 0 | 1
