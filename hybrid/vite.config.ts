import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vite'
import { compressed, target } from '../vite.config.ts'

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url))

/** Pages that only the web view shows: they share nothing with the app, and nothing of them loads with it. */
export default defineConfig({
  root: here('.'),
  base: './',
  publicDir: false,
  plugins: [compressed],
  build: {
    outDir: here('../dist/app/hybrid'),
    emptyOutDir: true,
    target,
    rolldownOptions: { input: here('html/web/viewer.html'), checks: { bundlerTimings: false } },
  },
})
