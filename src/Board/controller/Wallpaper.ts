import { EEvent } from '../../core/EEvent.ts'
import { EggData } from '../../data/EggData.ts'
import type { WallpaperData } from '../../data/records.ts'
import { board, Concern, data } from './Concern.ts'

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
    EggData.playerInfo.upNdownPaper = paper.id
    data().SetChange()
    board().changeWall(paper)
  }

  onWallPaperClose(): void {
    this.free('panel')
    board().HideWallPaperBox()
  }
}
