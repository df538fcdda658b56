import type { UserInfo } from '@/api/account'
import { closePages, pageStack, relaunch, renewBelow, replacePage, switchTab } from '@/platform/page-stack'
import { tabMemory, writeStorage } from '@/platform/storage'
import { drop } from '@/common/ajax'
import { doubtMarks } from '@/common/marks'
import { store } from '@/common/store'
import { creatSin } from '@/common/utils'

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
  const last = store.userinfo.uid ?? Number(tabMemory.read('lastUser'))
  tabMemory.write('lastUser', '')
  if (store.userinfo.uid !== user.uid) store.changeUserinfo({}) // or the new user would share the last one's invitation code
  store.changeUserinfo(user)
  store.setSign(creatSin(user))
  doubtMarks()
  if (user.invitecode) writeStorage('invite_code', user.invitecode) // the first link that he shares has it already
  if (last && last !== user.uid) void (signInCount() ? renewBelow(my) : relaunch(my))
}

const signInPages = /^pages\/other\/(onelogin|login|register|bind)\//
/** How many sign-in pages lie on top. */
const signInCount = () => pageStack.value.length - 1 - pageStack.value.findLastIndex(({ path }) => !signInPages.test(path))

/** Leads back to where the sign-in was asked for, or to the my tab when a link began with it. */
export function leaveSignIn(): Promise<void> {
  const count = signInCount()
  return count < pageStack.value.length ? closePages(count) : switchTab(my)
}

/** Asks the new user who invited him; back leads to where the sign-in was asked for. */
export const askForInviter = (): Promise<void> => replacePage('/pages/other/inviteInfo/inviteInfo', {}, signInCount())
