import type { Room, Rooms } from './Host.ts'

interface Member {
  texts: ((text: string) => void)[]
  joins: (() => void)[]
}

/** A stand-in for the room service: hosts that share one can meet in it. */
export class StillRooms implements Rooms {
  /** Who is in each room. */
  readonly rooms = new Map<string, { places: number; members: Set<Member> }>()
  /** Nobody gets through. */
  broken = false
  private opened = 0

  connect(_: unknown, done: (open: boolean) => void): void {
    done(!this.broken)
  }

  create({ players }: { players: number }, _: unknown, done: (room: Room | null) => void): void {
    if (this.broken) {
      done(null)
      return
    }
    const id = `room${++this.opened}`
    this.rooms.set(id, { places: players, members: new Set() })
    done(this.enter(id))
  }

  join(id: string, _: unknown, done: (room: Room | null) => void): void {
    done(this.enter(id))
  }

  private enter(id: string): Room | null {
    const room = this.rooms.get(id)
    if (!room || room.members.size >= room.places) return null
    for (const { joins } of room.members) for (const tell of joins) tell()
    const member: Member = { texts: [], joins: [] }
    room.members.add(member)
    return {
      id,
      send: (text) => {
        for (const { texts } of room.members) for (const tell of texts) tell(text)
      },
      onText: (listener) => void member.texts.push(listener),
      onJoin: (listener) => void member.joins.push(listener),
      leave: () => {
        room.members.delete(member)
        if (room.members.size === 0) this.rooms.delete(id)
      },
    }
  }
}
