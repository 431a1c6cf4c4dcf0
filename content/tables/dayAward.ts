export interface DayAwardRow {
  id: number
  /** The day of the week's ladder, or the minutes of play. */
  day: number
  money: number
  gold: number
  foodIndex: number
  itemIndex: number
  awardCount: number
}

export const award = (id: number, day: number, what: Partial<DayAwardRow>): DayAwardRow => ({
  id,
  day,
  money: 0,
  gold: 0,
  foodIndex: -1,
  itemIndex: -1,
  awardCount: 0,
  ...what,
})

/** Paid up to four times over, by the award level. */
export default [
  award(0, 1, { money: 60 }),
  award(1, 2, { foodIndex: 48, awardCount: 1 }),
  award(2, 3, { gold: 1 }),
  award(3, 4, { money: 100 }),
  award(4, 5, { foodIndex: 59, awardCount: 1 }),
  award(5, 6, { money: 220 }),
  award(6, 7, { gold: 6 }),
] satisfies DayAwardRow[]
