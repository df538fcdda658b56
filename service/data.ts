import { existsSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { open, type Database, type Key } from 'lmdb'
import { Refusal } from './call'

// What people do in the app is kept in an embedded store under data/; DATA names another folder, and an empty one keeps nothing.
const folder = process.env.DATA ?? (import.meta.env.DEV ? '' : 'data')
// Early versions began a new store with each change of the samples, up to number 17. The newest that is there goes on.
const stores = Array.from({ length: 17 }, (_, i) => join(folder, String(17 - i)))
const path = folder ? (stores.find((store) => existsSync(store)) ?? stores[0]!) : mkdtempSync(join(tmpdir(), 'korvani-'))
const root = openStore()
if (!folder) {
  try {
    rmSync(path, { recursive: true }) // an open store needs no names for its files, and nothing stays behind however the service ends
  } catch {} // Windows keeps them
}

function openStore() {
  try {
    return open({ path, noSync: !folder, maxDbs: 500 })
  } catch (error) {
    console.error(`DATA names a folder that can't be used: ${(error as Error).message}`)
    process.exit(1)
  }
}

/**
 * What the action writes is kept as a whole, or not at all when it throws or the service is killed.
 * Each request is one such action; it can't wait for anything.
 */
export const transaction = <Result>(action: () => Result): Result => root.transactionSync(action)

/** Does once in the life of a store what fills a part of it. The store remembers its name: under another one it would be filled again. */
export const once = (part: string, fill: () => void): void =>
  transaction(() => {
    if (root.get(part)) return
    fill()
    root.putSync(part, true)
  })

/** Ids can come from outside: one that is missing or too long is none. */
const isId = (id: Key): boolean => String(id).length <= 500 && ![id].flat().some((part) => part === undefined || Number.isNaN(part))

export interface Table<Row, Id extends Key = number> {
  get: (id: Id) => Row | undefined
  put: (id: Id, row: Row) => void
  remove: (id: Id) => void
  /** In the order of their ids, like all lists of rows. */
  all: () => Row[]
  /** The ids that begin with this number, without reading the rows. */
  idsUnder: (first: number) => Iterable<Id>
  /** The next number, for tables whose ids count up. No row ever gets that of a removed one. */
  newId: () => number
  /**
   * Finds rows by a field of theirs, however many others there are. Say it once, beside the table:
   * `const ordersOf = orders.by('uid')`, then `ordersOf(uid)`; `ordersOf(uid, 1)` reads the last one alone.
   */
  by: <Field extends keyof Row & string>(field: Field) => (value: Row[Field] & Key, latest?: number) => Row[]
  /**
   * Lists the ids of a group, the lowest rank first, without reading the rows. `places` tells each group that a row is in, and its rank there:
   * `const newestOf = items.ranked('newest of type', (item) => [[item.type, -item.time]])`, then `newestOf(type)`.
   * What stands at `[topic, type, rank]` is found by `(topic, type)`, and by `(topic)` alone, type after type.
   */
  ranked: (name: string, places: (row: Row) => Place[]) => (...group: number[]) => Iterable<Ranked<Id>>
}
type Place = [...group: number[], rank: number]
export interface Ranked<Id = number> {
  id: Id
  rank: number
}

/**
 * A table of plain records. `seed` fills it once in the life of a store, whatever the seed says later.
 * Stores outlive versions: who changes the shape of a row converts the old ones.
 */
export function table<Row, Id extends Key = number>(name: string, seed: () => Iterable<[Id, Row]> = () => []): Table<Row, Id> {
  const rows = root.openDB({ name }) as Database<Row, Id>
  const indexes = new Map<string, { index: Database<Id, Key>; keysOf: (row: Row) => Key[] }>()

  /** Tells the indexes that a row takes the place of another. */
  function change(id: Id, row?: Row): void {
    const old = indexes.size ? rows.get(id) : undefined
    for (const { index, keysOf } of indexes.values()) {
      const [from, to] = [old ? keysOf(old) : [], row ? keysOf(row) : []]
      if (JSON.stringify(from) === JSON.stringify(to)) continue
      for (const key of from) index.removeSync(key, id)
      for (const key of to) index.putSync(key, id)
    }
  }

  function addIndex(label: string, allKeys: (row: Row) => Key[]): Database<Id, Key> {
    const index = root.openDB<Id, Key>({ name: `${name} by ${label}`, dupSort: true, encoding: 'ordered-binary' })
    const keysOf = (row: Row) => allKeys(row).filter(isId)
    // Anew at each start: an older version that has written meanwhile didn't keep the indexes that are new since.
    transaction(() => {
      index.clearSync()
      for (const { key: id, value: row } of rows.getRange()) for (const key of keysOf(row)) index.putSync(key, id)
    })
    indexes.set(label, { index, keysOf })
    return index
  }

  once(`seeded ${name}`, () => {
    for (const [id, row] of seed()) rows.putSync(id, row)
  })
  return {
    get: (id) => (isId(id) ? rows.get(id) : undefined),
    put(id, row) {
      if (!isId(id)) throw new Refusal('编号有误')
      change(id, row)
      rows.putSync(id, row)
    },
    remove(id) {
      if (!isId(id)) return
      change(id)
      rows.removeSync(id)
    },
    all: () => [...rows.getRange().map(({ value }) => value)],
    idsUnder: (first) => rows.getKeys({ start: [first], end: [first, Number.MAX_VALUE] }),
    newId() {
      const [last = 0] = rows.getKeys({ reverse: true, limit: 1 }) as Iterable<number>
      const id = Math.max(last, root.get(`last ${name}`) ?? 0) + 1
      root.putSync(`last ${name}`, id)
      return id
    },
    by(field) {
      const index = addIndex(field, (row) => [row[field] as Key])
      // Not `getValues`: in a transaction that reads keys where none were written.
      const ids = (value: Key, limit?: number) =>
        [...index.getRange({ start: value, end: value, inclusiveEnd: true, reverse: !!limit, limit })].map((entry) => entry.value)
      return (value, latest) => (isId(value) ? ids(value, latest).map((id) => rows.get(id)!) : [])
    },
    ranked(label, places) {
      const index = addIndex(label, places)
      return (...group) =>
        index
          .getRange({ start: group, end: [...group, Number.MAX_VALUE] })
          .map(({ key, value: id }) => ({ id, rank: (key as Place).at(-1)! }))
    },
  }
}
