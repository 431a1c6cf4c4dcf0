export interface WallpaperRow {
  id: number
  image: string
}

/** Papers tiled above and below the room; 0 is the one of a new player. */
export default [
  { id: 0, image: 'mainui/paper/heart.png' },
  { id: 1, image: 'mainui/paper/cloud.png' },
  { id: 2, image: 'mainui/paper/leaf.png' },
  { id: 3, image: 'mainui/paper/star.png' },
] satisfies WallpaperRow[]
