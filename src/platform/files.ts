/** Fetches a file whole; rejects when the answer is anything but 200. */
export async function downloadFile(address: string): Promise<Blob> {
  const response = await fetch(address)
  if (response.status !== 200) throw new Error(`${address} answers ${response.status}`)
  return response.blob()
}

export async function sha256(file: Blob): Promise<string> {
  const digest = await crypto.subtle.digest('SHA-256', await file.arrayBuffer())
  return [...new Uint8Array(digest)].map((byte) => byte.toString(16).padStart(2, '0')).join('')
}

/** Posts a file as a form. `reply` is undefined when the answer was no JSON. */
export async function uploadFile(address: string, file: Blob, fields: Record<string, string> = {}): Promise<{ ok: boolean; reply?: any }> {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.set(name, value)
  form.set('file', file)
  const response = await fetch(address, { method: 'POST', body: form, signal: AbortSignal.timeout(60_000) })
  return { ok: response.ok, reply: await response.json().catch(() => undefined) }
}
