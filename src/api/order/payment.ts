import type { PaymentInfo } from '@/platform/pay'
import type { PlatformName } from '@/platform/system'
import type { Call } from '../types'

/** The order is paid already, or costs nothing: there is nothing to hand to the provider. */
interface NothingToPay {
  paid: 1
}

export interface PaymentApi {
  /** The whole reply is what WeChat Pay takes. */
  '/pay/wxpay': Call<{ order_sn: string }, PaymentInfo | NothingToPay>
  '/pay/alipay': Call<{ order_sn: string }, { orderString: string } | NothingToPay>
  /** Pays from the balance. `paypwd` is the MD5 digest of the six digits. */
  '/pay/vantel': Call<{ order_sn: string; paypwd: string; os: PlatformName }>
  /** Hands in the receipt of an in-app purchase: of a membership with its order, of coins without one. */
  '/pay/apple': Call<{ receipt_data: string; order_sn?: string }>
}
