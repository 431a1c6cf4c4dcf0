import type { Act } from '../Act.ts'

/** Shows the hearts that the walk to the centre sends for: the proposals and the club share it. */
export function showHearts(act: Act): void {
  const { bgManager } = act
  const steps: Record<string, () => void> = {
    '#heart1': () => {
      bgManager.ShowHeart()
      bgManager.ShowUI1('animation')
    },
    '#heart2': () => bgManager.ShowHeartAnimation(),
  }
  act.registerListener('PET_ANIMATION_TAG', act, (tag: string) => steps[tag]?.())
}
