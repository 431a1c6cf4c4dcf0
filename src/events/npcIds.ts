/** Characters who appear in several stories, by their rows in the npc table. */
export const npcIds = {
  vendor: 0,
  marketKeeper: 5,
  headmistress: 6,
  restaurantKeeper: 7,
  artTeacher: 12,
  fleaMarketKeeper: 14,
  ranger: 16,
  firstPartner: 19,
  postman: 22,
  matchmaker: 25,
  /** Plays ball in the park with every pet. */
  parkRegular: 32,
} as const
