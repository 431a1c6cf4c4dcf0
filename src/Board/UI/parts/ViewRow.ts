import { fire } from '../../../core/fire.ts'
import { Box, buildView, ListRow, tweens } from '../../../engine/index.ts'

/** Milliseconds that something takes to go down under the finger, or to come up. */
const pressTime = 20

/** A row that is drawn by a view file. Its view must be loaded before the list is filled. */
export abstract class ViewRow<Data> extends ListRow<Data> {
  /** The body of the row. */
  protected readonly bg: Box

  constructor(view: string) {
    super()
    const root = this.addChild(buildView(`mainui/prefab/${view}.prefab`) ?? new Box())
    this.size(root.width, root.height)
    this.bg = root.find('bg') ?? root
  }

  /** A tap anywhere on the row sounds; `announce` tells which record it shows. */
  protected onTap(announce: (data: Data) => void): void {
    this.bg.on('click', this, () => {
      if (this.dataSource === null) return
      fire('BUTTON_SOUND')
      announce(this.dataSource)
    })
  }

  /** While the finger is on the area, the face is smaller. */
  protected feelPress(area: Box, face = area, rest = face.scaleX, pressed = rest - 0.1): void {
    const scaleTo = (scale: number) => () => void tweens.to(face, { scaleX: scale, scaleY: scale }, pressTime)
    area.on('press', this, scaleTo(pressed))
    area.on('release', this, scaleTo(rest))
    area.on('leave', this, scaleTo(rest))
  }
}
