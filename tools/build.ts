// `npm run build`: the released page in dist/release, and how large its packages are.
import { buildPage, compileContent } from './page.ts'
import { megabytes, packageSizes, sum } from './sizes.ts'

compileContent()
const folder = 'dist/release'
const sizes = packageSizes(await buildPage({ release: true, folder }))
for (const [name, size] of [...sizes].sort(([, a], [, b]) => b - a))
  console.log(`${name.padEnd(12)} ${megabytes(size)} MB`)
console.log(`${folder}: ${megabytes(sum(sizes.values()))} MB`)
