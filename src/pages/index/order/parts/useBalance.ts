import { ref } from 'vue'
import { ask } from '@/common/ajax'
import { getSystem } from '@/common/utils'
import { onShow } from '@/platform/page-stack'

/** The user's coins, and whether a pay password guards them. Both may change on a page above this one, or in another tab. */
export function useBalance() {
  /** In fen; undefined until the service has told. */
  const amount_num = ref<number>()
  const issetPay = ref(false)

  async function loadBalance(): Promise<void> {
    const [balance, password] = await Promise.all([ask('/wallet/amount', { system: getSystem().platform }), ask('/wallet/ispaypwd')])
    amount_num.value = balance.vantel
    issetPay.value = password.state
  }
  onShow(loadBalance)
  return { amount_num, issetPay, loadBalance }
}
