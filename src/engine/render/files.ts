import type { EngineFiles, ImageSource } from '../Loader.ts'

const patience = 30_000

/** The game's files as a browser gets them: by their paths below a base address, which ends in "/" unless it is empty. */
export function browserFiles(base = ''): EngineFiles {
  return {
    readText: (path, done) =>
      answer(
        get(base + path).then((response) => response.text()),
        done,
      ),
    readImage: (path, done) => answer(readImage(base + path), done),
  }
}

async function get(address: string): Promise<Response> {
  const response = await fetch(address, { signal: AbortSignal.timeout(patience) })
  if (!response.ok) throw new Error(`${address}: ${response.status}`)
  return response
}

async function readImage(address: string): Promise<ImageSource> {
  if (typeof createImageBitmap === 'undefined') return readImageElement(address)
  const file = await (await get(address)).blob()
  // some browsers have the function but not for every kind of picture
  return createImageBitmap(file).catch(() => readImageElement(address))
}

async function readImageElement(address: string): Promise<ImageSource> {
  const image = new Image()
  image.crossOrigin = 'anonymous'
  image.src = address
  await image.decode()
  return image
}

function answer<T>(reading: Promise<T>, done: (result: T | null) => void): void {
  reading.then(done, () => done(null))
}
