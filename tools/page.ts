// Builds the page: the compiled content and the bundled program, in one folder that any server can serve.
import { spawnSync } from 'node:child_process'
import { rmSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { build } from 'vite'
import { root } from './content/sources.ts'
import { packFiles } from './pack.ts'
import { publishContent, sweep } from './publish.ts'

/** Compiles the content in a process of its own. Without it nothing else makes sense, so that is the end if it fails. */
export function compileContent(): void {
  const { status } = spawnSync(process.execPath, ['--import', 'tsx', join(root, 'tools/content.ts')], {
    cwd: root,
    stdio: 'inherit',
    // pictures are drawn and packed on as many threads
    env: { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) },
  })
  if (status === 0) return
  console.error('The content could not be compiled; the lines above say what is wrong.')
  process.exit(1)
}

export interface PageOptions {
  /** One that is no release lets developers and tests look inside. */
  release?: boolean
  folder?: string
  /** A module that the page runs in place of the game's first line. */
  entry?: string
  /** Leaves what earlier builds made for a while: pages that are open now still ask for it. */
  update?: boolean
}

/** Gives the folder that holds the finished page. */
export async function buildPage({
  release = false,
  folder = 'dist/page',
  entry = './src/main.ts',
  update = false,
}: PageOptions = {}): Promise<string> {
  const outDir = join(root, folder)
  if (!update) rmSync(outDir, { recursive: true, force: true })
  const { names, first, early } = publishContent(outDir)
  const ahead = (href: string, id = '') => `<link ${id}rel="preload" as="fetch" crossorigin href="./${href}" />`
  // Vite takes it for a release whenever NODE_ENV says so
  process.env.NODE_ENV = release ? 'production' : 'development'
  await build({
    root,
    logLevel: 'warn',
    mode: release ? 'production' : 'development',
    plugins: [
      {
        name: 'entry',
        transformIndexHtml: { order: 'pre', handler: (html) => html.replace('./src/main.ts', entry) },
      },
      {
        name: 'content',
        transformIndexHtml: {
          order: 'post',
          handler: (html) =>
            html
              .replace(/(?:\.\/)?(font\/\w+\.woff2)/g, (_, path: string) => `./${names[path]}`)
              .replace(
                '</title>',
                ['</title>', ahead(first, 'id="first" '), ...early.map((href) => ahead(href))].join('\n    '),
              ),
        },
      },
    ],
    build: { outDir, emptyOutDir: false, copyPublicDir: false, chunkSizeWarningLimit: 2000, sourcemap: !release },
  })
  sweep(outDir)
  // tests and tools can do without
  if (release || update) await packFiles(outDir)
  return outDir
}
