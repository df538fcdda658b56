import { fileURLToPath } from 'node:url'
import tailwindcss from '@tailwindcss/vite'
import vue from '@vitejs/plugin-vue'
import Icons from 'unplugin-icons/vite'
import { defineConfig } from 'vite'
import { hostedScripts } from './hostedPlayer.ts'

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url))
const service = `http://127.0.0.1:${process.env.PORT}`

/** A small app around the real parts, with a table of pages of its own. */
export default defineConfig({
  root: here('.'),
  base: '/any/folder/',
  publicDir: here('../../public'),
  resolve: {
    alias: [
      { find: /^@\/pages$/, replacement: here('pages.ts') },
      { find: '@', replacement: here('../../src') },
    ],
  },
  define: Object.fromEntries(Object.entries(hostedScripts).map(([name, value]) => [`import.meta.env.${name}`, JSON.stringify(value)])),
  plugins: [vue(), tailwindcss(), Icons({ compiler: 'vue3', scale: 1 })],
  build: { outDir: here('../../dist/bench'), emptyOutDir: true, rolldownOptions: { checks: { bundlerTimings: false } } },
  preview: { proxy: { '^/(v150|picture|sound|video|store)': service } },
})
