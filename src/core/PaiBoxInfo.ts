/** One card of the pairs game. Two cards match when their `index` is the same. */
export class PaiBoxInfo {
  constructor(
    /** The card's cell on the board. */
    readonly id: number,
    readonly image: string,
    readonly index: number,
  ) {}
}
