import { markRaw, nextTick, shallowReactive, shallowRef, watch, type Component } from 'vue'
import { pages } from '@/pages'
import { entry, goTo, onUserMove, write, type Entry, type Spot } from './history'
import { createPage, findEntry, handedRecords, keepPlaces, toAddress, type Page, type QueryValues } from './page'
import { ignoreSecondTap } from '../double-tap'
import { showLoading, tellWaitsOf } from '../toast'
import { slide } from './slide'

/** Fetches the code of the page at a path. */
export type FetchPage = (path: string) => Promise<{ default: Component }>
let fetchPage: FetchPage
/** What has been fetched. A page is drawn without another wait for it, in which a second tap could open the page twice. */
const views = new Map<string, Component>()
/** Tells that a page is on its way, unless it is there at once. */
async function load(path: string): Promise<Component> {
  if (views.has(path)) return views.get(path)!
  const endLoading = showLoading(undefined, 200)
  try {
    const view = markRaw((await fetchPage(path)).default)
    views.set(path, view)
    return view
  } finally {
    endLoading()
  }
}
let reportLoadError: (error: unknown) => void

export const pageStack = shallowRef<Page[]>([])
export const topPage = () => pageStack.value.at(-1)
/** All mounted pages, the lower ones first: the stack's, the tabs, and one that is sliding out. */
export const livePages = shallowReactive(new Map<string, Page>())

/** The entry that is on the screen. When the user has gone back, history.state is ahead of it. */
let current: Entry = { stack: [], depth: 0 }

/** Brings the screen in line with the history. */
async function sync(still = false): Promise<void> {
  const next = entry()
  const before = pageStack.value
  const last = topPage()
  const stack = next.stack.map(({ id, address }) => livePages.get(id) ?? createPage(id, address))
  const top = stack.at(-1)!
  const visible = stack.slice(stack.findLastIndex((page) => !page.transparent))
  try {
    await Promise.all(visible.map(async (page) => (page.view ??= await load(page.path))))
  } catch (error) {
    reportLoadError(error)
    return last && goTo(current.depth)
  }
  current = next
  pageStack.value = stack
  const closed = [...livePages.values()].filter((page) => !stack.includes(page) && !page.tab)
  closed.forEach(unload)
  for (const page of stack) livePages.set(page.id, page)
  const isChange = !still && last && last !== top
  tellWaitsOf(top)
  const way = isChange && (stack.includes(last) ? 'in' : before.includes(top) && 'out')
  for (const page of livePages.values()) page.drawn = visible.includes(page) || (!!way && page.drawn)
  top.covered = false
  await nextTick()
  tellShown()
  const sliding = way && (way === 'in' ? slide(top, last, way) : slide(last, top, way))
  if (isChange && !(last.tab && top.tab)) void ignoreSecondTap(sliding || undefined)
  await sliding
  for (const page of closed) livePages.delete(page.id)
  for (const page of livePages.values()) {
    page.drawn = visible.includes(page)
    page.covered = page.drawn && page !== top
  }
}

let shown: Page | undefined
/** onShow and onHide take turns, whether the page or the whole app comes and goes. */
function tellShown(): void {
  const last = shown
  shown = document.hidden ? undefined : topPage()
  if (shown === last) return
  last?.element?.querySelectorAll<HTMLMediaElement>('video, audio').forEach((media) => media.pause()) // nobody could find it to stop it
  last?.hooks.hide.forEach(queueMicrotask) // each by itself: an error in it stops nothing else
  shown?.hooks.show.forEach(queueMicrotask)
}

const openers = new Map<string, (result: any) => void>()
function unload(page: Page): void {
  if (page === shown) shown = undefined
  page.hooks.unload.forEach(queueMicrotask)
  openers.get(page.id)?.(page.result)
  openers.delete(page.id)
}

/** Moves wait for each other, because going through the history and sliding take time. */
let moves = Promise.resolve()
const move = (step?: () => Promise<void>) => (moves = moves.then(step).catch(reportError).then(guardPopup))
/** Fulfils when no move is under way, that of a popup which is just closing included. */
export const standStill = (): Promise<void> => nextTick().then(() => moves)

/** Back on the bottom page would leave the app unasked, so that page has a second entry while a popup is open. */
async function guardPopup(): Promise<void> {
  const { stack, depth } = entry()
  const wanted = pageStack.value.length === 1 && topPage()!.popups.size ? 2 : stack.length
  if (wanted === depth) return
  if (wanted > depth) write(stack, wanted)
  else await goTo(wanted)
  current = entry()
}

let latest = 0
const refused = new Set<string>()
/**
 * Loads the page's code before anything changes, so that a failure leaves the user where he is.
 * What he does meanwhile cancels it, unless it comes `byItself`.
 */
async function prepare(path: string, query?: QueryValues, tab?: boolean, byItself = false): Promise<Spot | undefined> {
  const turn = byItself ? 0 : ++latest
  const isCancelled = () => !!turn && turn !== latest
  const address = toAddress(path, query, topPage()?.path)
  const target = findEntry(address)
  if (!target || (tab !== undefined && tab !== !!target.tab)) {
    if (!refused.has(path)) console.warn(`No page to open here: ${path}`)
    refused.add(path)
    return
  }
  try {
    await Promise.all([load(target.path), moves])
    if (isCancelled()) return
    const spot = toSpot(address)
    if (query) handedRecords.set(spot.id, query)
    return spot
  } catch (error) {
    if (!isCancelled()) reportLoadError(error)
  }
}
let opened = 0
function toSpot(address: string): Spot {
  const { path, tab } = findEntry(address)!
  return { id: tab ? path : `${Date.now()}.${++opened}`, address }
}

