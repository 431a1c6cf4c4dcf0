/** What the game's clock asks for: the date and time here, as "year-month-day hours:minutes:seconds". */
export function timeAnswer(now: Date): { sysTime2: string } {
  const two = (value: number): string => String(value).padStart(2, '0')
  const day = `${now.getFullYear()}-${two(now.getMonth() + 1)}-${two(now.getDate())}`
  return { sysTime2: `${day} ${two(now.getHours())}:${two(now.getMinutes())}:${two(now.getSeconds())}` }
}
