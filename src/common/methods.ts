import type { FieldsOf } from '@/api'
import type { UserInfo } from '@/api/records'
import { openPage } from '@/platform/page-stack'
import { showToast } from '@/platform/toast'
import { ask } from './ajax'
import { store } from './store'

const openLogin = () => void openPage('/pages/other/login/login')

/** Whether someone is signed in. A guest gets the sign-in page, unless `jump` is false. */
export function $judgeLogin(jump = true): boolean {
  const signedIn = !!store.userinfo.uid
  if (!signedIn && jump) openLogin()
  return signedIn
}

/** As `$judgeLogin`, but needs the sign too, and tells the guest first why the sign-in page comes. */
export function isLogin(): boolean {
  if (store.userinfo.uid && store.sign) return true
  $showTips('请先登录', 1000)
  setTimeout(openLogin, 1000)
  return false
}

export const $showTips = (title: string, duration = 1500): void => showToast(title, duration)

export const $modifyUserInfo = (patch: Partial<UserInfo> = {}): void => store.changeUserinfo({ ...store.userinfo, ...patch })

/** Files what a signed-in user has opened in the browsing history. */
export function $BHistory(entry: FieldsOf<'/my/browsing'>): void {
  if ($judgeLogin(false)) ask('/my/browsing', entry).catch(() => {})
}
