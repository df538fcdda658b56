import { ref } from 'vue'
import { ask } from '@/common/ajax'
import { getSystem } from '@/common/utils'
import { onShow } from '@/platform/page-stack'

/** The user's coins, and whether a pay password guards them. Both may change on a page above this one. */
export function useBalance() {
  /** In fen; undefined until the service has told. */
  const amount_num = ref<number>()
  const issetPay = ref<boolean>()
  let running: Promise<unknown> | undefined

  const initAmount = async () => void (amount_num.value = (await ask('/wallet/amount', { system: getSystem().platform })).vantel)
  const initSetPay = async () => void (issetPay.value = (await ask('/wallet/ispaypwd')).state)
  onShow(() => void (running = Promise.allSettled([initAmount(), initSetPay()])))

  /** Tells whether both are known; asks again for what failed. */
  async function balanceReady(): Promise<boolean> {
    await running
    if (amount_num.value === undefined) await initAmount().catch(() => {})
    if (issetPay.value === undefined) await initSetPay().catch(() => {})
    return amount_num.value !== undefined && issetPay.value !== undefined
  }
  return { amount_num, issetPay, balanceReady }
}
