import { timeline } from './animation/index.ts'
import { endRun } from './core/run.ts'
import {
  clearFaults,
  type FileMap,
  type FontMetrics,
  loader,
  openScene,
  openScenes,
  setTimelines,
  stage,
} from './engine/index.ts'
import { setRankingChannel } from './engine/nodes/RankingViewer.ts'
import { setFontMetrics } from './engine/text.ts'
import { GameConfig } from './GameConfig.ts'
import type { Host } from './hosts/Host.ts'
import { host, setHost } from './hosts/index.ts'

/** Starts the game in its surroundings: from the first file to the open start scene. */
export class Main {
  constructor(surroundings: Host) {
    setHost(surroundings)
    loader.setFiles(surroundings.files)
    setTimelines(timeline)
    const { ranking, screen } = surroundings
    if (ranking)
      setRankingChannel(
        (message) => ranking.post(message),
        () => screen.width / stage.width,
      )
    surroundings.screen.onResize(() => this.onResize())
    this.onResize()
    // a start without one of these files is a poorer one, not none
    loader.load(['version.json', 'fileconfig.json', 'font/game.json'], { caller: this, complete: this.onConfigLoaded })
  }

  private onConfigLoaded(): void {
    const map = loader.get<FileMap>('fileconfig.json')
    if (map) loader.setMap(map)
    const font = loader.get<FontMetrics>('font/game.json')
    if (font) setFontMetrics(font)
    openScene(`${GameConfig.sceneRoot}${GameConfig.startScene}`)
  }

  /** The width stays; the height follows the screen. */
  private onResize(): void {
    const { width, height } = host().screen
    if (width > 0 && height > 0) stage.resize(width, height)
    for (const scene of openScenes()) scene.size(stage.width, stage.height)
  }
}

/** Ends the run that `Main` began, so that another can start in the same process. */
export function closeGame(): void {
  stage.reset()
  setRankingChannel(null)
  endRun()
  clearFaults()
}
