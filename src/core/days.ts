/** Whether two moments lie on one calendar day of the device's zone. Every once-a-day rule asks this. */
export function sameDay(a: Date, b: Date): boolean {
  return a.getFullYear() === b.getFullYear() && a.getMonth() === b.getMonth() && a.getDate() === b.getDate()
}
