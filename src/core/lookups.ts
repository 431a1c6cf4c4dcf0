// What the clock, the reminders and the texts look up in the records and tables, which are built on them. Both hand it
// over when they load.

interface Lookups {
  /** The live player record, absent before the login. */
  player(): { readonly totalOnlineTime: number; readonly push: boolean } | undefined
  /** The text of a key in the current language, "" when there is none. */
  text(key: string): string
}

export const lookups: Readonly<Lookups> = { player: () => undefined, text: () => '' }

export function provide(parts: Partial<Lookups>): void {
  Object.assign(lookups, parts)
}
