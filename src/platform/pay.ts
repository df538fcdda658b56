import { isTrial } from '@/common/settings'
import { standIn } from './stand-in'
import { systemInfo } from './system'
import { showLoading } from './toast'
import { NotAvailable } from './unavailable'

export type PaymentProvider = 'wxpay' | 'alipay'
/** What the service has prepared for the provider. */
export type PaymentInfo = string | Record<string, string | number>

/** What the phone says of a payment that the user has given up. */
export const paymentCancelled = 'requestPayment:fail canceled'

/** The payment apps that this phone can hand an order to. */
export const getPaymentProviders = async (): Promise<PaymentProvider[]> =>
  isTrial && systemInfo().platform === 'android' ? ['alipay', 'wxpay'] : []

const names = { wxpay: '微信支付', alipay: '支付宝', purchase: 'App Store 购买' }

/** Rejects with the phone's own word for why it came to nothing. The trial's provider tells the service of the payment before the app hears of it, as a real one does. */
async function playProvider(name: keyof typeof names, path: string, fields: PaymentInfo): Promise<Response> {
  const outcome = await standIn(names[name])
  if (outcome === 'cancel') throw new Error(paymentCancelled)
  if (outcome === 'success') {
    const sent = fetch(path, { method: 'POST', body: new URLSearchParams(fields as Record<string, string>) })
    const response = await sent.catch(() => undefined).finally(showLoading(undefined, 200))
    if (response?.ok) return response
  }
  throw new Error('requestPayment:fail')
}

/** Hands a prepared payment to its provider. Resolves when it is paid; may never settle when the user doesn't come back from there. */
export async function requestPayment(provider: PaymentProvider, orderInfo: PaymentInfo): Promise<void> {
  await playProvider(provider, '/provider/pay', orderInfo)
}

/** Asks the App Store for the products that are to be bought. Rejects on phones without one. */
export async function loadProducts(_ids: string[]): Promise<void> {
  if (!isTrial || systemInfo().platform !== 'ios') throw new NotAvailable('buy in the App Store')
}
/** Buys a product in the App Store and gives the receipt. */
export async function purchaseProduct(productid: string, username = ''): Promise<string> {
  const response = await playProvider('purchase', '/provider/purchase', { productid, username })
  return ((await response.json()) as { transactionReceipt: string }).transactionReceipt
}
