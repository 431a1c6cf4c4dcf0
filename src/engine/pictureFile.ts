/** Where a picture of the game lies: it is asked for by its own name and stored as WebP, which is a quarter smaller. */
export const pictureFile = (path: string): string => path.replace(/\.(png|jpg)$/, '.webp')
