import { onRunEnd } from './run.ts'

/** The id of the player's document in the host's cloud, once it is known. */
export const global: { recordId?: string } = {}

onRunEnd(() => {
  delete global.recordId
})
