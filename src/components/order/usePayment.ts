import { ref } from 'vue'
import { ask } from '@/common/ajax'
import { PayProvider } from '@/common/codes'
import { getSystem } from '@/common/utils'
import { getPaymentProviders, loadProducts, paymentCancelled, requestPayment, type PaymentInfo, type PaymentProvider } from '@/platform/pay'
import { showLoading, showModal } from '@/platform/toast'

/** Shows a text that only needs to be read. */
export const notify = (content: string): void => void showModal({ content, hideCancel: true })

/** Why the phone's payment came to nothing, in words for the user. */
export const tellPaymentFailure = ({ message }: Error): void =>
  notify(message === paymentCancelled ? '支付取消' : `支付失败,原因为: ${message}`)

/** The ways to pay on this phone, and the payments that its providers take over. */
export function usePayment() {
  const isIOS = getSystem().platform === 'ios'
  const paytype = ref<PayProvider>(isIOS ? PayProvider.balance : PayProvider.wechat)
  /** At the index of their `PayProvider`; empty where the phone has none. */
  const providerList = ref<(PaymentProvider | undefined)[]>([])

  async function initPaytype(): Promise<void> {
    const found = await getPaymentProviders()
    providerList.value = (['wxpay', 'alipay'] as const).map((id) => found.find((provider) => provider === id))
    const first = providerList.value.findIndex(Boolean)
    paytype.value = first < 0 ? PayProvider.balance : (first as PayProvider)
  }

  let latest = 0
  /** Tells whether it was paid. A user who never comes back from the provider leaves this open: the next call takes its place. */
  async function pay(way: PayProvider, payinfo: PaymentInfo | { orderString: string }): Promise<boolean> {
    const attempt = ++latest
    try {
      await requestPayment(
        providerList.value[way]!,
        typeof payinfo === 'object' && 'orderString' in payinfo ? String(payinfo.orderString) : payinfo,
      )
      return true
    } catch (error) {
      if (attempt === latest) tellPaymentFailure(error as Error)
      return false
    }
  }

  /** What the App Store calls the packs of coins, in their order, and then the membership. */
  const products = ref<string[]>([])
  /** Makes the App Store ready, before the user wants to buy there. */
  async function initPayiap(): Promise<void> {
    const { list = [] } = await ask('/order/appleporderlist', {}, { title: '检查支付环境' }).catch(() => ({ list: [] }))
    products.value = list
    const endLoading = showLoading('检测支付环境')
    try {
      await loadProducts(list)
    } catch {
      notify('暂不支持苹果 iap 支付')
    } finally {
      endLoading()
    }
  }

  return { isIOS, paytype, providerList, initPaytype, pay, products, initPayiap }
}
