// Files that stay on the phone, whole or not at all. A browser keeps them in its database, also where the app came over plain http.

const prefix = 'kept:'

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open('files')
  return new Promise((done, fail) => {
    request.onupgradeneeded = () => request.result.createObjectStore('files')
    request.onsuccess = () => done(request.result)
    request.onerror = () => fail(request.error)
  })
}
/** Resolves once the phone has really done it: a full one takes a file back at the very end. */
async function use<Result>(mode: IDBTransactionMode, run: (files: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
  const database = await open()
  const transaction = database.transaction('files', mode)
  const request = run(transaction.objectStore('files'))
  return new Promise<Result>((done, fail) => {
    transaction.oncomplete = () => done(request.result)
    transaction.onabort = () => fail(transaction.error)
  }).finally(() => database.close())
}

/** A private tab on an iPhone keeps no `Blob`, but what makes one. */
interface Kept {
  content: ArrayBuffer
  type: string
}

/** Gives the path under which `keptFile` finds the file again. */
export async function keepFile(name: string, file: Blob): Promise<string> {
  const kept: Kept = { content: await file.arrayBuffer(), type: file.type }
  await use('readwrite', (files) => files.put(kept, name))
  return prefix + name
}
/** Undefined for any other address, and when the browser has thrown the file away. */
export async function keptFile(path: string): Promise<Blob | undefined> {
  if (!path.startsWith(prefix)) return
  const kept = await use<Kept | Blob | undefined>('readonly', (files) => files.get(path.slice(prefix.length)))
  return kept && 'content' in kept ? new Blob([kept.content], { type: kept.type }) : kept // earlier versions kept the `Blob`
}
export async function dropFile(path: string): Promise<void> {
  await use('readwrite', (files) => files.delete(path.slice(prefix.length)))
}
/** With their database: an empty one would still take room, and clearing a phone without files would fill it. */
export const clearKeptFiles = (): Promise<void> =>
  new Promise((done, fail) => {
    const request = indexedDB.deleteDatabase('files')
    request.onsuccess = () => done()
    request.onerror = () => fail(request.error)
  })
