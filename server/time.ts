/**
 * What the game's clock asks for: the moment, in milliseconds since 1970, from which each player's own local time follows;
 * and the date and time here, as "year-month-day hours:minutes:seconds".
 */
export function timeAnswer(now: Date): { now: number; sysTime2: string } {
  const two = (value: number): string => String(value).padStart(2, '0')
  const day = `${now.getFullYear()}-${two(now.getMonth() + 1)}-${two(now.getDate())}`
  const time = `${two(now.getHours())}:${two(now.getMinutes())}:${two(now.getSeconds())}`
  return { now: now.getTime(), sysTime2: `${day} ${time}` }
}
