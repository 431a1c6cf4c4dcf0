/** The games of the hall by their number, from 0: their ranking, and what analytics calls them. */
export const gameNames = [
  { ranking: 'gamepiano', title: '钢琴小游戏' },
  { ranking: 'game2048', title: '2048小游戏' },
] as const

type NumberOf<Key> = Key extends `${infer Number extends number}` ? Number : never
export type GameId = NumberOf<keyof typeof gameNames>
