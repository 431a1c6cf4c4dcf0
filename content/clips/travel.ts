// Cars and planes.
import type { ClipDocument } from '../../src/engine/formats.ts'
import { clip, prop } from './kit.ts'

export const clips: Record<string, ClipDocument> = {
  // the travel car's wheel fills a square of 100 from its corner; the smoke comes out at its origin
  'mainui2/ImageAnimation/travelCarl.ani': clip(18, [prop('backg/bgcarl.png', 50, 50).spin(18, -1)]),
  'mainui2/ImageAnimation/travelCarQ.ani': clip(24, [
    [0, 8, 16].map((at) =>
      prop('backg/carq.png', 10, 6, 0.8)
        .at(at)
        .appear()
        .is({ scale: 0.2 })
        .to(8, { x: 60, y: -14, scale: 0.9, alpha: 0 }),
    ),
  ]),
  // the pedlar's cart: a wheel around its axle
  'mainui2/ImageAnimation/OutCarl.ani': clip(18, [prop('backg/bgcarl.png', 0, 0, 0.54).spin(18, -1)]),
  'mainui2/ImageAnimation/travelFlight1.ani': clip(
    84,
    [
      prop('backg/flight.png', 1080, 330)
        .is({ rotation: 4 })
        .to(28, { x: 620, y: 250, rotation: 0 }, 'sineOut')
        .to(20, { x: 340, y: 280, rotation: -2 })
        .to(34, { x: -340, y: 180, rotation: 5 }, 'backIn'),
    ],
    { 83: 'flightFinish' },
  ),
}
