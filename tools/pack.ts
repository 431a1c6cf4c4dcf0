// Packs what browsers can unpack, once, when the page is built: the server has no work with it then.
import { existsSync } from 'node:fs'
import { readFile, rename, writeFile } from 'node:fs/promises'
import { sep } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { filesIn } from './content/sources.ts'

/** Pictures, sounds and fonts are packed already, and source maps only developers load. */
const isLoose = /\.(html|js|css|json|txt|ani|atlas|prefab|sk)$/
/** Bytes below which packing saves nothing that anybody notices. */
const worthwhile = 500

const brotli = promisify(brotliCompress)
const zip = promisify(gzip)

/** Lays packed copies beside the files of a folder, as "X.br" and "X.gz". */
export async function packFiles(folder: string): Promise<void> {
  await Promise.all(
    filesIn(folder)
      .filter((file) => isLoose.test(file))
      .map(pack),
  )
}

async function pack(file: string): Promise<void> {
  // what has a hash in its name was packed by the build that made it
  if (file.includes(`${sep}assets${sep}`) && existsSync(`${file}.br`)) return
  const content = await readFile(file)
  if (content.length < worthwhile) return
  const params = { [constants.BROTLI_PARAM_SIZE_HINT]: content.length }
  const [small, usual] = await Promise.all([brotli(content, { params }), zip(content, { level: 9 })])
  await Promise.all([put(`${file}.br`, small), put(`${file}.gz`, usual)])
}

/** The page is served meanwhile, and browsers would keep half a file for a year. */
async function put(file: string, content: Buffer): Promise<void> {
  await writeFile(`${file}.part`, content)
  await rename(`${file}.part`, file)
}
