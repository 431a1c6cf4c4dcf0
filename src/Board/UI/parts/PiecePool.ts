import { type Box, buildView, type Script } from '../../../engine/index.ts'

/** Pieces of a board that come and go all the time: each is a view with its script, and is used again. */
export class PiecePool<Piece extends Script> {
  private readonly spare: Piece[] = []

  /** The view must be loaded. */
  constructor(private readonly view: string) {}

  take(board: Box): Piece {
    const piece = this.spare.pop() ?? (buildView(this.view)?.scripts[0] as Piece)
    board.addChild(piece.owner)
    return piece
  }

  give(piece: Piece): void {
    piece.owner.removeSelf()
    this.spare.push(piece)
  }

  /** The board goes; what lies in the pool would outlast it. */
  destroy(): void {
    for (const { owner } of this.spare.splice(0)) owner.destroy()
  }
}
