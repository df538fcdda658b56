import { GoodsType, OrderType } from '@/common/codes'
import type { QueryValues } from '@/platform/page-stack'

export interface PaidOrder {
  type: number
  goods_type: GoodsType
  order_sn: string
  goods_id: number | string
  title: string
  /** Empty for a group that is only opened by this payment. */
  tuan_id?: number | string
  pageType?: string
}
interface NextPage {
  text: string
  path: string
  query: QueryValues
}

const group = '/pages/index/groupDetails/groupDetails'
const success = '/pages/index/paymentSuccess/paymentSuccess'

/** Where a paid order leads, and what is said on the way. */
export function afterPayment({ type, goods_type, order_sn, goods_id, title, tuan_id, pageType = '' }: PaidOrder): NextPage {
  if (type === OrderType.openGroup || type === OrderType.joinGroup) {
    const which = type === OrderType.joinGroup && tuan_id ? { tuan_id } : { order_sn }
    return { text: '正在跳转...', path: group, query: { ...which, edu_id: goods_id, paySuccess: true } }
  }
  const query = goods_type === GoodsType.membership ? { buyvip: true } : { buycourse: true, goodsid: goods_id, title, pageType }
  return { text: '支付成功!', path: success, query }
}
