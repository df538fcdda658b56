import { hasInjectionContext, inject, onScopeDispose } from 'vue'
import { failureText } from '@/common/ajax'
import { store } from '@/common/store'
import { $judgeLogin } from '@/common/user'
import { onLoad, onShow, pageKey, usePage, type Page } from '@/platform/page-stack'

interface Question {
  hasFailed: boolean
  renew: () => unknown
}
/** What each page has asked for to show. */
const questions = new WeakMap<Page, Set<Question>>()
/** Parts stand outside of pages only where nothing comes and goes. */
const thisPage = () => (hasInjectionContext() ? inject(pageKey, undefined) : undefined)

/**
 * Keeps what a page shows fresh. When the page shows again, it is asked for again if it has failed, if a guest has asked and is
 * signed in now, or on a tab that was left on another day; on a page with several such answers, one "重试" asks for all that have failed.
 * Gives what is to follow each request.
 */
export function useFresh(renew: () => unknown): <Data>(answer: Promise<Data>) => Promise<Data> {
  const page = thisPage()
  const question: Question = { hasFailed: false, renew }
  /** What is shown was told to a guest, and may lack the user's own marks. */
  let isGuests = false
  /** The service gave a reason, and would give it to a guest again. */
  let isRefused = false
  const today = () => new Date().toDateString()
  /** When it was last asked for. Tabs stay open for weeks, and what was to come tomorrow may be over. */
  let day: string | undefined
  let latest: Promise<unknown> | undefined

  if (page) {
    const all = questions.get(page) ?? new Set()
    questions.set(page, all.add(question))
    onScopeDispose(() => all.delete(question))
    // After the page's own `onShow`, which may ask already.
    onShow(() =>
      queueMicrotask(() => {
        const isDue = question.hasFailed || (page.tab && day && day !== today())
        if (store.userinfo.uid ? isDue || isGuests : isDue && !isRefused) renew()
      }),
    )
  }
  return async (answer) => {
    latest = answer
    day = today()
    isGuests = !store.userinfo.uid
    question.hasFailed = isRefused = false
    try {
      const data = await answer
      if (answer === latest) question.hasFailed = data === undefined // there is nothing to show
      return data
    } catch (error) {
      if (answer === latest) {
        question.hasFailed = true
        isRefused = !!failureText(error)
      }
      throw error
    } finally {
      if (answer === latest) isGuests ||= !store.userinfo.uid // the session has ended meanwhile
    }
  }
}

const forUsers = new WeakSet<Page>()
/** Guests are led to signing in as soon as the page opens, and by each "重试": the service would only refuse them. */
export function usersOnly(): void {
  forUsers.add(usePage())
  onLoad(() => void $judgeLogin())
}

/** What a "重试" does: after its own, it asks again for all else on the page that has failed. */
export function useRetry(): (own?: () => unknown) => void {
  const page = thisPage()
  return (own) => {
    if (page && forUsers.has(page) && !$judgeLogin()) return
    own?.()
    for (const { hasFailed, renew } of questions.get(page!) ?? []) if (hasFailed) renew()
  }
}
