// Tells the game how many gifts wait for the player.
import cloud from 'wx-server-sdk'
import { report } from './giftCount.ts'
import { countIn, type Interactive, read, setReported } from './gifts.ts'

export async function main(event: { userInteractive?: Interactive }) {
  const userInteractive = await read(event.userInteractive)
  const { reported } = report({ count: countIn(userInteractive), reported: 0 })
  await setReported(cloud.getWXContext().OPENID, reported)
  return { userInteractive }
}
