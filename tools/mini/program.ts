import { join } from 'node:path'
import { build } from 'vite'
import { root } from '../content/sources.ts'

export interface ProgramOptions {
  /** The program's first module. */
  entry: string
  folder: string
  file: string
  /** A script that runs by itself, or a module whose functions a server calls. */
  format?: 'iife' | 'cjs'
  /** One that is no release lets tests look inside. */
  release?: boolean
  /** What stands in the program for these names. */
  names?: Record<string, unknown>
}

/** Host objects are found by these names; a host may hide the real ones from the program. */
const globals = ['navigator', 'performance', 'structuredClone']

/** Bundles a program into one file of plain, rather old JavaScript. */
export async function buildProgram({
  entry,
  folder,
  file,
  format = 'iife',
  release = true,
  names = {},
}: ProgramOptions): Promise<void> {
  const mode = release ? 'production' : 'development'
  process.env.NODE_ENV = mode
  const found = globals.map((name) => [name, `globalThis.${name}`])
  const put = Object.entries(names).map(([name, value]) => [name, JSON.stringify(value)])
  await build({
    root,
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    mode,
    define: Object.fromEntries([...found, ...put]),
    build: {
      outDir: folder,
      emptyOutDir: false,
      target: 'es2018',
      modulePreload: false,
      minify: release,
      rolldownOptions: {
        input: join(root, entry),
        external: ['wx-server-sdk'],
        // a server asks for the functions by name
        preserveEntrySignatures: format === 'cjs' ? 'strict' : false,
        output: {
          ...{ format, entryFileNames: file, codeSplitting: false },
          // tests look for classes by their names; a host takes no larger package from them
          ...(!release && { minify: { compress: false, mangle: false, codegen: { removeWhitespace: true } } }),
        },
      },
    },
  })
}
