import { EEvent } from '../../core/EEvent.ts'
import type { WallpaperData } from '../../data/records.ts'
import { setWallpaper } from '../../data/rules/preferences.ts'
import { board, Concern } from './Concern.ts'

/** The paper behind the board, drawn anew for an ad. */
export class Wallpaper extends Concern {
  override InitMainUIListrner(): void {
    this.attend('button', { [EEvent.SETTING_PANEL_WALLPAPER_CLICK]: this.onWallParperClick })
  }

  onWallParperClick(): void {
    board().HideSettingBox()
    this.attend('panel', {
      [EEvent.WALLPAPER_PANEL_CLOSE_CLICK]: this.onWallPaperClose,
      [EEvent.WALLPAPER_PANEL_QM_CLICK]: () => board().InitAndShowWallPaperQm(),
      [EEvent.WALLPAPER_CHANGE]: this.onWallPapaerClick,
    })
    board().InitAndShowWallPaperBox()
  }

  onWallPapaerClick(paper: WallpaperData): void {
    this.onWallPaperClose()
    this.logic.needs.onMenuClose()
    setWallpaper(paper.id)
    board().changeWall(paper)
  }

  onWallPaperClose(): void {
    this.free('panel')
    board().HideWallPaperBox()
  }
}
