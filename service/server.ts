import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { compress } from 'hono/compress'
import { tellsByStatus } from '@/api'
import { platformOf, Refusal, type Caller } from './call'
import { pictureCode } from './account/codes'
import { transaction } from './data'
import { media } from './media/route'
import { pictures } from './pictures/route'
import { provider } from './order/provider'
import { routes } from './routes'
import { uploads } from './app/uploads'
import { isSign, users } from './account/users'
import { calculator } from './wealth/routes/calculator'

export const app = new Hono()

const policy = [
  "default-src 'self'",
  "script-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  'img-src * data: blob:',
  'media-src * blob:',
  'frame-src http: https:',
  "connect-src 'self' http: https:",
  "object-src 'none'",
  "base-uri 'none'",
  "frame-ancestors 'self'",
].join('; ')

app.use(compress())
app.use(async (context, next) => {
  await next()
  context.header('Content-Security-Policy', policy)
  context.header('X-Content-Type-Options', 'nosniff')
  context.header('Referrer-Policy', 'strict-origin-when-cross-origin')
})

type Handler = (fields: Record<string, string>, caller: Caller) => unknown
const handlers = new Map(Object.entries(routes).map(([path, handler]) => [path.toLowerCase(), handler as Handler]))
if (handlers.size < Object.keys(routes).length) throw new Error('Two spellings of one path: the case of letters makes no difference')

app.onError((error, context) => {
  console.error(error)
  return context.json({ code: 1, msg: '服务出错了，请稍后再试' }, 500)
})

app.route('/', uploads)
// All other forms are texts.
app.use(bodyLimit({ maxSize: 1024 * 1024, onError: (context) => context.json({ code: 1, msg: '内容过长' }, 413) }))
app.route('/', provider)
app.route('/', calculator)

app.post('/v150/*', async (context) => {
  const old = context.req.query('s') // the older paths stand in the query
  const path = old ? `/?s=${old}` : context.req.path.slice('/v150'.length)
  const hasStatus = tellsByStatus(path)
  const handler = handlers.get(path.toLowerCase())
  if (!handler) return context.json({ code: 1, msg: `没有这个接口：${path}` }, 404)
  const fields = Object.fromEntries(new URLSearchParams(await context.req.text()))
  const { uid, sign = '' } = fields
  const user = users.get(Number(uid))
  if (uid && !(user && isSign(sign, user, context.req.header('VERSION-SOURCE') ?? '')))
    return context.json({ code: 1, msg: '认证签名失败' })
  try {
    let msg = ''
    const caller: Caller = {
      user,
      me() {
        if (!user) throw new Refusal('请先登录')
        return user
      },
      origin: new URL(context.req.url).origin,
      platform: platformOf(context.req.header('OS-SOURCE')),
      tell: (text) => void (msg = text),
    }
    const data = transaction(() => handler(fields, caller))
    return context.json({ code: 0, msg, data, ...(hasStatus && { status: 1 }) })
  } catch (error) {
    if (!(error instanceof Refusal)) throw error
    return context.json(hasStatus ? { code: 0, status: 0, errmsg: error.message } : { code: 1, msg: error.message })
  }
})

app.get('/v150/System/imgCode', (context) => {
  context.header('Content-Type', 'image/svg+xml')
  context.header('Cache-Control', 'no-store')
  return context.body(pictureCode(context.req.query('imgcodekey') ?? ''))
})
app.route('/picture', pictures)
app.route('/', media)

app.on('GET', ['/', '/h5'], (context) => context.redirect(`/h5/${new URL(context.req.url).search}`))
/** A file under assets has another name whenever it changes. The icon is asked for with every page that opens. */
const lifetime = (path: string) =>
  path.includes('/assets/') ? 'public, max-age=31536000, immutable' : path.endsWith('.svg') ? 'max-age=86400' : 'no-cache'
app.use(
  '/h5/*',
  serveStatic({
    root: 'dist/app',
    precompressed: true,
    rewriteRequestPath: (path) => path.slice('/h5'.length),
    onFound: (_, context) => context.header('Cache-Control', lifetime(context.req.path)),
  }),
)
