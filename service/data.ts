import { open, type Database, type Key } from 'lmdb'

// What people do in the app is kept in an embedded store under data/; DATA names another folder, and an empty one keeps nothing.
const folder = process.env.DATA ?? 'data'
const root = open({ ...(folder && { path: folder }), noSync: true, maxDbs: 200 })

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
