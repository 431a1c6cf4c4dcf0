/** The small picture of something lies beside the large one, in a folder of its own. */
export function iconOf(image: string, large: 'food' | 'toy'): string {
  return image.replace(large, 'icon')
}
