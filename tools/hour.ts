/** Lets the game be played at another hour: this process, its server and its browser move to where it is that late. */
export function moveToHour(hour: string | undefined): void {
  if (hour === undefined) return
  const east = ((Number(hour) - new Date().getUTCHours() + 36) % 24) - 12
  // the names of these zones count westwards
  process.env.TZ = `Etc/GMT${east > 0 ? '-' : '+'}${Math.abs(east)}`
}
