import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { open, type Database, type Key } from 'lmdb'

// What people do in the app is kept in an embedded store under data/; DATA names another folder, and an empty one keeps nothing.
const folder = process.env.DATA ?? 'data'
const path = folder || mkdtempSync(join(tmpdir(), 'korvani-'))
const root = open({ path, noSync: true, maxDbs: 200 })
if (!folder) {
  try {
    rmSync(path, { recursive: true }) // an open store needs no names for its files, and nothing stays behind however the service ends
  } catch {} // Windows keeps them
}

export interface Table<Row, Id extends Key = number> {
  get: (id: Id) => Row | undefined
  put: (id: Id, row: Row) => void
  remove: (id: Id) => void
  all: () => Row[]
}

/** A table of plain records. `seed` fills it when the store is new. */
export function table<Row, Id extends Key = number>(name: string, seed: () => Iterable<[Id, Row]> = () => []): Table<Row, Id> {
  const rows = root.openDB({ name }) as Database<Row, Id>
  const isNew = !root.get(`seeded ${name}`)
  if (isNew) {
    rows.transactionSync(() => {
      for (const [id, row] of seed()) rows.putSync(id, row)
    })
    root.putSync(`seeded ${name}`, true)
  }
  return {
    get: (id) => rows.get(id),
    put: (id, row) => rows.putSync(id, row),
    remove: (id) => rows.removeSync(id),
    all: () => [...rows.getRange().map(({ value }) => value)],
  }
}
