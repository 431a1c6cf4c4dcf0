// Prepared saves: where tests, the gallery and whoever works on the game begin without playing the tutorial first.
import foods from '../../content/tables/food.ts'
import pets from '../../content/tables/pet.ts'
import { PEvent } from '../../src/core/PEvent.ts'

const rowOf = <Row extends { id: number }>(rows: readonly Row[], id: number): Row => {
  const row = rows.find((each) => each.id === id)
  if (!row) throw new Error(`the table has no row ${id}`)
  return row
}

const fridge = (...ids: number[]): string =>
  JSON.stringify(Object.fromEntries(ids.map((id) => [id, { count: 5, data: rowOf(foods, id) }])))

const lessons = [
  ...[PEvent.TuTouch, PEvent.TuEat, PEvent.TuCesuo, PEvent.TuSleep, PEvent.TuBuy, PEvent.TuPlay, PEvent.TuMarry],
  PEvent.TuEgg,
]

/** A named child pet at home: fed, clean, cheerful, awake, with something in the fridge. */
function home(now: Date) {
  const day = new Date(now)
  day.setHours(0, 0, 0, 0)
  return {
    player: { money: 1000, gold: 20, level: 3, exp: 5, tuNumber: lessons, lastOpenTime: day, lastSaveTime: now },
    pet: {
      ...{ name: '团团', data: rowOf(pets, 1), weight: 5 },
      ...{ feed: 60, mood: 60, cesuo: 50, shower: 25, sleep: 6000 },
      ...{ infoRefreshDate: now, upgradeDate: now, illCheckDate: now, bornDate: now },
    },
    npc: '{}',
    bag: { foods: fridge(0, 1, 2, 3) },
  }
}

/** Each gives a fresh save document for a start at the given time. */
export const saves: Record<string, (now: Date) => object> = {
  home,
  /** The same home, and a pet that has not eaten for a while. */
  hungry: (now) => {
    const save = home(now)
    return { ...save, pet: { ...save.pet, feed: 5 } }
  },
}
