// What the events pay that have no rule of their own for it, and how many minutes everything takes with walks and talks.

export const pays = {
  letter: 125,
  parkActivity: 50,
  neighbour: 25,
  chest: { coins: 125, jewels: 3 },
  photo: 5,
  dropping: 3,
  /** Paid by the player: all the sleep that the pet lacks, and the search for one that has run away. */
  refresh: 5,
  cleanHome: 1,
  /** Two of three digs go well. A very good one brings a find to be appraised, some times a day. */
  dig: 15,
  pairs: 15,
  /** A round of somebody who is neither good nor bad at it. */
  pianoOrMerge: 30,
  trip: { experience: 1, mood: 10 },
  toy: { liked: 15, other: 10 },
  teacher: (points: number) => (points >= 10 ? 300 : points >= 7 ? 200 : points >= 4 ? 100 : 0),
  /** Cards that the player has already. */
  repeated: { thing: 2, clothes: 5, fits: 15 },
  /** The sooner a guest has come, the better: seconds that the feed lasts, and what it is worth. */
  guest: {
    35: (seconds: number) => (300 * (10800 - seconds)) / 10200,
    34: (seconds: number) => (120 * (3600 - seconds)) / 3000,
    55: (seconds: number) => (50 * (1800 - seconds)) / 1200,
  } as Readonly<Record<number, (seconds: number) => number>>,
}

export const minutes = {
  'daily question': 0.6,
  'daily tasks': 0.1,
  'online rewards': 0.1,
  'supply station': 0.2,
  neighbours: 0.5,
  letter: 0.6,
  'shared photo': 0.6,
  medicine: 0.6,
  toilet: 0.4,
  bath: 0.6,
  cleaning: 0.5,
  meal: 0.4,
  'toy at home': 0.7,
  'small game': 3,
  'treasure dig': 1.5,
  appraisal: 1,
  'pairs game': 3,
  park: 1,
  'back garden': 0.6,
  farm: 1,
  plaza: 1.2,
  teacher: 1,
  lesson: 1,
  trip: 1.2,
  club: 2,
  shopping: 1,
  shares: 1,
  draw: 0.6,
  'new look': 0.5,
  work: 0.5,
  'waking up': 0.1,
  growing: 0.5,
  wedding: 1.5,
  'new egg': 0.5,
} as const

export type DeedName = keyof typeof minutes
