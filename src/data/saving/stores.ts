// Where the save document lies, one way a host.

import { inFrame } from '../../core/answers.ts'
import { Constant } from '../../core/Constant.ts'
import { global } from '../../core/global.ts'
import { UtilManager } from '../../core/UtilManager.ts'
import { parseJson } from '../../engine/index.ts'
import { timers } from '../../engine/runtime.ts'
import type { Cloud, CloudDocument } from '../../hosts/Host.ts'
import { host } from '../../hosts/index.ts'
import { isRecord } from '../stored.ts'
import { readCut } from './readCut.ts'
import { recall, store } from './storage.ts'

/** The player's whole game: three records, and the friendships as a JSON text. */
export interface SaveDocument {
  /** Of this form, see `steps.ts`. It comes first, so that a cut text still tells it. */
  version: number
  player: object
  pet: object
  npc: string
  bag: object
}

export interface Found {
  /** What can be read of the document. Absent for a new player. */
  document?: Readonly<Record<string, unknown>>
  /** Something lies there that cannot be read as a whole. */
  damaged?: boolean
  /** The text that lies there. */
  text?: string
}

export interface Store {
  /** Milliseconds between two looks for unsaved changes. */
  readonly pace: number
  /** Null when it cannot be had now. */
  read(done: (found: Found | null) => void): void
  write(document: SaveDocument, done: (stored: boolean) => void): void
  /** Somebody else has stored a game since this one was read or written. */
  isOvertaken?(): boolean
}

/** Browsers and the QQ host keep it in their local storage. */
export class LocalStore implements Store {
  readonly pace = 500
  /** What lay there when this page last read or wrote it. */
  private known: string | null = null

  read(done: (found: Found | null) => void): void {
    const text = recall(Constant.LOCALDATA)
    this.known = text
    done(text === null ? {} : { text, ...readText(text) })
  }

  write(data: SaveDocument, done: (stored: boolean) => void): void {
    const text = JSON.stringify({ data })
    const stored = store(Constant.LOCALDATA, text)
    if (stored) this.known = text
    done(stored)
  }

  isOvertaken(): boolean {
    const text = recall(Constant.LOCALDATA)
    return text !== null && text !== this.known
  }
}

function readText(text: string): Found {
  const whole = parseJson(text)
  const read = whole ?? readCut(text)
  const document = isRecord(read) && isRecord(read.data) ? read.data : undefined
  return document ? { document, damaged: whole === undefined } : { damaged: true }
}

const COLLECTION = 'user'

/** On the WeChat host it is the player's own document in the cloud. */
export class CloudStore implements Store {
  readonly pace = 15000
  /** An add went wrong, but the document may be there all the same. */
  private mayExist = false

  constructor(private readonly cloud: Cloud) {}

  read(done: (found: Found | null) => void): void {
    this.readAll((documents) => done(documents && this.choose(documents)))
  }

  /** Earlier failures can have left documents without a game in them: one of these is filled, none is added beside it. */
  private choose(documents: readonly CloudDocument[]): Found {
    const document = documents.find((each) => isRecord(each.player))
    global.recordId = (document ?? documents.find((each) => each.player === undefined || each.player === null))?._id
    if (document) return { document }
    return { damaged: documents.length > 0 && !global.recordId }
  }

  write(document: SaveDocument, done: (stored: boolean) => void): void {
    const id = global.recordId
    if (id)
      ask<boolean>(
        (answer) => this.cloud.update(COLLECTION, id, document, answer),
        (stored) => done(stored === true),
      )
    else if (this.mayExist) this.findAdded(document, done)
    else this.add(document, done)
  }

  private add(document: SaveDocument, done: (stored: boolean) => void): void {
    ask<string>(
      (answer) => this.cloud.add(COLLECTION, document, answer),
      (id) => {
        if (id) global.recordId = id
        this.mayExist = !id
        done(id !== null)
      },
    )
  }

  private findAdded(document: SaveDocument, done: (stored: boolean) => void): void {
    this.readAll((documents) => {
      if (!documents) {
        done(false)
        return
      }
      this.mayExist = false
      this.choose(documents)
      this.write(document, done)
    })
  }

  private readAll(done: (documents: readonly CloudDocument[] | null) => void): void {
    ask<readonly CloudDocument[]>((answer) => this.cloud.read(COLLECTION, answer), done)
  }
}

/** Milliseconds after which an answer counts as a failure. */
const PATIENCE = 15000

/** Asks the cloud, which may never answer; what comes too late is not heard. */
function ask<T>(request: (answer: (value: T | null) => void) => void, done: (value: T | null) => void): void {
  const question = {}
  let open = true
  const answer = (value: T | null) => {
    if (!open) return
    open = false
    timers.clearAll(question)
    done(value)
  }
  timers.once(PATIENCE, question, answer, [null])
  request(inFrame(answer))
}

/** Whether the phone app keeps the accounts, and the games with them. */
export const isKeptByShell = (): boolean =>
  Constant.IsBuildForOtherTest && host().phone === 'ios' && host().shell !== undefined

/** On iOS the phone app keeps it with the player's account. It is asked for, and handed over, on the bus. */
export class ShellStore implements Store {
  readonly pace = 15000

  read(): void {}

  write(data: SaveDocument, done: (stored: boolean) => void): void {
    UtilManager.getInstance().DeviceCallSaveData({ data })
    done(true)
  }
}
