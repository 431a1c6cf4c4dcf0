import type { Place } from '../../core/Place.ts'
import { now } from '../../data/clock.ts'
import { LocalDataReader } from '../../data/LocalDataReader.ts'
import { loader } from '../../engine/index.ts'
import { lightAt, nightOf } from './light.ts'

/** A place in the light of the hour, and the clear sky that its windows show. */
export function viewOf(place: Place): string[] {
  const hour = now().getHours()
  const { dark, twilight } = lightAt(hour, place)
  const image = LocalDataReader.getInstance().getBgData(place)?.image
  const sky = [hour > 18 || hour < 7 ? 'nightother' : 'sunny', twilight].filter(Boolean)
  const pictures = image ? [image, ...(dark > 0 ? [nightOf(image)] : [])] : []
  return [...pictures, ...sky.map((name) => `mainui/bg/${name}.png`)].filter((path) => loader.sizeOf(path))
}
