import { award, type DayAwardRow } from './dayAward.ts'

/** Awards for minutes of play, anew every day. */
export default [
  award(0, 5, { money: 30 }),
  award(1, 10, { foodIndex: 58, awardCount: 2 }),
  award(2, 15, { money: 60 }),
  award(3, 20, { foodIndex: 49, awardCount: 2 }),
  award(4, 30, { gold: 2 }),
  award(5, 60, { gold: 3 }),
] satisfies DayAwardRow[]
