import { fileURLToPath } from 'node:url'
import { gzipSync } from 'node:zlib'
import { getRequestListener } from '@hono/node-server'
import tailwindcss from '@tailwindcss/vite'
import vue from '@vitejs/plugin-vue'
import Icons from 'unplugin-icons/vite'
import { defineConfig, type Plugin, type Rolldown } from 'vite'

const base = '/h5/'

/** `npm run dev`: the same service as `npm start`, reloaded with its files. */
const service: Plugin = {
  name: 'service',
  apply: 'serve',
  configureServer(server) {
    if (process.env.VITEST) return
    server.middlewares.use((request, response, next) => {
      if (request.url!.startsWith(base)) return next()
      server
        .ssrLoadModule('/service/app.ts')
        .then((module) => getRequestListener(module.app.fetch)(request, response))
        .catch(next)
    })
  },
}

/** What the app needs to show the home tab. */
function homeFiles(bundle: Rolldown.OutputBundle): string[] {
  const files = new Set<string>()
  const add = (file: string) => {
    const chunk = bundle[file]
    if (chunk?.type !== 'chunk' || files.has(file)) return
    files.add(file)
    chunk.imports.forEach(add)
  }
  for (const chunk of Object.values(bundle)) {
    if (chunk.type === 'chunk' && (chunk.isEntry || chunk.facadeModuleId?.endsWith('/pages/tabbar/index/index.vue'))) add(chunk.fileName)
  }
  return [...files]
}
const firstLoadLimit = 150_000
/** The home tab must be usable after at most 150 KB of JavaScript, which the browser fetches all at once. */
const firstLoad: Plugin = {
  name: 'first-load',
  apply: 'build',
  generateBundle(_, bundle) {
    const size = homeFiles(bundle).reduce((sum, file) => {
      const chunk = bundle[file]!
      return sum + (chunk.type === 'chunk' ? gzipSync(chunk.code).length : 0)
    }, 0)
    const text = `First load of the home tab: ${Math.round(size / 1000)} KB of JavaScript (gzip), at most ${firstLoadLimit / 1000}`
    if (size > firstLoadLimit) this.error(text)
    console.log(text)
  },
  transformIndexHtml: {
    order: 'post',
    handler: (_, { bundle = {} }) =>
      homeFiles(bundle).map((file) => ({
        tag: 'link',
        injectTo: 'head',
        attrs: { rel: 'modulepreload', crossorigin: true, href: base + file },
      })),
  },
}

export default defineConfig(({ isSsrBuild }) => ({
  base,
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  plugins: [vue(), tailwindcss(), Icons({ compiler: 'vue3', scale: 1 }), service, ...(isSsrBuild ? [] : [firstLoad])],
  build: isSsrBuild
    ? { target: 'node20', copyPublicDir: false }
    : {
        outDir: 'dist/app',
        target: 'es2022',
        assetsInlineLimit: 0,
        // What many pages share comes in one file: on a phone each small file costs more than its bytes.
        rolldownOptions: { output: { codeSplitting: { groups: [{ name: 'base', test: /src|icons/, minShareCount: 5 }] } } },
      },
  server: { port: Number(process.env.PORT) || 8080, watch: { ignored: ['**/data/**', '**/dist/**'] } },
  test: { include: ['tests/unit/**/*.test.ts'], environment: 'jsdom' },
}))
