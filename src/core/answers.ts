import { guarded } from '../engine/faults.ts'
import { stage } from '../engine/index.ts'
import { onRunEnd } from './run.ts'

let waiting: (() => void)[] = []

/**
 * Makes of a callback one that a host may call at any moment, inside the request or between two frames: the callback
 * runs at the start of the next frame. One that belongs to a run that is over never does.
 */
export function inFrame<Values extends unknown[]>(callback: (...values: Values) => void): (...values: Values) => void {
  const queue = waiting
  return (...values) => {
    queue.push(() => callback(...values))
  }
}

stage.beforeFrame.add(() => {
  for (const answer of waiting.splice(0)) guarded('answer of the host', answer)
})

onRunEnd(() => {
  waiting = []
})
