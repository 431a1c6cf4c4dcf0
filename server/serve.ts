import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs'
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import { extname, join, normalize, sep } from 'node:path'
import { gzipSync } from 'node:zlib'
import { settingsFromEnvironment } from '../src/core/settings.ts'
import { timeAnswer } from './time.ts'

const types: Record<string, string> = {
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

export interface ServeOptions {
  /** The folder that holds the built page. */
  folder: string
  /** 0 takes any free port. */
  port: number
  now?: () => Date
}

/** Serves the page, its settings and the time. Rejects when the port cannot be had. */
export function serve({ folder, port, now = () => new Date() }: ServeOptions): Promise<Server> {
  const server = createServer((request, response) => {
    if (request.method !== 'GET' && request.method !== 'HEAD') {
      response.writeHead(405).end()
      return
    }
    const path = pathOf(request)
    try {
      if (path === '/time') sendJson(response, timeAnswer(now()))
      else if (path === '/settings.json') sendJson(response, readSettings(folder))
      else sendFile(request, response, folder, path)
    } catch (error) {
      // settings that cannot be read, or a file that a new build has just taken away
      console.error(`${path}: ${error}`)
      response.writeHead(500, { 'content-type': 'text/plain' }).end('failed')
    }
  })
  return new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, () => resolve(server))
  })
}

function pathOf(request: IncomingMessage): string | null {
  try {
    return decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname)
  } catch {
    return null
  }
}

/** Settings of this deployment: a file beside the server's start, then the environment. */
function readSettings(folder: string): object {
  const file = process.env.SATIWO_SETTINGS ?? join(folder, 'settings.json')
  const written = existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as object) : {}
  return { ...written, ...settingsFromEnvironment(process.env) }
}

function sendJson(response: ServerResponse, value: object): void {
  response.writeHead(200, { 'content-type': types['.json'], 'cache-control': 'no-store' })
  response.end(JSON.stringify(value))
}

function sendFile(request: IncomingMessage, response: ServerResponse, folder: string, path: string | null): void {
  const file = path && normalize(join(folder, path.endsWith('/') ? `${path}index.html` : path))
  if (!file?.startsWith(folder + sep) || !statSync(file, { throwIfNoEntry: false })?.isFile()) {
    response.writeHead(404, { 'content-type': 'text/plain' }).end('not found')
    return
  }
  const type = types[extname(file)] ?? 'application/octet-stream'
  const headers = {
    'content-type': type,
    // files with a hash in their name never change; the others are asked for anew
    'cache-control': path?.startsWith('/assets/') ? 'max-age=31536000, immutable' : 'no-cache',
  }
  if (isDense.test(type) || !/\bgzip\b/.test(request.headers['accept-encoding'] ?? '')) {
    response.writeHead(200, { ...headers, 'content-length': statSync(file).size })
    createReadStream(file)
      .on('error', () => response.destroy())
      .pipe(response)
    return
  }
  const body = zipped(file)
  response.writeHead(200, { ...headers, 'content-length': body.length, 'content-encoding': 'gzip' }).end(body)
}

/** Pictures, sounds and fonts: zipping makes them no smaller. */
const isDense = /^(?:image|audio|font)\//

const zips = new Map<string, { changed: number; body: Buffer }>()

/** The program and most documents are a quarter as large when zipped. */
function zipped(file: string): Buffer {
  const changed = statSync(file).mtimeMs
  const known = zips.get(file)
  if (known?.changed === changed) return known.body
  const body = gzipSync(readFileSync(file))
  zips.set(file, { changed, body })
  return body
}
