import { shallowReactive, type Component } from 'vue'
import { pages, type PageEntry } from '@/pages'
import { tabMemory } from '../storage'
import { entry } from './history'

/** What a page reads; anyone can write an address, so every value may be missing. */
export type Query = Record<string, string | undefined>
/** What a page is opened with. Objects don't go into the address: they travel in memory beside it. */
export type QueryValues = Record<string, string | number | boolean | object | null | undefined>

export interface Hooks {
  show: () => void
  hide: () => void
  unload: () => void
  reachBottom: () => void
  pageScroll: (scroll: { scrollTop: number }) => void
  /** Returns true to keep the page open. Not async: the browser has gone back already, and the address must be put right at once. */
  backPress: () => boolean | void
}

export interface Page extends PageEntry {
  id: string
  query: Query
  /** What came beside the address. */
  records: QueryValues
  hooks: { [Name in keyof Hooks]: Set<Hooks[Name]> }
  /** What closes each open popup, the latest last. */
  popups: Set<() => void>
  /** Missing until the page is first drawn: after a reload only the top page is. */
  view?: Component
  element?: HTMLElement
  drawn: boolean
  /** Seen behind the top page, out of reach. It waits for the end of a slide, because `inert` styles every element anew. */
  covered: boolean
  scrollTop: number
  /** Its header leaves room for the mini player. */
  allowsPlayer?: boolean
  /** For the page that opened this one. */
  result?: unknown
  /** The page that was closed above this one with a result, when a reload had ended the waiting for it. */
  missed?: Page
}

/** Shared links can be all lower case. */
const table = new Map(pages.map((entry) => [entry.path.toLowerCase(), entry]))

// A plus in a link that the service made is a plus, not a space.
const parse = (path: string, folder = '') => new URL(path.replaceAll('+', '%2B'), `http://app/${folder}`)

export function findEntry(address: string): PageEntry | undefined {
  return table.get(parse(address.slice(1)).pathname.slice(1).toLowerCase())
}

/** "./lesson" or "/pages/index/lesson/lesson?id=1" and more values, as "#/pages/index/lesson/lesson?id=1&…" */
export function toAddress(path: string, query: QueryValues = {}, from?: string): string {
  const url = parse(path, from)
  for (const [name, value] of Object.entries(query))
    if (value !== undefined && typeof value !== 'object') url.searchParams.set(name, String(value))
  return `#${url.pathname}${url.search.replaceAll('+', '%20')}`
}

/** The records of pages that are about to be created, by their id. */
export const handedRecords = new Map<string, QueryValues>()

/** How far each page had scrolled when the browser left the app, by its id. It counts after a reload and when the browser comes back. */
const places: Record<string, number> = entry() ? JSON.parse(tabMemory.read('places') || '{}') : {}
export const keepPlaces = (open: Iterable<Page>): void =>
  tabMemory.write('places', JSON.stringify(Object.fromEntries([...open].map(({ id, scrollTop }) => [id, scrollTop]))))

export function createPage(id: string, address: string): Page {
  const records = handedRecords.get(id) ?? {}
  handedRecords.delete(id)
  const scrollTop = places[id] ?? 0
  delete places[id]
  return shallowReactive({
    ...findEntry(address)!,
    id,
    query: Object.fromEntries(parse(address.slice(1)).searchParams),
    records,
    hooks: { show: new Set(), hide: new Set(), unload: new Set(), reachBottom: new Set(), pageScroll: new Set(), backPress: new Set() },
    popups: shallowReactive(new Set()),
    drawn: false,
    covered: false,
    scrollTop,
  })
}
