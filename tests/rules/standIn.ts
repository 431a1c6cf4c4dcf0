/** A value that says something by itself. */
const plain = (value: unknown): string[] =>
  ['string', 'number', 'boolean'].includes(typeof value) ? [String(value)] : []

/** Stands for a manager or the board. It has some parts of its own, and writes down everything else that it is asked for. */
export function standIn(name: string, write: (line: string) => void, parts: object = {}, tell = plain): never {
  const note =
    (method: string) =>
    (...values: unknown[]): void => {
      write([`${name}.${method}`, ...values.flatMap(tell)].join(' '))
    }
  return new Proxy(parts, { get: (known, key) => Reflect.get(known, key) ?? note(String(key)) }) as never
}
