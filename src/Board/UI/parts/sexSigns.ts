/** What stands beside the name of a female and of a male. */
export const sexSigns = {
  f: 'mainui/common/xb_woman.png',
  m: 'mainui/common/xb_man.png',
} as const
