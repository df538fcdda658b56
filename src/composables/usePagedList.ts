import { reactive, toValue, type MaybeRefOrGetter } from 'vue'
import type { Api, DataOf, FieldsOf, PageFields, PagedList } from '@/api'
import { ask, failureText } from '@/common/ajax'
import { latestMark } from '@/common/marks'
import { useFresh } from './useFresh'

/** The paths that answer with a page of a list, or with its items alone. */
export type ListPath = { [P in keyof Api]: Api[P]['data'] extends { list?: any[] } | any[] ? P : never }[keyof Api]
export type ItemOf<P extends ListPath> = Api[P]['data'] extends { list?: (infer Item)[] } | (infer Item)[] ? Item : never
type OwnFields<P extends ListPath> = Omit<FieldsOf<P>, keyof PageFields | 'p'>

export interface PagedListState<Item, Reply = unknown> {
  list: Item[]
  /** The last page that came. */
  page: number
  /** The latest answer, for what it tells beside the items. */
  reply?: Reply
  /** A next page can be asked for. */
  loadkey: boolean
  loading: boolean
  /** The whole list is here. */
  loaded: boolean
  /** The whole list is here, and it has no items. */
  readonly empty: boolean
  /** The last request failed; `next` tries it again. */
  failed: boolean
  /** The service's own text for that. */
  refusal?: string
}
export interface PagedListOptions<Item> {
  size?: number
  /** The service alone knows the size of its pages, ten: it takes no other. */
  isFixed?: boolean
  /** What the oldest paths call the page. */
  pageName?: 'p'
  /** The first page is all that is wanted. */
  single?: boolean
  /** Pages differ in length: only one without items is the last. */
  endsEmpty?: boolean
  /** A page that isn't full is the last, whatever the total says; a list without one ends after so many items. */
  endsAt?: number
  /** Each item as the page shows it. */
  map?: (item: any) => Item
}
type RowKey<Item> = (item: Item, index: number) => unknown

/**
 * Pages through a list of the service. `fields` is read at each request; after it has changed, `reset` starts over
 * and drops what an older question is still to bring.
 */
export function usePagedList<P extends ListPath, Item = ItemOf<P>>(
  path: MaybeRefOrGetter<P>,
  fields: MaybeRefOrGetter<OwnFields<P>>,
  { size = 10, isFixed, pageName, single, endsEmpty, endsAt, map }: PagedListOptions<Item> = {},
) {
  const state = reactive({
    list: [],
    page: 0,
    loadkey: true,
    loading: false,
    loaded: false,
    get empty(): boolean {
      return this.loaded && !this.list.length
    },
    failed: false,
  }) as PagedListState<Item, DataOf<P>>
  const follow = useFresh(refresh)
  /** The pages that were asked for last: no other answer counts, and after a failure `next` asks for them again. */
  let question = [1]
  const upTo = (page: number) => Array.from({ length: page }, (_, i) => i + 1)

  /** Asks for the next page alone, or anew for all up to one. */
  async function load(pages: number[], rowKey?: RowKey<Item>): Promise<void> {
    question = pages
    const first = pages[0]!
    const page_number = size * pages.length
    const parts = isFixed ? pages.map((page) => ({ [pageName ?? 'page']: page })) : [{ page: first, page_number }]
    state.loading = true
    state.loadkey = state.failed = false
    state.refusal = undefined
    const isRefresh = first === 1 && state.list.length > 0
    /** The answer must not be older than a tap on a mark that is shown. */
    async function askAll(): Promise<any[]> {
      const mark = latestMark()
      if (isRefresh && mark) await mark
      const replies = await Promise.all(parts.map((part) => ask(toValue(path), { ...toValue(fields), ...part } as any)))
      return pages === question && isRefresh && latestMark() !== mark ? askAll() : replies
    }
    try {
      const replies = await follow(askAll())
      if (pages !== question) return
      const items = replies.flatMap((reply: any) => (Array.isArray(reply) ? reply : (reply.list ?? [])))
      const { total } = replies[0] as PagedList<any>
      // Items have left the list meanwhile: this page has skipped as many. One behind the last may count none.
      const hasSkipped = first > 1 && Number(total) > 0 && Number(total) < Number((state.reply as PagedList<any>).total)
      if (hasSkipped) return load(upTo(first))
      state.reply = replies[0]
      const shown = first === 1 ? [] : state.list
      let come: Item[] = map ? items.map(map) : items
      if (rowKey) {
        const keys = new Set(shown.map(rowKey))
        keys.delete(undefined) // not every service gives each row an id
        come = come.filter((item, i) => !keys.has(rowKey(item, shown.length + i)))
      }
      state.list = [...shown, ...come]
      state.page = first - 1 + Math.max(1, Math.ceil(items.length / size))
      const isShort = items.length < (endsEmpty ? 1 : page_number)
      const isWhole = (count: number) => state.list.length >= count
      if (single) state.loaded = true
      else if (endsAt) state.loaded = isShort || isWhole(Number(total) || endsAt)
      else state.loaded = total === undefined ? isShort : !items.length || isWhole(total)
    } catch (error) {
      if (pages !== question) return
      Object.assign(state, { failed: true, refusal: failureText(error) })
    }
    state.loading = false
    state.loadkey = state.failed || !state.loaded
  }

  /** Starts over. What is shown stays until the first page is there, unless `clear` is set. */
  function reset(clear = false): Promise<void> {
    if (clear) Object.assign(state, { list: [], page: 0, reply: undefined, loaded: false })
    return load([1])
  }
  /** Asks again for all that is shown, so that the user keeps his place. */
  function refresh(): Promise<void> {
    return load(upTo(Math.max(1, state.page)))
  }
  /**
   * Asks for the next page, unless a request runs or all is here. After a failure it asks for the same again.
   * `rowKey` tells what is here already, because newer items have pushed it onto that page.
   */
  async function next(rowKey?: RowKey<Item>): Promise<void> {
    if (state.loadkey) await load(state.failed ? question : [state.page + 1], rowKey)
  }
  return Object.assign(state, { reset, refresh, next })
}
export type PagedListHandle<Item> = PagedListState<Item> & {
  reset: (clear?: boolean) => Promise<void>
  refresh: () => Promise<void>
  next(rowKey?: RowKey<Item>): Promise<void>
}
