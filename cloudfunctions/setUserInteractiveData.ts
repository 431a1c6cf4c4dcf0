// Takes the gifts off the host's count that the game was told of and has paid out.
import cloud from 'wx-server-sdk'
import { settle } from './giftCount.ts'
import { countIn, type Interactive, key, read, reportedTo, setReported } from './gifts.ts'

export async function main({ userInteractive }: { userInteractive?: Interactive }) {
  const player = cloud.getWXContext().OPENID
  const before = { count: countIn(await read(userInteractive)), reported: await reportedTo(player) }
  const after = settle(before)
  // first, so that a call that breaks off here takes nothing off twice
  await setReported(player, after.reported)
  try {
    await cloud.openapi.storage.setUserInteractiveData({ openid: player, kvList: [{ key, value: after.count }] })
  } catch (error) {
    await setReported(player, before.reported)
    throw error
  }
  return { count: after.count }
}
