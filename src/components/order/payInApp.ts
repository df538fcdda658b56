import { AskError } from '@/common/ajax'
import { keptReceipts, sendReceipt } from '@/common/receipts'
import { store } from '@/common/store'
import { purchaseProduct } from '@/platform/pay'
import { $showTips, showLoading } from '@/platform/toast'
import { tellPaymentFailure } from './usePayment'

const membershipProduct = 'vvip_388'

/** A purchase that the service still has to hear of. Only its clear refusal lets the user buy again. */
async function sendEarlier(): Promise<boolean> {
  const earlier = keptReceipts().find((receipt) => receipt.order_sn)
  if (!earlier) return false
  try {
    await sendReceipt(earlier)
    return true
  } catch (error) {
    if (error instanceof AskError && error.msg) return false
    throw error
  }
}

/** Buys a membership in the App Store and tells whether the service has it. */
export async function payInApp(order_sn: string): Promise<boolean> {
  const endLoading = showLoading('加载中...')
  try {
    if (await sendEarlier()) return true
    const receipt_data = await purchaseProduct(membershipProduct, String(store.userinfo.uid))
    await sendReceipt({ receipt_data, order_sn })
    return true
  } catch (error) {
    if (!(error instanceof AskError)) tellPaymentFailure(error as Error)
    else $showTips(error.msg ? '开通取消' : '重新进入此页面获取开通结果')
    return false
  } finally {
    endLoading()
  }
}
