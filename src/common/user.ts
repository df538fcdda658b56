import type { FieldsOf } from '@/api'
import type { UserInfo } from '@/api/account'
import { openPage, topPage, type QueryValues } from '@/platform/page-stack'
import { readStorage, writeStorage } from '@/platform/storage'
import { $showTips } from '@/platform/toast'
import { ask } from './ajax'
import { store } from './store'

const login = '/pages/other/login/login'

/** Whether someone is signed in. A guest gets the sign-in page, unless `jump` is false. */
export function $judgeLogin(jump = true): boolean {
  const signedIn = !!store.userinfo.uid
  if (!signedIn && jump) void openPage(login)
  return signedIn
}

/** Whether this is the signed-in user; some replies give ids as text. */
export const isMe = (uid?: number | string): boolean => !!uid && String(uid) === String(store.userinfo.uid)

/** As `$judgeLogin`, but needs the sign too, and tells the guest first why the sign-in page comes. */
export function isLogin(): boolean {
  if (store.userinfo.uid && store.sign) return true
  tellAndOpen('请先登录', login)
  return false
}

let opening: ReturnType<typeof setTimeout> | undefined
/** Says why a page comes before it opens, once, unless the user has left by then. */
export function tellAndOpen(text: string, path: string, query?: QueryValues, wait = 1000): void {
  const page = topPage()
  $showTips(text, wait)
  clearTimeout(opening)
  opening = setTimeout(() => topPage() === page && void openPage(path, query), wait)
}

export const $modifyUserInfo = (patch: Partial<UserInfo> = {}): void => store.changeUserinfo({ ...store.userinfo, ...patch })

/** The signed-in user's invitation code: one of his own choice, or else the one that everybody has. Shared links take it from where it is kept. */
export async function inviteCode(): Promise<string> {
  const kept = readStorage('invite_code')
  if (kept) return kept
  const { customCode, systemCode } = await ask('/usersdata/invitecode')
  const code = customCode || systemCode || ''
  writeStorage('invite_code', code)
  return code
}

/** Files what a signed-in user has opened in the browsing history. Who listens without a network isn't told that it is missing. */
export function $BHistory(entry: FieldsOf<'/my/browsing'>): void {
  if ($judgeLogin(false) && store.networkType !== 'none') void ask('/my/browsing', entry)
}
