import { TargetBoxLogic } from './TargetBoxLogic.ts'

/** The banner of the board: it comes in from the edge of the screen. */
export class BottomTargetBoxLogic extends TargetBoxLogic {
  override Init(): void {
    super.Init()
    this.targetBoxType = 1
  }
}
