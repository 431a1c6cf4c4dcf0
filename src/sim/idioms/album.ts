import { DataManager } from '../../data/DataManager.ts'
import type { PhotoData } from '../../data/records.ts'
import type { Method } from '../../engine/index.ts'
import type { Act } from '../Act.ts'
import { above } from '../above.ts'

/** The first time that a meal or a toy completes a photo of the album, the player sees it there. Then the act goes on. */
export function discoverPhoto(act: Act, photo: PhotoData | null, then: Method): void {
  const data = DataManager.getInstance()
  if (!photo || data.IsFinishAward(photo.id)) {
    then.call(act)
    return
  }
  const board = above.board()
  data.setFinishAward(photo)
  act.once('NEW_EVENT_BOX_HIDE', () => {
    act.hold('album', () => board.CloseAwardBox())
    act.once('CLOSE_AWARD_BOX_CLICK', () => {
      act.free('album')
      then.call(act)
    })
    board.InitAndShowAwardBox(photo)
  })
  board.InitAndShowNewEventBox(photo)
}
