import { defineConfig } from 'vite'

export default defineConfig({
  // the page also runs from a folder or inside an app
  base: './',
  // a file that does not exist is an error, not the page again
  appType: 'mpa',
  publicDir: 'build/game',
  // found at once, so that the first visit does not load the page twice
  optimizeDeps: { include: ['pixi.js', 'howler', '@tweenjs/tween.js'] },
  // the oldest that can play. Safari 15 loses names in the fields of classes, which is why they become plain assignments
  build: { outDir: 'dist', target: ['chrome89', 'safari15', 'firefox100'] },
})
