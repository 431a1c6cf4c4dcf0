import cloud from 'wx-server-sdk'

cloud.init({ env: cloud.DYNAMIC_CURRENT_ENV })

/** Friends' gifts are counted under this key of the player's storage. */
export const key = '1'

/** What the host puts in the place of the reference that came with the call. */
export interface Interactive {
  errCode?: number
  data?: { kv_list?: { key: string; value: string | number }[] }
}

/** The gifts that the host counts now. Throws when the reference is too old. */
export function countIn(told: Interactive | undefined): number {
  if (!told?.data) throw new Error(`the player's storage cannot be read: ${told?.errCode}`)
  const pair = told.data.kv_list?.find((each) => each.key === key)
  return Math.max(Number.parseInt(String(pair?.value), 10) || 0, 0)
}

const accounts = () => cloud.database().collection('gifts')

/** How many the game was told last and may have paid out. */
export async function reportedTo(player: string): Promise<number> {
  const { data } = await accounts().where({ _id: player }).get()
  return Number(data[0]?.reported) || 0
}

export const setReported = (player: string, reported: number) => accounts().doc(player).set({ data: { reported } })
