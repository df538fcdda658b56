import { readRecord, writeRecord } from '@/platform/storage'

const key = 'quendalHistory'

/** Puts a word, or the record that was chosen for it, in front of those that this phone has searched for. */
export function noteSearch(entry: string | object): void {
  const earlier = readRecord(key)
  writeRecord(key, [entry, ...(Array.isArray(earlier) ? earlier : [])])
}
