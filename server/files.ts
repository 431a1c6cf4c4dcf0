// Gives the files of the built page: packed where the build packed them, and not again when the browser has them.
import { createHash } from 'node:crypto'
import { createReadStream, readFileSync, type Stats, statSync } from 'node:fs'
import type { IncomingMessage, OutgoingHttpHeaders, ServerResponse } from 'node:http'
import { extname, join, normalize, sep } from 'node:path'
import { pipeline } from 'node:stream'

export const types: Readonly<Record<string, string>> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.jpg': 'image/jpeg',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
}

/** What the build laid beside a file, smallest first, by the name that browsers have for the packing. */
const packings = { br: '.br', gzip: '.gz' } as const

/** Answers whether there is such a file. `policy` tells what a page of this text may do. */
export function sendFile(
  request: IncomingMessage,
  response: ServerResponse,
  folder: string,
  path: string,
  policy: (page: string) => string,
): boolean {
  const file = normalize(join(folder, path.endsWith('/') ? `${path}index.html` : path))
  const found = file.startsWith(folder + sep) ? look(file) : null
  if (!found) return false
  const [sent, stats, packing] = packed(request, file) ?? [file, found]
  const headers: OutgoingHttpHeaders = {
    'content-type': types[extname(file)] ?? 'application/octet-stream',
    // what has a hash in its name never changes; the browser asks whether the rest has
    'cache-control': path.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache',
    // of what is really sent: a new page and its packed copies do not come in the same moment
    etag: `W/"${stats.size.toString(36)}-${Math.round(stats.mtimeMs).toString(36)}"`,
    vary: 'accept-encoding',
    ...(packing && { 'content-encoding': packing }),
    ...(extname(file) === '.html' && { 'content-security-policy': policy(readFileSync(file, 'utf8')) }),
  }
  if (request.headers['if-none-match'] === headers.etag) response.writeHead(304, headers).end()
  else send(request, response, sent, { ...headers, 'content-length': stats.size })
  return true
}

/** The smallest copy that the browser can unpack. */
function packed(request: IncomingMessage, file: string): [file: string, stats: Stats, packing: string] | null {
  const accepted = String(request.headers['accept-encoding'] ?? '').split(/[\s,;]+/)
  for (const [name, ending] of Object.entries(packings)) {
    const stats = accepted.includes(name) && look(file + ending)
    if (stats) return [file + ending, stats, name]
  }
  return null
}

function send(request: IncomingMessage, response: ServerResponse, file: string, headers: OutgoingHttpHeaders): void {
  response.writeHead(200, headers)
  if (request.method === 'HEAD') response.end()
  // a visitor who leaves half-way must not keep the file open
  else pipeline(createReadStream(file), response, () => {})
}

/** Null for whatever is no file, names included that no file can have. */
function look(file: string): Stats | null {
  try {
    const found = statSync(file)
    return found.isFile() ? found : null
  } catch {
    return null
  }
}

/** The other servers that the game is told to talk to. */
export const addressesIn = (settings: object): string[] => [
  ...new Set(Object.values(settings).flatMap((value) => /^(?:https?|wss?):\/\/[\w.:[\]-]+/.exec(String(value)) ?? [])),
]

/**
 * Nothing but the page's own program runs, and it talks to nobody but this server and the given addresses. The page's own
 * `<style>` is known by its hash.
 */
export function contentPolicy(page: string, addresses: readonly string[]): string {
  const styles = [...page.matchAll(/<style>(.*?)<\/style>/gs)].map(
    ([, text = '']) => `'sha256-${createHash('sha256').update(text).digest('base64')}'`,
  )
  return [
    "default-src 'none'",
    "script-src 'self'",
    ['connect-src', "'self'", ...addresses].join(' '),
    "img-src 'self' data: blob:",
    "font-src 'self'",
    "manifest-src 'self'",
    "media-src 'self' blob:",
    ['style-src', "'self'", ...styles].join(' '),
    "base-uri 'none'",
  ].join('; ')
}
