// The device's own time. The game lives by the game clock (`UtilManager.getNow`); this is for what has to be measured
// on the device. Tests put a clock of theirs in its place.

let read: () => number = Date.now

export function deviceNow(): Date {
  return new Date(read())
}

/** Takes the milliseconds since 1970 from another source, or from the device again. */
export function setDeviceClock(source: () => number = Date.now): void {
  read = source
}
