import { installPackage, openOutside, restartApp } from '@/platform/app'
import { downloadFile, sha256 } from '@/platform/files'
import { topPage } from '@/platform/page-stack'
import { standIn } from '@/platform/stand-in'
import { $showTips, showLoading, showModal } from '@/platform/toast'
import { ask } from './ajax'
import { isTrial, settings } from './settings'
import { getSystem } from './utils'

// How the app gives way to a newer one.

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
  const script = document.querySelector('script[type=module]')!.getAttribute('src')!
  // The browser may keep the start page: the address is new, so that the server is asked.
  const isReplaced = await downloadFile(`${location.pathname}?${Date.now()}`).then(
    async (start) => !(await start.text()).includes(script),
    () => false,
  )
  if (isReplaced && (await askToRestart())) await restartApp()
}

/** Installs a newer package of the app's own pages, if the service has one. */
export async function checkForPackage(): Promise<void> {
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

/** Leads to the app's page in the phone's store; a trial has none. */
export function openAppStore(): void {
  if (isTrial) return void standIn('应用商店')
  const { platform } = getSystem()
  openOutside(
    platform === 'ios' ? `itms-apps://itunes.apple.com/app/id${settings.appStoreId}` : `market://details?id=${settings.packageId}`,
  )
}
