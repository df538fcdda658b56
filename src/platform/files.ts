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
