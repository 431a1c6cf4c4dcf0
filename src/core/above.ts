// What the vocabulary needs of the records and tables that are built on it. They hand it down when they load.

interface Above {
  /** The live player record, absent before the login. */
  player(): { readonly totalOnlineTime: number; readonly push: boolean } | undefined
  /** The text of a key in the current language, "" when there is none. */
  text(key: string): string
}

export const above: Readonly<Above> = { player: () => undefined, text: () => '' }

export function handDown(parts: Partial<Above>): void {
  Object.assign(above, parts)
}
