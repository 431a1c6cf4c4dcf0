import { now } from '../../data/clock.ts'

/** Whole seconds until a moment; none when it has come. */
export function secondsUntil(moment: number): number | null {
  const left = moment - now().getTime()
  return left > 0 ? Math.round(left / 1000) : null
}

const two = (value: number) => String(value).padStart(2, '0')

/** "03:09" */
export const minutesText = (seconds: number): string => `${two(Math.floor(seconds / 60) % 60)}:${two(seconds % 60)}`

/** "5:03:09", with as many digits for the hours as are wanted. */
export function clockText(seconds: number, hourDigits: 1 | 2): string {
  const hours = String(Math.floor(seconds / 3600)).padStart(hourDigits, '0')
  return `${hours}:${minutesText(seconds)}`
}
