// What the simulation asks of the layers that are built on it. `src/events/index.ts` hands it down.

import type { PEvent } from '../core/PEvent.ts'
import type { EveryDayTaskDataType } from '../data/records.ts'
import type { requestShare } from '../services/requests.ts'
import type { EventParam } from './Act.ts'
import type { BoardScreen } from './BoardScreen.ts'
import type { EventBase } from './EventBase.ts'

export type EventClass = new (param: EventParam) => EventBase

interface Above {
  /** The open board. */
  board(): BoardScreen
  /** The class of each kind of pet event; kinds without one build nothing. */
  events: Readonly<Partial<Record<PEvent, EventClass>>>
  requestShare: typeof requestShare
  /** Sends messages to a chat, and photos to the album. */
  sharing(): {
    Share(shareTitle: string, shareTag: string | undefined, imageUrl: string): void
    SavePhoto(FilePath: string): void
  }
  /** Counts what the day's tasks ask for. */
  tasks(): { setEveryDayRecord(kind: EveryDayTaskDataType, count: number): void }
  /** Points at the lesson that a challenge asks for, as soon as the school's panel is open. */
  guide(): { TrackingTargetLearn(recordType: string): void }
  /** Brings two players together. */
  rooms(): { InitRoom(): void; JoinRoom(id: string): void }
}

export const above = {} as Readonly<Above>

export function handDown(parts: Partial<Above>): void {
  Object.assign(above, parts)
}
