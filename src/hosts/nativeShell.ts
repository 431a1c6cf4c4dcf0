import { guarded } from '../engine/faults.ts'
import type { Shell } from './Host.ts'

interface NativeClass {
  call(method: string, parameter: string): void
  callWithBack(answer: (text: string) => void, method: string, parameter: string): void
}

interface NativeClasses {
  createClass(name: string): NativeClass
}

/** The way to the native app around the page, where its runtime offers one. */
export function findShell(phone: 'android' | 'ios' | null): Shell | undefined {
  const classes = (globalThis as { PlatformClass?: NativeClasses }).PlatformClass
  if (!classes || !phone) return undefined
  if (phone === 'android') {
    return {
      call: (method, parameter) => guarded(method, () => classes.createClass('demo.JSBridge').call(method, parameter)),
    }
  }
  return {
    call: (method, parameter) => guarded(method, () => classes.createClass('JSBridge').call(`${method}:`, parameter)),
    savedGame: (done) =>
      guarded('getUserData', () => classes.createClass('JSBridge').callWithBack(done, 'getUserData:', '')),
  }
}
