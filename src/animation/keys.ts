/** Registered names of timelines by the values of their keys; keys without a timeline are left out. */
export type TimelineMap = Readonly<Record<string, string>>

export function timelineMap(timelines: Iterable<readonly [value: string, timeline: string]>): TimelineMap {
  const known = [...timelines].filter(([, timeline]) => timeline !== '')
  return Object.fromEntries(known.map(([value, timeline]) => [value, registered(timeline)]))
}

/** "npc.NpcEnterUI" is registered as "ui.animation.npc.NpcEnterUI". */
export function registered(timeline: string): string {
  return `ui.animation.${timeline}`
}
