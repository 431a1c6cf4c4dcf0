import { coats, composed, partId } from './pet.ts'

export interface BodyColorRow {
  bodytype: 'head' | 'body' | 'back'
  /** The same part in every coat, by colour index. */
  mianbodyid: number[]
  /** The kind whose tastes come with the part. */
  petid: number
  /** Clothes that belong to a body, or -1. */
  bindcloth: number
}

export default (['head', 'body', 'back'] as const).flatMap((bodytype) =>
  Object.keys(composed).map(
    (kind): BodyColorRow => ({
      bodytype,
      mianbodyid: coats.map((coat) => partId(Number(kind), bodytype, coat)),
      petid: Number(kind),
      bindcloth: -1,
    }),
  ),
)
