import type { UserInfo } from '@/api/account'
import { restartApp } from '@/platform/app'
import { closePages, pageStack, relaunch, renewBelow, replacePage, switchTab } from '@/platform/page-stack'
import { onOtherTab, readRecord, readStorage } from '@/platform/storage'
import { drop } from './ajax'
import { doubtMarks } from './marks'
import { store } from './store'

let asked = 0
let answered = 0
/** Waits for an answer that says who is signed in. A slow one doesn't undo what a later one has brought. */
export async function inOrder<Answer>(answer: Promise<Answer>): Promise<Answer> {
  const turn = ++asked
  const reply = await answer
  if (turn < answered) drop('A later sign-in was faster')
  answered = turn
  return reply
}

const my = '/pages/tabbar/my/my'

/**
 * Keeps the user that a sign-in gives, and signs his requests from now on. A reply without one is a failure.
 * Whose session has ended finds his pages as he left them; for somebody else nothing of them is left.
 */
export function finishSignIn(user: UserInfo): void {
  if (!user.uid) throw new Error('Nobody was signed in')
  const last = store.owner
  store.changeUserinfo(user)
  doubtMarks()
  if (last && last !== store.owner) void (signInCount() ? renewBelow(my) : relaunch(my))
}

const signInPages = /^pages\/other\/(onelogin|login|register|bind)\//
/** How many sign-in pages lie on top. */
const signInCount = () => pageStack.value.length - 1 - pageStack.value.findLastIndex(({ path }) => !signInPages.test(path))

/** Leads back to where the sign-in was asked for, or to the my tab when a link began with it. */
export function leaveSignIn(): Promise<void> {
  const count = signInCount()
  return count < pageStack.value.length ? closePages(count) : switchTab(my)
}

/** Who had these pages open has left in another tab. When his session has merely ended, or the cache was cleared, they wait for him. */
function holdsOthersPages(): boolean {
  const owner = readStorage('owner')
  return !!owner && !!store.owner && owner !== store.owner
}
const storedUser = () => readRecord<UserInfo>('userinfo')
/** Tells whether the tab may go on with the pages that it had. */
export function restoreUser(): boolean {
  const isOwn = !holdsOthersPages()
  if (!isOwn) store.takeUserinfo({})
  const user = storedUser()
  if (user?.uid) store.takeUserinfo(user)
  else store.setSign('') // what is stored is refused without its user
  onOtherTab(['owner', 'userinfo'], follow)
  document.addEventListener('visibilitychange', follow) // a halted tab may have been told nothing
  return isOwn
}
/** All tabs have the same user. */
function follow(): void {
  if (holdsOthersPages()) return void restartApp()
  const user = storedUser()
  if (!user?.uid || JSON.stringify(user) === JSON.stringify(store.userinfo)) return
  const isBack = !store.userinfo.uid
  store.takeUserinfo(user) // not stored again: that would undo what another tab changes meanwhile
  doubtMarks()
  if (isBack && signInCount()) void leaveSignIn()
}

/** Asks the new user who invited him; back leads to where the sign-in was asked for. */
export const askForInviter = (): Promise<void> => replacePage('/pages/other/inviteInfo/inviteInfo', {}, signInCount())
