import type { Client, Room as Connection } from 'colyseus.js'
import type { Room, Rooms } from '../Host.ts'

/** How often, and how many milliseconds apart, a broken connection is mended. */
type Patience = Pick<Parameters<Rooms['connect']>[0], 'reconnectMaxTimes' | 'reconnectInterval'>

/** A room that the player is in. Who loses the connection comes back to the same place. */
export class Meeting implements Room {
  readonly id: string
  private connection!: Connection
  private left = false
  private readonly texts: ((text: string) => void)[] = []
  private readonly joins: (() => void)[] = []

  constructor(
    connection: Connection,
    private readonly client: Client,
    private readonly patience: Patience,
  ) {
    this.id = connection.roomId
    this.hear(connection)
  }

  send(text: string): void {
    this.connection.send('text', text)
  }

  onText(listener: (text: string) => void): void {
    this.texts.push(listener)
  }

  onJoin(listener: () => void): void {
    this.joins.push(listener)
  }

  leave(): void {
    this.left = true
    // one that is broken has been left already
    this.connection.leave().catch(() => {})
  }

  private hear(connection: Connection): void {
    this.connection = connection
    const { reconnectionToken } = connection
    connection.onMessage('text', (text: string) => {
      for (const tell of this.texts) tell(text)
    })
    connection.onMessage('join', () => {
      for (const tell of this.joins) tell()
    })
    connection.onLeave(() => this.comeBack(reconnectionToken, this.patience.reconnectMaxTimes))
  }

  private comeBack(token: string, left: number): void {
    if (this.left || left === 0) return
    setTimeout(() => {
      if (this.left) return
      this.client.reconnect(token).then(
        (connection) => {
          this.hear(connection)
          if (this.left) this.leave()
        },
        () => this.comeBack(token, left - 1),
      )
    }, this.patience.reconnectInterval)
  }
}
