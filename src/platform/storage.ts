// Texts under keys that outlive the app. Reading is synchronous: start-up decides by it which page comes first.

const attempt = <Result>(run: () => Result): Result | undefined => {
  try {
    return run()
  } catch {}
}

/** Other apps that show a shared link can refuse storage altogether. Then the texts last until the app is left. */
function shortMemory(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'key' | 'length'> {
  const texts = new Map<string, string>()
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
    key: (index) => [...texts.keys()][index] ?? null,
    get length() {
      return texts.size
    },
  }
}
const storage = attempt(() => localStorage) ?? shortMemory()
const tab = attempt(() => sessionStorage) ?? shortMemory()
const keysOf = (texts: typeof tab) => Array.from({ length: texts.length }, (_, i) => texts.key(i)!)

export const readStorage = (key: string): string => storage.getItem(key) ?? ''
/** Tells whether the text was written. */
export const writeStorage = (key: string, text: string): boolean => attempt(() => (storage.setItem(key, text), true)) ?? false
export const removeStorage = (key: string): void => storage.removeItem(key)
/** Leaves what stands under keys that begin with `kept`. */
export const clearStorage = (kept: string): void =>
  keysOf(storage)
    .filter((key) => !key.startsWith(kept))
    .forEach(removeStorage)
/** In bytes, with the files that are kept. */
export async function storageSize(): Promise<number> {
  const texts = attempt(() => Object.entries(localStorage).reduce((sum, [key, text]) => sum + key.length + String(text).length, 0)) ?? 0
  const files = await navigator.storage?.estimate?.() // missing on older phones, and on plain http from another machine
  return texts + (files?.usage ?? 0)
}

/** Runs when another tab has changed what stands under one of the keys. */
export const onOtherTab = (keys: string[], run: () => void): void =>
  addEventListener('storage', ({ key }) => key !== null && keys.includes(key) && run())

/** JSON under a key; undefined when there is none or it is broken. */
export const readRecord = <Value>(key: string): Value | undefined => attempt(() => JSON.parse(readStorage(key)) as Value)
export const writeRecord = (key: string, value: unknown): boolean => writeStorage(key, JSON.stringify(value))

/** Lives as long as the browser tab. */
export const tabMemory = {
  read: (key: string): string => tab.getItem(key) ?? '',
  write: (key: string, text: string): void => attempt(() => tab.setItem(key, text)),
  /** Removes what stands under keys that begin so. */
  clear: (start: string): void =>
    keysOf(tab)
      .filter((key) => key.startsWith(start))
      .forEach((key) => tab.removeItem(key)),
}
