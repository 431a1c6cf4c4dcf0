import { FriendGiftItem } from './rows/FriendGiftItem.ts'
import { InviteFriendItem } from './rows/InviteFriendItem.ts'
import { NearbyRankItem } from './rows/NearbyRankItem.ts'
import { TotalRankItem } from './rows/TotalRankItem.ts'

/** Settings of the canvas, and the classes of its lists' rows. */
export const OpenDataConfig = {
  width: 600,
  height: 580,
  scaleMode: 'fixedwidth',
  screenMode: 'none',
  alignV: 'top',
  alignH: 'left',
  rows: {
    'view/LineItem': FriendGiftItem,
    'view/RankItem': TotalRankItem,
    'view/bigItem': NearbyRankItem,
    'view/InviteItem': InviteFriendItem,
  },
} as const
