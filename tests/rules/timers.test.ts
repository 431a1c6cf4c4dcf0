import { beforeEach, expect, test } from 'vitest'
import { clearFaults, faults } from '../../src/engine/faults.ts'
import { Timers } from '../../src/engine/Timers.ts'

let timers: Timers
let calls: string[]
const owner = {
  ring(...values: unknown[]) {
    calls.push([timers.time, ...values].join(' '))
  },
  other() {
    calls.push(`${timers.time} other`)
  },
}

beforeEach(() => {
  timers = new Timers()
  calls = []
  clearFaults()
})

function run(frames: number, milliseconds = 10): void {
  for (let frame = 0; frame < frames; frame++) timers.step(milliseconds)
}

test.each<[string, () => void, string[]]>([
  ['once', () => timers.once(30, owner, owner.ring, ['a']), ['30 a']],
  ['repeating, first after one period', () => timers.loop(30, owner, owner.ring), ['30', '60', '90']],
  ['a period between two frames keeps its pace', () => timers.loop(25, owner, owner.ring), ['30', '50', '80', '100']],
  [
    'every frame, from the next on',
    () => timers.frameLoop(owner, owner.ring),
    '10 20 30 40 50 60 70 80 90 100'.split(' '),
  ],
  [
    'arming again replaces and restarts, whatever the kind',
    () => {
      timers.loop(20, owner, owner.ring)
      run(1)
      timers.once(20, owner, owner.ring, ['new'])
    },
    ['30 new'],
  ],
  [
    'several waits of one method side by side',
    () => {
      timers.after(20, owner, owner.ring, ['a'])
      timers.after(10, owner, owner.ring, ['b'])
      timers.after(20, owner, owner.ring, ['c'])
    },
    ['10 b', '20 a', '20 c'],
  ],
  [
    'one method cleared',
    () => {
      timers.loop(50, owner, owner.ring)
      timers.after(60, owner, owner.ring)
      timers.once(70, owner, owner.other)
      timers.clear(owner, owner.ring)
    },
    ['70 other'],
  ],
  [
    'everything of a caller cleared',
    () => {
      timers.loop(50, owner, owner.ring)
      timers.frameLoop(owner, owner.other)
      timers.clearAll(owner)
    },
    [],
  ],
])('%s', (_, arm, expected) => {
  arm()
  run(10 - timers.time / 10)
  expect(calls).toEqual(expected)
})

test('calls that a late frame missed are not made up', () => {
  timers.loop(500, owner, owner.ring)
  timers.step(5200)
  run(80)
  expect(calls).toEqual(['5200', '5500', '6000'])
})

test('what is armed or cleared inside a call counts from the next frame, or at once', () => {
  const first = {
    ring() {
      calls.push('first')
      timers.frameLoop(owner, owner.ring)
      timers.clear(owner, owner.other)
    },
  }
  timers.once(10, first, first.ring)
  timers.once(10, owner, owner.other)
  run(2)
  expect(calls).toEqual(['first', '20'])
})

test('a timer that throws is reported and does not stop the others', () => {
  const broken = {
    ring() {
      throw new Error('broken')
    },
  }
  timers.once(10, broken, broken.ring)
  timers.once(10, owner, owner.ring)
  run(1)
  expect(calls).toEqual(['10'])
  expect(faults()).toHaveLength(1)
})
