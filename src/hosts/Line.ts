interface LineOptions {
  /** Milliseconds without a new byte after which a request is given up and made again. */
  patience?: number
  /** How often something is asked for before it counts as not to be had. */
  attempts?: number
  /** Milliseconds before what failed at once is asked for again. */
  pause?: number
  /** Requests under way at a time: one that has to queue in the browser would look like one without an answer. */
  lanes?: number
}

/** The way to a server over a line that may be thin, lose an answer, or fail for a moment. What is asked first comes first. */
export class Line {
  private readonly options: Required<LineOptions>
  private busy = 0
  private readonly queue: (() => void)[] = []

  constructor(options: LineOptions = {}) {
    this.options = { patience: 10_000, attempts: 3, pause: 1000, lanes: 6, ...options }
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
    }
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
