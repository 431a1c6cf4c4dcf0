import { type AtlasDocument, designWidth, loader, stage } from '../src/engine/index.ts'
import type { EngineFiles, ImageSource } from '../src/engine/Loader.ts'
import { FriendRankView } from './FriendRankView.ts'
import { OpenDataConfig } from './OpenDataConfig.ts'
import type { OpenDataHost, OpenDataMessage, ShareCard } from './OpenDataHost.ts'
import { Painter } from './Painter.ts'
import { surroundings } from './surroundings.ts'

const atlasPath = 'res/atlas/ui.atlas'

export interface CanvasHost {
  canvas: HTMLCanvasElement
  /** Absent where somebody only looks at how the canvas is drawn. */
  openData: OpenDataHost | null
  readImage(path: string, done: (image: ImageSource | null) => void): void
  /** The atlas, where nobody hands it over. */
  readAtlas?(done: (atlas: AtlasDocument) => void): void
  /** Calls for every frame. */
  onFrame(step: (milliseconds: number) => void): void
}

/**
 * Starts the ranking. The host runs it apart from the game, which sends the pictures' places first, and then where the
 * canvas is shown on the screen and what is to stand on it.
 */
export class OpenDataMain {
  private readonly painter: Painter
  private atlas: AtlasDocument | null = null
  private place: Place | null = null

  constructor(private readonly host: CanvasHost) {
    surroundings.host = host.openData
    this.painter = new Painter(host.canvas.getContext('2d') as CanvasRenderingContext2D)
    const files: EngineFiles = {
      readText: (path, done) => done(path === atlasPath ? JSON.stringify(this.atlas) : null),
      readImage: (path, done) => host.readImage(path, done),
    }
    loader.setFiles(files)
    host.onFrame((milliseconds) => this.step(milliseconds))
    host.openData?.onMessage((message) => this.onMessage(message))
    if (!host.openData) host.readAtlas?.((atlas) => this.begin(atlas))
  }

  /** A finger on the screen, in pixels. */
  touch(kind: 'press' | 'move' | 'release', x: number, y: number): void {
    const point = this.place && toCanvas(this.place, x, y)
    if (point) stage.touches[kind](point.x * unit, point.y * unit)
  }

  private onMessage(message: OpenDataMessage): void {
    if (message.type === 'changeMatrix') this.place = message as unknown as Place
    if (message.url !== atlasPath || this.atlas) return
    Object.assign(surroundings.card, message.card as Partial<ShareCard>)
    this.begin(message.atlas as AtlasDocument)
  }

  private begin(atlas: AtlasDocument): void {
    this.atlas = atlas
    loader.setMap({
      atlas: Object.fromEntries(Object.keys(atlas.pictures).map((name) => [name, atlasPath])),
      sizes: {},
    })
    loader.load(atlasPath, { caller: this, complete: this.open })
  }

  private open(): void {
    const view = new FriendRankView()
    stage.addChild(view.scale(unit))
    view.init()
  }

  private step(milliseconds: number): void {
    stage.step(milliseconds)
    this.painter.draw(stage, this.host.canvas.width / designWidth)
  }
}

/** Stage units in one of the canvas's own. */
const unit = designWidth / OpenDataConfig.width

/** Where the game shows the canvas, in screen pixels. */
export interface Place {
  a: number
  d: number
  tx: number
  ty: number
  w: number
}

/** What a finger on the screen touches of the canvas, which is as wide as its viewer. */
export function toCanvas({ a, d, tx, ty, w }: Place, x: number, y: number): { x: number; y: number } {
  const scale = OpenDataConfig.width / w
  return { x: ((x - tx) / a) * scale, y: ((y - ty) / d) * scale }
}
