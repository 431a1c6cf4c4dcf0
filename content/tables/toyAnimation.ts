import { animationRows } from './animation.ts'

// The places are those where the timelines begin, so that nothing jumps when they start.
export default animationRows(
  '',
  `
0 0: ToyPlaceToy ToyPlaceFood
200 550: Ball
324 500: ToyMarryRingYes ToyMarryRingFall
375 20: GundongEnter
375 375: LikeToy
375 530: ToyEggBorn
375 550: UnlikeToy
375 580: ToyEgg
620 500: ToyMarryRing ToyMarryRingThrow
1020 600: ToyMarryCarRoad
1220 620: ToyMarryCar
`,
)
