import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['tests/{rules,play,hosts}/**/*.test.ts'],
    // the game's clock reads local time; everybody tests in the same zone
    env: { TZ: 'Asia/Shanghai' },
    // only a fault makes anybody wait for so long; a busy machine needs its time
    testTimeout: 240_000,
  },
})
