import { setImmediate } from 'node:timers/promises'
import { Hono, type Context } from 'hono'
import { findCourse, findLesson, findReading, trialTime } from '../course/catalog'
import loop from './loop.mp4?inline'
import { melody, rate, wavHeader } from './melody'

type Bytes = (from: number, to: number) => Uint8Array<ArrayBuffer>
const part = 64 * 1024

/** Answers with a file, or with the range of it that a player asks for. The parts are made while they are sent. */
function send(context: Context, type: string, size: number, bytes: Bytes): Response {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(context.req.header('Range') ?? '') ?? []
  const isRange = !!(first || last)
  let from = first ? Number(first) : last ? Math.max(0, size - Number(last)) : 0
  const to = first && last ? Math.min(size, Number(last) + 1) : size
  context.header('Accept-Ranges', 'bytes')
  context.header('Content-Type', type)
  if (from >= to) return context.body(null, 416, { 'Content-Range': `bytes */${size}` })
  context.header('Content-Length', String(to - from))
  if (isRange) context.header('Content-Range', `bytes ${from}-${to - 1}/${size}`)
  const stream = new ReadableStream({
    async pull(controller) {
      await setImmediate() // other answers get their turn
      const end = Math.min(to, from + part)
      controller.enqueue(bytes(from, end))
      from = end
      if (from === to) controller.close()
    },
  })
  return context.body(stream, isRange ? 206 : 200)
}

export const media = new Hono()

/** /sound/ID.wav, and /sound/ID-trial.wav for its first minutes. */
media.get('/sound/:name{[0-9]+(-trial)?\\.wav}', (context) => {
  const name = context.req.param('name')
  const id = Number.parseInt(name)
  const item = findReading(id) ?? findLesson(id) ?? findCourse(id)
  if (!item?.content_time) return context.notFound()
  const samples = rate * (name.includes('trial') ? Math.min(trialTime, item.content_time) : item.content_time)
  const header = wavHeader(samples)
  return send(context, 'audio/wav', header.length + samples, (from, to) => {
    if (from >= header.length) return melody(id, from - header.length, to - header.length)
    const beginning = new Uint8Array(Math.max(to, header.length))
    beginning.set(header)
    beginning.set(melody(id, 0, beginning.length - header.length), header.length)
    return beginning.slice(from, to)
  })
})

/** One short loop stands for every video. */
const video = new Uint8Array(Buffer.from(loop.slice(loop.indexOf(',') + 1), 'base64'))
media.get('/video/:name{.+\\.mp4}', (context) => send(context, 'video/mp4', video.length, (from, to) => video.slice(from, to)))