/** Puts a page on those pages of the stack that `slice(0, kept)` gives. */
const put = (spot: Spot, kept?: number, anew = false): Promise<void> =>
  move(async () => {
    const stack = [...entry().stack.slice(0, kept), spot]
    await goTo(Math.min(stack.length, entry().stack.length))
    write(stack)
    if (anew) {
      livePages.forEach(unload)
      livePages.clear()
      await nextTick() // unmounts them, or a tab would live on
    }
    await sync()
  })

/** Resolves with what the page gives to `closePage`, or with undefined when it is left in another way. */
export async function openPage<Result>(path: string, query?: QueryValues): Promise<Result | undefined> {
  const spot = await prepare(path, query, false)
  if (!spot) return
  void put(spot)
  return new Promise((done) => openers.set(spot.id, done))
}

/** Opens a page that the app itself needs, unless it is on top already. No tap keeps it away; it cancels what a tap is still loading. */
export async function bringPage(path: string, query?: QueryValues): Promise<void> {
  const spot = await prepare(path, query, false, true)
  if (!spot) return
  const isThere = () => findEntry(spot.address)!.path === topPage()?.path
  // A tap may just open the same page, or another request that was refused with this one. Who leaves it at once isn't led back.
  let last
  while (!isThere() && last !== moves) await (last = moves)
  if (isThere()) return
  latest++
  await put(spot)
}

/** Opens a page in place of the top ones. */
export async function replacePage(path: string, query?: QueryValues, count = 1): Promise<void> {
  const spot = await prepare(path, query, false)
  if (spot) await put(spot, -count)
}

export async function switchTab(path: string): Promise<void> {
  const spot = await prepare(path, {}, true)
  if (spot) await put(spot, 0)
}

/** Closes all pages, the tabs too, and opens one. */
export async function relaunch(path: string, query?: QueryValues): Promise<void> {
  const spot = await prepare(path, query)
  if (spot) await put(spot, 0, true)
}

/** Closes all that lies below the top page, the tabs too, and puts a tab there. */
export const renewBelow = (path: string): Promise<void> =>
  move(async () => {
    const top = entry().stack.at(-1)!
    const tab = toSpot(toAddress(path))
    await goTo(1)
    write([tab])
    write([tab, top])
    for (const page of livePages.values()) if (page.id !== top.id) unload(page)
    for (const id of livePages.keys()) if (id !== top.id) livePages.delete(id)
    await nextTick() // unmounts them, or the tab would live on
    await sync()
  })

/** Adds to the address of a page what it must know after a reload; nothing once the page is no longer on top. */
export const amendAddress = (page: Page, query: QueryValues): Promise<void> =>
  move(async () => {
    const { stack, depth } = entry()
    const { id, address } = stack.at(-1)!
    if (id !== page.id) return
    write([...stack.slice(0, -1), { id, address: toAddress(address.slice(1), query) }], depth)
    current = entry()
  })

export const closePage = (result?: unknown): Promise<void> => closePages(1, result)
export function closePages(count: number, result?: unknown): Promise<void> {
  latest++
  return move(async () => {
    const { stack } = entry()
    const top = topPage()!
    if (refusesToClose(top)) return
    if (stack.length === 1 && !top.tab) return void switchTab(`/${pages[0].path}`) // a link from outside opened it
    top.result = result
    const below = pageStack.value.at(-1 - count)
    if (below && result !== undefined && !openers.has(top.id)) below.missed = top
    await goTo(Math.max(1, stack.length - count))
    await sync()
  })
}

/** A page that can't show what the service told is left as if its code had not come. */
export function leaveLostPage(error: unknown): void {
  reportLoadError(error)
  void closePage()
}

const refusesToClose = (page: Page) => [...page.hooks.backPress].some((ask) => ask())

function closePopup(): boolean {
  const close = [...topPage()!.popups].at(-1)
  close?.()
  return !!close
}

/** A typed address, or a plain link to one, opens its page on top. */
function adoptAddress(): void {
  if (entry()) return
  const address = findEntry(location.hash) ? location.hash : `#/${pages[0].path}`
  write([...(findEntry(address)!.tab ? [] : current.stack), toSpot(address)])
}

/** `onLoadError` tells the user that a page's code can't be loaded. `first` comes in place of the page that the address names. */
export function startPages(from: FetchPage, onLoadError: (error: unknown) => void, first?: string): Promise<void> {
  fetchPage = from
  reportLoadError = onLoadError
  onUserMove((event) => {
    latest++
    adoptAddress()
    void move(async () => {
      const top = topPage()!
      const back = entry().depth < current.depth
      if (back && (closePopup() || refusesToClose(top) || top.keepOpen)) await goTo(current.depth)
      else await sync(event.hasUAVisualTransition)
    })
  })
  addEventListener('keydown', (event) => event.key === 'Escape' && !event.isComposing && closePopup())
  document.addEventListener('visibilitychange', tellShown)
  addEventListener('pagehide', () => keepPlaces(livePages.values()))
  watch(
    () => topPage()?.popups.size,
    () => void move(),
  )
  adoptAddress()
  return first ? put(toSpot(`#${first}`), 0) : move(sync)
}
