/** Pictures of the currencies, by the fields in which tables and records keep amounts of them. */
export const currencies = {
  money: 'mainui/common/hb_gold.png',
  gold: 'mainui/common/hb_jewel.png',
} as const
