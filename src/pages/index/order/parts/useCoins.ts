import { computed } from 'vue'
import { ask } from '@/common/ajax'
import { getSystem } from '@/common/utils'
import { useReply } from '@/composables/useReply'
import { onShow } from '@/platform/page-stack'

/** The user's coins, and whether a pay password guards them. Both may change on a page above this one, or in another tab. */
export function useCoins() {
  const {
    reply,
    failure,
    load: loadBalance,
  } = useReply(() => Promise.all([ask('/wallet/amount', { system: getSystem().platform }), ask('/wallet/ispaypwd')]))
  /** In fen; undefined until the service has told. */
  const amount_num = computed(() => reply.value?.[0].vantel)
  const issetPay = computed(() => !!reply.value?.[1].state)
  onShow(loadBalance)
  return { amount_num, issetPay, coinsFailure: failure, loadBalance }
}
