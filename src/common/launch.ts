import { shallowRef } from 'vue'
import { clearLaunchArguments, closeSplash, installPackage, openOutside, readLaunchArguments, restartApp } from '@/platform/app'
import { downloadFile, sha256 } from '@/platform/files'
import { getNetworkType, onNetworkChange, type NetworkType } from '@/platform/network'
import { openPage, startPages, topPage, type FetchPage } from '@/platform/page-stack'
import { clearNotifications, createNotification, getPushClientId, onPushClick, onPushReceive, type PushMessage } from '@/platform/push'
import { standIn } from '@/platform/stand-in'
import { readRecord, readStorage, writeStorage } from '@/platform/storage'
import type { PlatformName } from '@/platform/system'
import { $showTips, showLoading, showModal } from '@/platform/toast'
import { ask } from './ajax'
import { isTrial, settings } from './settings'
import { store } from './store'
import { getSystem } from './utils'

const home = '/pages/tabbar/index/index'
const guide = '/pages/index/guide/guide'
const treaty = '/pages/other/treaty/treaty'
/** What the user is asked to agree to, readable before he does. */
const legalPages = /^#\/pages\/my\/establish\/(useragreement|privacypolicy)\b/

/** On iOS the agreement page asks, elsewhere the privacy prompt. */
const consentKey = () => (getSystem().platform === 'ios' ? 'indexTreaty' : 'privacyPrompt')
export const hasConsent = (): boolean => !!readStorage(consentKey())
export const giveConsent = (): boolean => writeStorage(consentKey(), 'true')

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

/** The page that a link from outside names; empty when the app was simply started, or reloaded where it asks for consent. */
const linkedPage = (): string => {
  const path = location.hash.slice(1)
  return path.startsWith('/pages/') && !path.startsWith(home) && !path.startsWith(treaty) ? path : ''
}
let link = ''
/** What comes once the user has agreed. The guide waits for the first start without a link. */
export const firstPage = (): string => link || (readStorage('oneopen') ? home : guide)

/** Where most taps lead, in the order of the way. On a slow network these pages open at once when their code is there already. */
const mainRoad = [
  'pages/index/courseDetail/courseDetail',
  'pages/other/login/login',
  'pages/index/audioDetail/audioDetail',
  'pages/index/order/order',
  'pages/index/paymentSuccess/paymentSuccess',
  'pages/my/orderList/orderList',
]

export async function launch(fetchPage: FetchPage): Promise<void> {
  const open = async (first?: string) => {
    await startPages(fetchPage, tellLoadError, first)
    closeSplash().catch(() => {})
  }
  const isReading = !hasConsent() && legalPages.test(location.hash)
  if (!isReading) link = linkedPage()
  if (!hasConsent() && getSystem().platform === 'android') {
    if (isReading) return open()
    await askForConsent()
  }
  void watchNetwork()
  restoreUser()
  store.downloadAudio = readRecord('downloadAudio') ?? {}
  void checkForPackage()
  await open(isReading || (link && hasConsent()) ? undefined : hasConsent() ? firstPage() : treaty)
  installPushHandlers()
  openAppLink()
  const fetchAhead = (path: string) => fetchPage(path).catch(() => {})
  void fetchAhead('pages/other/notNetwork/notNetwork') // without a network it is too late to load it
  setTimeout(async () => {
    for (const path of mainRoad) await fetchAhead(path)
  }, 2000)
  document.addEventListener('visibilitychange', () => (document.hidden ? clearLaunchArguments() : openAppLink()))
  getPushClientId().then(
    (id) => (store.clientId = id),
    () => {},
  )
}

async function watchNetwork(): Promise<void> {
  const report = (type: NetworkType) => {
    store.networkType = type
    if (type === 'none') $showTips('当前无网络')
  }
  onNetworkChange(report)
  report(await getNetworkType())
}

export function restoreUser(): void {
  const user = readRecord<typeof store.userinfo>('userinfo')
  const sign = readStorage('sign') // signing out, for want of a user, would empty it
  if (user) store.changeUserinfo(user)
  if (user?.uid && sign) store.setSign(sign)
}

const askToRestart = () =>
  showModal({ title: '更新提示', content: 'app已更新，请点击确定安装并重启', confirmText: '确定', hideCancel: true })

/** The code of a page didn't come: for want of a network, or because a newer app stands in the place of the one that runs. */
export async function tellLoadError(): Promise<void> {
  const text = '页面加载失败，请稍后再试'
  if (!topPage()) {
    await showModal({ content: text, confirmText: '重试', hideCancel: true }) // there is nothing else to tap yet
    return restartApp()
  }
  $showTips(text)
  const script = document.querySelector('script[src]')!.getAttribute('src')!
  const isReplaced = await downloadFile(location.pathname).then(
    async (start) => !(await start.text()).includes(script),
    () => false,
  )
  if (isReplaced && (await askToRestart())) await restartApp()
}

/** Installs a newer package of the app's own pages, if the service has one. */
async function checkForPackage(): Promise<void> {
  try {
    const { url, digest } = await ask('/system/appWgt', { version: getSystem().version })
    if (!url?.startsWith('https:')) return
    const file = await downloadFile(url).finally(showLoading('正在更新'))
    if ((await sha256(file)) !== digest) return
    if (!(await askToRestart())) return
    await installPackage(file).finally(showLoading('正在更新'))
    await restartApp()
  } catch (error) {
    console.warn('No update was installed:', error)
  }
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

/** Leads to the app's page in the phone's store; a trial has none. */
export function openAppStore(): void {
  if (isTrial) return void standIn('应用商店')
  const { platform } = getSystem()
  openOutside(
    platform === 'ios' ? `itms-apps://itunes.apple.com/app/id${settings.appStoreId}` : `market://details?id=${settings.packageId}`,
  )
}
