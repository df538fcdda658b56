import { topPage, usePage } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'

/** Says how it went and moves on `wait` milliseconds later, unless the user has left the page by then. */
export type MoveOn = (text: string, next: () => unknown, wait?: number) => Promise<void>

export function useMoveOn(): MoveOn {
  const page = usePage()
  return async (text, next, wait = 1000) => {
    $showTips(text)
    if (wait) await new Promise((done) => setTimeout(done, wait))
    if (topPage() === page) await next()
  }
}
