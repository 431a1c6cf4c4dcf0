// `npm start`: compiles the content, builds the page, serves both and prints the address.
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { root } from '../tools/content/sources.ts'
import { buildPage, compileContent } from '../tools/page.ts'
import { openRooms } from './rooms.ts'
import { readSettings, serve } from './serve.ts'

const port = Number(process.env.PORT ?? 8080)
if (!Number.isInteger(port) || port < 0 || port > 65535)
  fail(`PORT must be a number from 0 to 65535, not "${process.env.PORT}".`)

const folder = 'dist/page'
const host = process.env.HOST
const settings = process.env.SATIWO_SETTINGS ?? join(root, 'settings.json')
// before the work: nobody should wait for a page that cannot be served
const server = await serve({ folder: join(root, folder), port, settings, ...(host && { host }) }).catch(
  (error: NodeJS.ErrnoException) =>
    fail(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken by another program. Choose another one: PORT=8081 npm start`
        : `Port ${port} cannot be used: ${error.message}`,
    ),
)
await openRooms(server, () => readSettings(settings))
compileContent()
await buildPage({ folder, update: true }).catch((error: Error) => fail(error.message))
console.log(`萨缇沃物语 is at http://${host ?? 'localhost'}:${(server.address() as AddressInfo).port}/`)

function fail(message: string): never {
  console.error(message)
  process.exit(1)
}
