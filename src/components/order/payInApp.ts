import { AskError } from '@/common/ajax'
import { keptReceipts, sendReceipt } from '@/common/receipts'
import { purchaseProduct } from '@/platform/pay'
import { $showTips, showLoading } from '@/platform/toast'

/** What the App Store calls a year of membership. */
export const membershipProduct = 'vvip_388'

interface Purchase {
  productid: string
  username?: string
  /** The order that it pays; without one it brings coins. */
  order_sn?: string
}
interface Words {
  tellFailure: (error: Error) => void
  /** The service doesn't take the receipt. */
  refused: string
  /** The service may not have heard of it. */
  lost: string
}

/** Sends what the service still has to hear of: purchases of the same kind. Only its clear refusal lets the user buy again. */
async function sendEarlier(isOrder: boolean): Promise<boolean> {
  let isTaken = false
  for (const receipt of keptReceipts().filter(({ order_sn }) => !!order_sn === isOrder)) {
    try {
      await sendReceipt(receipt)
      isTaken = true
    } catch (error) {
      if (!(error instanceof AskError && error.msg)) throw error
    }
  }
  return isTaken
}

/** Buys in the App Store and tells whether the service has the receipt, also that of an earlier purchase. */
export async function payInApp({ productid, username, order_sn }: Purchase, { tellFailure, refused, lost }: Words): Promise<boolean> {
  const endLoading = showLoading('加载中...')
  try {
    if (await sendEarlier(!!order_sn)) return true
    const receipt_data = await purchaseProduct(productid, username)
    await sendReceipt({ receipt_data, order_sn })
    return true
  } catch (error) {
    if (error instanceof AskError) $showTips(error.msg ? refused : lost)
    else tellFailure(error as Error)
    return false
  } finally {
    endLoading()
  }
}
