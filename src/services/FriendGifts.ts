import { inFrame } from '../core/answers.ts'
import { instanceOf } from '../core/run.ts'
import { EggData } from '../data/EggData.ts'
import { setGiftsTaken } from '../data/rules/contacts.ts'
import { host } from '../hosts/index.ts'

/** The gifts are counted under this key of the player's storage. */
const key = '1'

/**
 * The gifts that friends on WeChat have sent. The host counts them, and the game pays them out: what it has paid stands in
 * the save until the host has taken it off its count, so that nothing is paid twice.
 */
export class FriendGifts {
  static getInstance(): FriendGifts {
    return instanceOf(FriendGifts)
  }

  /** Answers what the host says of the gifts that wait, for `countOf`; null when that cannot be had. */
  read(done: (reply: unknown) => void): void {
    this.settle(() => this.ask('getUserInteractiveStorage', {}, done))
  }

  /** All gifts of the last answer were paid out. */
  take(): void {
    setGiftsTaken(true)
    this.settle()
  }

  private settle(done?: () => void): void {
    if (!EggData.playerInfo.giftsTaken) {
      done?.()
      return
    }
    this.ask('setUserInteractiveData', { count: 0 }, (result) => {
      if (result === null) return
      setGiftsTaken(false)
      done?.()
    })
  }

  /** The functions see the count only through a reference, which tells how it stood when it was made. */
  private ask(name: string, data: object, done: (result: unknown) => void): void {
    const { cloud } = host()
    cloud?.interactive?.(
      [key],
      inFrame((userInteractive) => {
        if (userInteractive === null) done(null)
        else cloud.call(name, { ...data, userInteractive }, inFrame(done))
      }),
    )
  }
}

interface GiftCountReply {
  result?: { userInteractive?: { data?: { kv_list?: readonly { key: string; value: string }[] } } }
}

export function countOf(reply: unknown): number {
  const waiting = (reply as GiftCountReply | null)?.result?.userInteractive?.data?.kv_list?.[0]
  return Math.max(Number.parseInt(waiting?.value ?? '', 10) || 0, 0)
}
