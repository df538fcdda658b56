import { timeLimit } from './network'

/** How long a server may take to answer; a long file takes its time. */
const patience = 60_000

/** Fetches a file whole; rejects when the answer is anything but 200. `progress` is told the percentage where the length is known. */
export async function downloadFile(address: string, progress?: (percent: number) => void): Promise<Blob> {
  const waiting = new AbortController()
  const timer = setTimeout(() => waiting.abort(), patience)
  const response = await fetch(address, { signal: waiting.signal }).finally(() => clearTimeout(timer))
  if (response.status !== 200) throw new Error(`${address} answers ${response.status}`)
  const length = Number(response.headers.get('Content-Length'))
  if (!progress || !length || !response.body) return response.blob()
  let loaded = 0
  const count = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, controller) {
      loaded += chunk.length
      progress(Math.min(100, (100 * loaded) / length)) // a compressed file grows beyond its length
      controller.enqueue(chunk)
    },
  })
  const type = response.headers.get('Content-Type') ?? ''
  return new Response(response.body.pipeThrough(count), { headers: { 'Content-Type': type } }).blob()
}

/**
 * Gets code of the app's own that comes only when it is needed; what was lost on the way is asked for once more.
 * WebKit takes a preloaded file that didn't come for lost, even after a reload, until something other than an import asks for it.
 */
export const fetchCode = <Code>(load: () => Promise<Code>): Promise<Code> =>
  load().catch(async () => {
    const preloaded = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]')
    await Promise.allSettled(Array.from(preloaded, ({ href }) => fetch(href))) // what did come is in the browser's cache
    return load()
  })

export async function sha256(file: Blob): Promise<string> {
  const digest = await crypto.subtle.digest('SHA-256', await file.arrayBuffer())
  return [...new Uint8Array(digest)].map((byte) => byte.toString(16).padStart(2, '0')).join('')
}

/** Posts a file as a form and gives the answer, or undefined when that was no JSON. */
export async function uploadFile(address: string, file: Blob, fields: Record<string, string> = {}): Promise<any> {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.set(name, value)
  form.set('file', file)
  const response = await fetch(address, { method: 'POST', body: form, signal: timeLimit(patience) })
  return response.json().catch(() => undefined)
}
