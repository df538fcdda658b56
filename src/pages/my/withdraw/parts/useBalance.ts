import { computed, watch } from 'vue'
import { ask, AskError } from '@/common/ajax'
import { useReply } from '@/composables/useReply'
import { $showTips } from '@/platform/toast'

/** After a success, so that the second tap of a double tap doesn't take money again. */
const rest = () => new Promise((done) => setTimeout(done, 1000))

/** What the user can withdraw, and the one way to take some of it. */
export function useBalance() {
  const { reply, failure, load } = useReply(() => ask('/mydata/txmoney'))
  /** In fen; undefined until the service has told. */
  const Withdrawable = computed(() => (reply.value?.money === undefined ? undefined : Number(reply.value.money)))
  async function init(): Promise<void> {
    reply.value = undefined // what was there may be gone
    await load()
  }
  /** The answer to this request was lost: what there was before, and what to say if it has worked. */
  let lost: { before: number; done: string } | undefined
  watch(
    Withdrawable,
    (fen = Infinity) => {
      if (!lost || fen >= lost.before) return
      $showTips(lost.done)
      lost = undefined
    },
    { flush: 'sync' },
  )

  /** Whether something can be taken now. After a lost answer the balance is asked first: when the request has worked, that is all there is to say. */
  async function isReady(): Promise<boolean> {
    const open = lost
    if (open || Withdrawable.value === undefined) await init()
    if (Withdrawable.value === undefined) $showTips(failure.value || '加载失败，请稍后重试')
    else if (lost === open) {
      lost = undefined
      return true
    } else await rest()
    return false
  }
  /** Sends what takes money from the balance. */
  async function take(request: () => Promise<unknown>, done: string): Promise<void> {
    const before = Withdrawable.value!
    try {
      await request()
      $showTips(done)
    } catch (error) {
      if (!(error instanceof AskError && error.isLost)) throw error
      lost = { before, done }
    }
    await init()
    if (!lost) await rest()
  }
  return { Withdrawable, failure, init, isReady, take }
}
export type Balance = ReturnType<typeof useBalance>
