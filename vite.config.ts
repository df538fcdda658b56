import { readdir, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'
import { brotliCompress, gzip as gzipCompress, gzipSync } from 'node:zlib'
import { getRequestListener } from '@hono/node-server'
import tailwindcss from '@tailwindcss/vite'
import vue from '@vitejs/plugin-vue'
import Icons from 'unplugin-icons/vite'
import { defineConfig, loadEnv, type Plugin } from 'vite'

const base = '/h5/'
const [brotli, gzip] = [promisify(brotliCompress), promisify(gzipCompress)]

/** `npm run dev`: the same service as `npm start`, reloaded with its files. */
const service: Plugin = {
  name: 'service',
  apply: 'serve',
  configureServer(server) {
    if (process.env.VITEST) return
    server.middlewares.use((request, response, next) => {
      if (request.url!.startsWith(base)) return next()
      server
        .ssrLoadModule('/service/server.ts')
        .then((module) => getRequestListener(module.app.fetch)(request, response))
        .catch(next)
    })
  },
}

export const target = ['ios15.4', 'chrome108'] // as `browserslist` in package.json

/** Come with the app: the home tab, and what stands there without a network, when it is too late to fetch it. */
const firstPages = ['src/pages/tabbar/index/index.vue', 'src/pages/other/notNetwork/notNetwork.vue']
const firstLoadLimit = 150_000
/** The home tab must be usable after at most 150 KB of JavaScript, which the browser fetches all at once. */
const firstLoad: Plugin = {
  name: 'first-load',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(_, { bundle = {} }) {
      const chunks = Object.values(bundle).filter((file) => file.type === 'chunk')
      const size = gzipSync(chunks.find(({ name }) => name === 'home')!.code).length
      const text = `First load of the home tab: ${Math.round(size / 1000)} KB of JavaScript (gzip), at most ${firstLoadLimit / 1000}`
      if (size > firstLoadLimit) throw new Error(text)
      console.log(text)
      return firstPages.map((page) => {
        const { fileName } = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(page))!
        return { tag: 'link', injectTo: 'head', attrs: { rel: 'modulepreload', crossorigin: true, href: base + fileName } }
      })
    },
  },
}

/** Without these, users of a real service would be led to the trial's stand-ins. */
const needed = [
  'API_BASE',
  'PUBLIC_BASE',
  'OBJECT_STORE',
  'PICTURE_BASE',
  'CALCULATOR',
  'SERVICE_WECHAT_ID',
  'ASSISTANT_WECHAT',
  'ASSISTANT_CODE',
  'EDITOR_MAIL',
  'EDITOR_WECHAT',
].map((name) => `VITE_${name}`)
const settings: Plugin = {
  name: 'settings',
  apply: 'build',
  config(_, { mode }) {
    const env = loadEnv(mode, process.cwd())
    const missing = 'VITE_API_BASE' in env ? needed.filter((name) => !env[name]) : []
    if (missing.length) throw new Error(`A build for a real service also needs ${missing.join(', ')}`)
  },
}

/** The files of the app are compressed once, here, and not for each request. */
export const compressed: Plugin = {
  name: 'compressed',
  apply: 'build',
  async writeBundle({ dir }) {
    const files = (await readdir(dir!, { recursive: true })).filter((name) => /\.(css|html|js|svg)$/.test(name))
    await Promise.all(
      files.map(async (name) => {
        const path = join(dir!, name)
        const text = await readFile(path)
        await Promise.all([writeFile(`${path}.br`, await brotli(text)), writeFile(`${path}.gz`, await gzip(text))])
      }),
    )
  },
}

export default defineConfig(({ isSsrBuild }) => ({
  base,
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  plugins: [vue(), tailwindcss(), Icons({ compiler: 'vue3', scale: 1 }), service, settings, ...(isSsrBuild ? [] : [firstLoad, compressed])],
  build: isSsrBuild
    ? { target: 'node20', copyPublicDir: false }
    : {
        outDir: 'dist/app',
        target,
        assetsInlineLimit: 0,
        rolldownOptions: {
          input: ['index.html', ...firstPages],
          checks: { bundlerTimings: false },
          // On a phone each small file costs more than its bytes: the home tab comes in one, and what several pages of an area share in another.
          output: {
            codeSplitting: {
              groups: [
                { name: 'home', tags: ['$initial'] },
                { name: 'rich-text', test: /dompurify|RichText/ },
                { name: 'charts', test: /ChartView/ },
                // What `?!` leaves out would bring rich text or the editor to pages that need neither.
                {
                  name: 'basics',
                  test: /src.(components.(wyn.(?!Agreement|Prompt)|header|people.UserAvatar)|composables|common|platform)|icons/,
                  minShareCount: 5,
                },
                { name: 'community', test: /components.(comment|people|find.(?!Writer|useWriter|writers))/, minShareCount: 3 },
                { name: 'course', test: /components.course/, minShareCount: 3 },
                { name: 'account', test: /components.account|platform.login/, minShareCount: 3 },
                { name: 'order', test: /components.(order|earnings)/, minShareCount: 3 },
                { name: 'market', test: /components.(money|chart)/, minShareCount: 3 },
                { name: 'icons', test: /icons/, minShareCount: 2 },
              ],
            },
          },
        },
      },
  server: { host: process.env.HOST, port: Number(process.env.PORT || 8080), watch: { ignored: ['**/data/**', '**/dist/**'] } },
  test: { include: ['tests/unit/**/*.test.ts'], environment: 'node', silent: 'passed-only' },
}))
