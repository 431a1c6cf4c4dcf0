import { defineConfig } from 'vite'

export default defineConfig({
  // the page also runs from a folder or inside an app
  base: './',
  // a file that does not exist is an error, not the page again
  appType: 'mpa',
  publicDir: 'build/game',
  // found at once, so that the first visit does not load the page twice
  optimizeDeps: { include: ['pixi.js', 'howler', '@tweenjs/tween.js'] },
  build: { outDir: 'dist', target: 'es2022' },
})
