// Files that stay on the phone, whole or not at all. A browser keeps them in its database, also where the app came over plain http.

const prefix = 'kept:'

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open('files')
  request.onupgradeneeded = () => request.result.createObjectStore('files')
  return settle(request)
}
const settle = <Result>(request: IDBRequest<Result>): Promise<Result> =>
  new Promise((done, fail) => {
    request.onsuccess = () => done(request.result)
    request.onerror = () => fail(request.error)
  })
async function use<Result>(mode: IDBTransactionMode, run: (files: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
  const database = await open()
  try {
    return await settle(run(database.transaction('files', mode).objectStore('files')))
  } finally {
    database.close()
  }
}

/** Gives the path under which `keptFile` finds the file again. */
export async function keepFile(name: string, file: Blob): Promise<string> {
  await use('readwrite', (files) => files.put(file, name))
  return prefix + name
}
/** Undefined for any other address, and when the browser has thrown the file away. */
export async function keptFile(path: string): Promise<Blob | undefined> {
  if (path.startsWith(prefix)) return use('readonly', (files) => files.get(path.slice(prefix.length)))
}
export const clearKeptFiles = (): Promise<void> => use('readwrite', (files) => files.clear())
