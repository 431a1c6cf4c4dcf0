interface LineOptions {
  /** Milliseconds without a new byte after which a request is given up and made again. */
  patience?: number
  /** How often something is asked for before it counts as not to be had. */
  attempts?: number
  /** Milliseconds before what failed at once is asked for again. */
  pause?: number
  /**
   * Requests under way at a time. Many would share a thin line, so that nothing is ready before everything is; and one that
   * queues in the browser would look like one without an answer.
   */
  lanes?: number
}

/** The way to a server over a line that may be thin, lose an answer, or fail for a moment. What is asked first comes first. */
export class Line {
  private readonly options: Required<LineOptions>
  private busy = 0
  private readonly queue: (() => void)[] = []
  private readonly resting: (() => void)[] = []

  constructor(options: LineOptions = {}) {
    this.options = { patience: 10_000, attempts: 2, pause: 1000, lanes: 3, ...options }
  }

  /** What lies at an address; null when there is nothing, or when it cannot be had. */
  async get(address: URL | string): Promise<Blob | null> {
    if (this.busy >= this.options.lanes) await new Promise<void>((free) => this.queue.push(free))
    else this.busy++
    try {
      return await this.ask(address)
    } finally {
      const next = this.queue.shift()
      if (next) next()
      else this.busy--
      if (this.busy === 0) this.rest()
    }
  }

  /** Settles when nothing is under way: what is large and can wait begins then. */
  async free(): Promise<void> {
    if (this.busy > 0) await new Promise<void>((rest) => this.resting.push(rest))
  }

  /** Often one thing leads to the next, so that a moment without any means nothing yet. */
  private rest(): void {
    setTimeout(() => {
      if (this.busy > 0) return
      for (const tell of this.resting.splice(0)) tell()
    }, this.options.pause)
  }

  private async ask(address: URL | string): Promise<Blob | null> {
    for (let left = this.options.attempts; left > 0; left--) {
      try {
        return await this.read(address)
      } catch {
        if (left > 1) await new Promise((ready) => setTimeout(ready, this.options.pause))
      }
    }
    return null
  }

  /** Throws when another attempt may help. */
  private async read(address: URL | string): Promise<Blob | null> {
    const giveUp = new AbortController()
    let timer: ReturnType<typeof setTimeout> | undefined
    const wait = () => {
      clearTimeout(timer)
      timer = setTimeout(() => giveUp.abort(), this.options.patience)
    }
    wait()
    try {
      const answer = await fetch(address, { signal: giveUp.signal })
      if (answer.status >= 500) throw new Error(`the server says ${answer.status}`)
      if (!answer.ok || !answer.body) return null
      const parts: Uint8Array<ArrayBuffer>[] = []
      const body = answer.body.getReader()
      for (let part = await body.read(); !part.done; part = await body.read()) {
        wait()
        parts.push(part.value)
      }
      return new Blob(parts)
    } finally {
      clearTimeout(timer)
    }
  }
}
