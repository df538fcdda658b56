import { computed, watch } from 'vue'
import { AskError } from '@/common/ajax'
import { $showTips } from '@/platform/toast'
import { useReply } from './useReply'

/** After a success, so that the second tap of a double tap doesn't take it again. */
const rest = () => new Promise((done) => setTimeout(done, 1000))

/** What the user has of something that can be spent, such as earnings or points, and the one way to take some of it. */
export function useBalance(read: () => Promise<number | undefined>) {
  const { reply, failure, load } = useReply(read)
  /** Undefined until the service has told. */
  const amount = computed(() => (reply.value === undefined ? undefined : Number(reply.value)))
  async function init(): Promise<void> {
    reply.value = undefined // what was there may be gone
    await load()
  }
  /** The answer to this request was lost: what there was before, and what follows if it has worked. */
  let lost: { before: number; done: () => unknown } | undefined
  watch(
    amount,
    (left = Infinity) => {
      if (!lost || left >= lost.before) return
      lost.done()
      lost = undefined
    },
    { flush: 'sync' },
  )

  /** Whether something can be taken now. After a lost answer the balance is asked first: when the request has worked, that is all there is to say. */
  async function isReady(): Promise<boolean> {
    const open = lost
    if (open || amount.value === undefined) await init()
    if (amount.value === undefined) $showTips(failure.value || '加载失败，请稍后重试')
    else if (lost === open) {
      lost = undefined
      return true
    } else await rest()
    return false
  }
  /** Sends what takes from the balance. `done` says that it has worked, now or once that is known. */
  async function take(request: () => Promise<unknown>, done: () => unknown): Promise<void> {
    const before = amount.value!
    try {
      await request()
    } catch (error) {
      if (!(error instanceof AskError && error.isLost)) throw error
      lost = { before, done }
    }
    const hasWorked = !lost
    await init()
    if (hasWorked) done()
    if (!lost) await rest()
  }
  return { amount, failure, init, isReady, take }
}
export type Balance = ReturnType<typeof useBalance>
