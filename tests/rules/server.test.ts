import { spawnSync } from 'node:child_process'
import { cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { gunzipSync } from 'node:zlib'
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { serve } from '../../server/serve.ts'
import { root } from '../../tools/content/sources.ts'

const outside = mkdtempSync(join(tmpdir(), 'server-'))
const folder = join(outside, 'page')
let server: Server

beforeAll(async () => {
  mkdirSync(join(folder, 'assets'), { recursive: true })
  writeFileSync(join(folder, 'index.html'), 'the page')
  writeFileSync(join(folder, 'assets/index.js'), 'the program')
  writeFileSync(join(folder, 'a b.png'), 'a picture')
  writeFileSync(join(folder, 'settings.json'), '{"language":"en"}')
  writeFileSync(join(outside, 'secret.txt'), 'a secret')
  server = await serve({ folder, port: 0, now: () => new Date(2026, 0, 2, 3, 4, 5) })
})
afterAll(() => {
  server.close()
  rmSync(outside, { recursive: true })
})

const portOf = (one: Server) => (one.address() as AddressInfo).port

/** Asks as a browser would, but for paths that a browser would tidy up. */
function ask(path: string, method = 'GET'): Promise<string> {
  return new Promise((resolve, reject) => {
    const headers = { 'accept-encoding': 'gzip, deflate' }
    const asked = request({ port: portOf(server), path, method, headers }, async (answer) => {
      const parts: Buffer[] = []
      for await (const part of answer) parts.push(part)
      const body = Buffer.concat(parts)
      const text = answer.headers['content-encoding'] === 'gzip' ? `zipped ${gunzipSync(body)}` : `${body}`
      resolve(`${answer.statusCode} ${text}`)
    })
    asked.on('error', reject).end()
  })
}

it.each([
  ['/', '200 zipped the page'],
  ['/?from=a-friend', '200 zipped the page'],
  ['/assets/index.js', '200 zipped the program'],
  ['/a%20b.png', '200 a picture'],
  ['/time', '200 {"sysTime2":"2026-01-02 03:04:05"}'],
  ['/settings.json', '200 {"language":"en"}'],
  ['/nothing.png', '404 not found'],
  ['/assets', '404 not found'],
  ['/../secret.txt', '404 not found'],
  ['/..%2fsecret.txt', '404 not found'],
  ['/%', '404 not found'],
])('%s answers "%s"', async (path, answer) => {
  expect(await ask(path)).toBe(answer)
})

it('only lets look', async () => {
  expect(await ask('/time', 'POST')).toBe('405 ')
  expect(await ask('/a%20b.png', 'HEAD')).toBe('200 ')
})

it('goes on after settings that cannot be read', async () => {
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {})
  writeFileSync(join(folder, 'settings.json'), 'language: en')
  expect([await ask('/settings.json'), await ask('/a%20b.png')]).toEqual(['500 failed', '200 a picture'])
  expect(complaint.mock.lastCall?.[0]).toContain('/settings.json: SyntaxError')
})

/** What somebody reads who starts a program of the project, and its exit code. */
function start(file: string, environment: Record<string, string> = {}): [code: number | null, message: string] {
  const { status, stderr } = spawnSync(process.execPath, ['--import', 'tsx', file], {
    cwd: root,
    env: { ...process.env, ...environment },
    encoding: 'utf8',
  })
  return [status, stderr.trim()]
}

it('says what to do when the port is taken, or none', () => {
  const taken = String(portOf(server))
  expect(start('server/main.ts', { PORT: taken })).toEqual([
    1,
    `Port ${taken} is taken by another program. Choose another one: PORT=8081 npm start`,
  ])
  expect(start('server/main.ts', { PORT: 'door' })).toEqual([1, 'PORT must be a number from 0 to 65535, not "door".'])
})

it('says which Node it needs', () => {
  cpSync(join(root, 'tools/setup.mjs'), join(outside, 'tools/setup.mjs'))
  writeFileSync(join(outside, 'package.json'), '{"engines":{"node":">=99.1"}}')
  expect(start(join(outside, 'tools/setup.mjs'))).toEqual([
    1,
    `萨缇沃物语 needs Node 99.1 or newer; this is Node ${process.versions.node}.`,
  ])
})
