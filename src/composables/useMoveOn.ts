import { onShow, topPage, usePage } from '@/platform/page-stack'
import { $showTips, type Toast } from '@/platform/toast'

/**
 * Says that what the page was for is done, and moves on `wait` milliseconds later.
 * While another page lies over this one, that waits until the user comes back; when he has left, nothing moves.
 */
export type MoveOn = (text: string, next: () => unknown, wait?: number, icon?: Toast['icon']) => Promise<void>

export function useMoveOn(): MoveOn {
  const page = usePage()
  let comeBack = () => {}
  onShow(() => comeBack())
  return async (text, next, wait = 1000, icon) => {
    $showTips(text, wait < 1000 ? undefined : wait, icon) // after a short wait it is read on the next page
    if (wait) await new Promise((done) => setTimeout(done, wait))
    if (topPage() !== page) await new Promise<void>((done) => (comeBack = done))
    await next()
  }
}
