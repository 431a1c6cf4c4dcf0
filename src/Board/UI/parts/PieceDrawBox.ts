import { fire } from '../../../core/fire.ts'
import type { Signal } from '../../../core/Payloads.ts'
import type { ClothingData } from '../../../data/records.ts'
import { drawPiece } from '../../../data/rules/menus.ts'
import type { Picture } from '../../../engine/index.ts'
import { DrawBox, type DrawPlan } from './DrawBox.ts'
import { WearAtlases } from './wearAtlas.ts'

interface PiecePlan extends DrawPlan<ClothingData> {
  poster: string
  help: Signal
  pool(): ClothingData[]
}

/** The draw of something to wear. */
export abstract class PieceDrawBox extends DrawBox<ClothingData> {
  private readonly atlases = new WearAtlases()
  private pool: ClothingData[] = []

  protected constructor(private readonly piecePlan: PiecePlan) {
    super(piecePlan)
  }

  override Init(): void {
    super.Init()
    this._box.get<Picture>('bgm').skin = this.piecePlan.poster
    this.pool = this.piecePlan.pool()
    this.bindBtn(this._box.get('qm'), this.onQmClick)
  }

  protected draw(): ClothingData | undefined {
    const piece = drawPiece(this.pool)
    if (piece) this.atlases.fetch(piece)
    return piece
  }

  private onQmClick(): void {
    fire('BUTTON_SOUND')
    fire(this.piecePlan.help)
  }

  override onDestroy(): void {
    this.atlases.release()
  }
}
