import { createHmac, randomBytes, randomUUID } from 'node:crypto'
import { Hono, type Context } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { now } from '../content'
import { table } from '../data'
import { diploma } from '../pictures/diploma'
import { pointsRules } from '../pictures/pointsRules'

// Pictures that people upload: through the service itself, or with a token straight into the object store.

const files = table<{ type: string; bytes: Uint8Array }, string>('uploads')

const largest = 10 * 1024 * 1024
const tooLarge = '图片不能超过10MB'
const keyIsBad = '图片名称不可用'
const marks: [type: string, start: RegExp][] = [
  ['image/jpeg', /^\xff\xd8\xff/],
  ['image/png', /^\x89PNG\r\n/],
  ['image/gif', /^GIF8[79]a/],
  ['image/webp', /^RIFF[^]{4}WEBP/],
]
/** What a picture is, told by its first bytes: its name and its declared type can say anything. */
const pictureType = (bytes: Uint8Array): string | undefined =>
  marks.find(([, start]) => start.test(Buffer.from(bytes.subarray(0, 12)).toString('latin1')))?.[0]

const secret = randomBytes(32)
const seal = (text: string) => createHmac('sha256', secret).update(text).digest('base64url')
/** Lets its bearer upload for an hour. */
export function uploadToken(uid: number): string {
  const claim = `${uid}.${now() + 3600}`
  return `${claim}.${seal(claim)}`
}
function isToken(token: string): boolean {
  const [uid, end, mark] = token.split('.')
  return mark === seal(`${uid}.${end}`) && Number(end) > now()
}

/** Keeps a picture and gives undefined, or tells why not. */
async function keep(key: string, file: unknown): Promise<string | undefined> {
  if (!(file instanceof File)) return '没有收到图片'
  if (file.size > largest) return tooLarge
  const bytes = new Uint8Array(await file.arrayBuffer())
  const type = pictureType(bytes)
  if (!type) return '仅支持JPG、PNG、GIF和WebP图片'
  if (files.get(key)) return keyIsBad
  files.put(key, { type, bytes })
}

const refuse = (context: Context, msg: string) => context.json({ code: 1, msg }, 400)
const limit = bodyLimit({ maxSize: largest + 4096, onError: (context) => refuse(context, tooLarge) })
/** A form that broke off on its way holds nothing. */
const formOf = (context: Context) => context.req.parseBody().catch((): Record<string, unknown> => ({}))

export const uploads = new Hono()

uploads.post('/v150/api/upload', limit, async (context) => {
  const { file } = await formOf(context)
  const key = randomUUID()
  const refusal = await keep(key, file)
  return refusal ? refuse(context, refusal) : context.json({ code: 0, data: { path: '/store/', key } })
})

uploads.post('/store', limit, async (context) => {
  const { file, key, token } = await formOf(context)
  if (!isToken(String(token))) return refuse(context, '上传凭证已失效，请重试')
  if (typeof key !== 'string' || !/^[\w.-]{1,200}$/.test(key)) return refuse(context, keyIsBad)
  const refusal = await keep(key, file)
  return refusal ? refuse(context, refusal) : context.json({ key })
})

/** What the app itself keeps in the store. */
const drawings = { 'diploma2.png': diploma, 'integral_rule.jpg': pointsRules }
for (const [key, drawing] of Object.entries(drawings))
  uploads.get(`/store/${key}`, (context) =>
    context.body(drawing, 200, {
      'Content-Type': 'image/svg+xml',
      'Cache-Control': 'public, max-age=86400',
      'Access-Control-Allow-Origin': '*',
    }),
  )

uploads.get('/store/:key', (context) => {
  const file = files.get(context.req.param('key'))
  if (!file) return context.notFound()
  return context.body(new Uint8Array(file.bytes), 200, {
    'Content-Type': file.type,
    'Cache-Control': 'public, max-age=31536000, immutable',
    'Access-Control-Allow-Origin': '*',
  })
})
