import { isDrawn, type Label, tweens } from '../../../engine/index.ts'

const runTime = 600

/**
 * Lets the number in a text run up to what it is, for the eye alone: without a screen the text stands there whole. It ends
 * with everything else that `owner` has started.
 */
export function countUp(label: Label, owner: object): void {
  const whole = label.text
  const digits = /\d+/.exec(whole)?.[0] ?? ''
  const amount = Number(digits)
  if (!isDrawn() || amount < 4) return
  const run = { value: 0 }
  const write = () => {
    label.text = whole.replace(digits, String(Math.round(run.value)))
  }
  write()
  tweens.to(run, { value: amount }, runTime, { ease: 'sineOut', caller: owner, update: write })
}
