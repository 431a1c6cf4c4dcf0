import { settings } from './settings.ts'

/** How the client of the room service connects. Times are in milliseconds. */
export const config = {
  get url(): string {
    return settings().roomService
  },
  reconnectMaxTimes: 5,
  reconnectInterval: 1000,
  resendInterval: 1000,
  resendTimeout: 10000,
} as const
