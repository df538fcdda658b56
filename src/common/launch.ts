import { shallowRef } from 'vue'
import { clearLaunchArguments, closeSplash, readLaunchArguments } from '@/platform/app'
import { getNetworkType, onNetworkChange, type NetworkType } from '@/platform/network'
import { openPage, startPages, topPage, type FetchPage } from '@/platform/page-stack'
import { clearNotifications, createNotification, getPushClientId, onPushClick, onPushReceive, type PushMessage } from '@/platform/push'
import { onOtherTab, readRecord, readStorage, writeStorage } from '@/platform/storage'
import type { PlatformName } from '@/platform/system'
import { $showTips } from '@/platform/toast'
import { isAsking } from './ajax'
import { restoreUser } from './signIn'
import { store } from './store'
import { checkForPackage, tellLoadError } from './updates'
import { getSystem } from './utils'

const home = '/pages/tabbar/index/index'
const guide = '/pages/index/guide/guide'
const treaty = '/pages/other/treaty/treaty'
/** The app opens these by itself when it is time. An address that names one is no link: the app starts as always. */
const timely = [home, treaty, '/pages/other/update/update']
/** What the user is asked to agree to, readable before he does. */
const legalPages = /^#\/pages\/my\/establish\/(useragreement|privacypolicy)\b/

/** On iOS the agreement page asks, elsewhere the privacy prompt. */
const consentKey = () => (getSystem().platform === 'ios' ? 'indexTreaty' : 'privacyPrompt')
export const hasConsent = (): boolean => !!readStorage(consentKey())
export function giveConsent(): boolean {
  keepShareCode()
  return writeStorage(consentKey(), 'true')
}

/** The user may register days later, and his inviter is still known. */
const keepShareCode = () => store.shareCode && writeStorage('shareCode', store.shareCode)
/** Notes whose link was followed: the last one's, where it was passed on. */
function noteSharer(): void {
  const sharer = new URLSearchParams(location.hash.split('?')[1]).getAll('shareCode').findLast(Boolean)
  // Some apps take the text behind a link for a part of it.
  store.shareCode = (sharer || store.shareCode || readStorage('shareCode')).split('，')[0]!
  if (hasConsent()) keepShareCode()
}

/** Set while the privacy prompt waits for its answer. */
export const privacyPrompt = shallowRef<() => void>()
const askForConsent = () =>
  new Promise<void>((agreed) => {
    privacyPrompt.value = () => {
      giveConsent()
      privacyPrompt.value = undefined
      agreed()
    }
  })

/** The page that a link from outside names; empty when the app was simply started. */
const linkedPage = (): string => {
  const path = location.hash.slice(1)
  return path.startsWith('/pages/') && !timely.some((page) => path.startsWith(page)) ? path : ''
}
let link = ''
/** What comes once the user has agreed. The guide waits for the first start without a link. */
export const firstPage = (): string => link || (readStorage('oneopen') ? home : guide)

/** Where most taps lead, in the order of the way, then the longest pages. With their code there they open at once, on a slow network too. */
const mainRoad = [
  'pages/index/courseDetail/courseDetail',
  'pages/other/login/login',
  'pages/index/audioDetail/audioDetail',
  'pages/my/mydownload/mydownload', // what is kept for a time without a network
  'pages/index/morningReadDetail/morningReadDetail',
  'pages/index/order/order',
  'pages/index/paymentSuccess/paymentSuccess',
  'pages/my/orderList/orderList',
  'pages/money/details/shares',
  'pages/money/details/fund',
  'pages/money/details/sharesIndex',
  'pages/money/details/contrast',
]

let tellOpened = () => {}
/**
 * Fulfils once the first page has its content: no request runs any more, and no picture has come for a second.
 * Code that may be needed later comes after that.
 */
export const contentShown = new Promise<void>((done) => (tellOpened = done)).then(async () => {
  const count = () => performance.getEntriesByType('resource').length
  let last: number
  do {
    last = count()
    await new Promise((done) => setTimeout(done, 1000))
  } while (isAsking() || count() > last)
})

export async function launch(fetchPage: FetchPage): Promise<void> {
  const open = async (first?: string) => {
    await startPages(fetchPage, tellLoadError, first)
    closeSplash().catch(() => {})
  }
  const isReading = !hasConsent() && legalPages.test(location.hash)
  if (!isReading) link = linkedPage()
  noteSharer()
  addEventListener('popstate', ({ state }) => state || noteSharer())
  if (!hasConsent() && getSystem().platform === 'android') {
    if (isReading) return open() // the home tab starts the app anew, and then it asks
    await askForConsent()
  }
  void watchNetwork()
  if (!restoreUser() && history.state) link = '' // that page was another user's; without a state it is a link that was just followed
  readDownloads()
  onOtherTab(['downloadAudio'], readDownloads)
  const first = hasConsent() ? firstPage() : treaty
  await open(isReading || first === link ? undefined : first) // where the address names the page, the pages below it come back too
  void checkForPackage() // after what the page asks for: a browser sends only six requests at a time
  installPushHandlers()
  openAppLink()
  tellOpened()
  void contentShown.then(async () => {
    for (const path of mainRoad) await fetchPage(path).catch(() => {})
  })
  document.addEventListener('visibilitychange', () => (document.hidden ? clearLaunchArguments() : openAppLink()))
  getPushClientId().then(
    (id) => (store.clientId = id),
    () => {},
  )
}

const readDownloads = () => void (store.downloadAudio = readRecord('downloadAudio') ?? {})

async function watchNetwork(): Promise<void> {
  const report = (type: NetworkType) => {
    store.networkType = type
    if (type === 'none') $showTips('当前无网络')
  }
  onNetworkChange(report)
  report(await getNetworkType())
}

/** The page that a push message leads to; empty when it names none. */
export function pushTarget({ aps, payload = '' }: PushMessage, platform: PlatformName): string {
  const target = platform === 'ios' ? (/payload=(.*);end$/s.exec(aps?.alert?.intent ?? payload)?.[1] ?? '') : payload
  return /^\/pages/i.test(target) ? target : ''
}

function installPushHandlers(): void {
  const { platform } = getSystem()
  onPushClick((message) => {
    clearNotifications()
    const target = pushTarget(message, platform)
    const top = topPage()
    const isOnTop = top?.query.id && target.includes(top.path) && target.includes(top.query.id)
    if (target && !isOnTop) void openPage(target)
  })
  onPushReceive(({ title, content, payload, aps }) =>
    createNotification(
      platform === 'ios' ? { title: aps?.alert?.title, content, payload: aps?.alert?.intent } : { title, content, payload },
    ),
  )
}

/** The page in a link "korvani://…"; empty when it is none of ours. */
export function appLinkTarget(text: string): string {
  try {
    const target = text.startsWith('korvani://') ? decodeURIComponent(text.slice(10)) : ''
    return /^\/pages/i.test(target) ? target : ''
  } catch {
    return ''
  }
}
function openAppLink(): void {
  setTimeout(() => {
    const target = appLinkTarget(readLaunchArguments())
    if (target && hasConsent()) void openPage(target)
  })
}
