// `npm run serve -- FOLDER`: serves a folder that was built, with the time and whatever else the game asks its own server for.
import { resolve } from 'node:path'
import { fail, openServer } from './open.ts'

const [folder] = process.argv.slice(2)
if (!folder) fail('Name the folder to serve, such as dist/wechat/server.')
console.log(`${folder} is at ${await openServer(resolve(folder), `npm run serve -- ${folder}`)}`)
