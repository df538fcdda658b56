export type NetworkType = 'none' | 'wifi' | '2g' | '3g' | '4g' | '5g' | 'unknown'

interface Connection {
  effectiveType?: string
  type?: string
}

export async function getNetworkType(): Promise<NetworkType> {
  if (!navigator.onLine) return 'none'
  const { type, effectiveType } = (navigator as { connection?: Connection }).connection ?? {}
  if (type === 'wifi') return 'wifi'
  return effectiveType === '2g' || effectiveType === '3g' || effectiveType === '4g' ? effectiveType : 'unknown'
}

/** Ends a request that takes longer, in milliseconds. */
export function timeLimit(time: number): AbortSignal {
  const limit = new AbortController()
  setTimeout(() => limit.abort(), time)
  return limit.signal
}

export function onNetworkChange(tell: (type: NetworkType) => void): void {
  for (const event of ['online', 'offline']) addEventListener(event, async () => tell(await getNetworkType()))
}
