import type { PurchaseOrder } from '@/api/order/orders'
import type { MemberPlan, MembershipStatus } from '@/api/order/membership'
import { openPage } from '@/platform/page-stack'
import { GoodsType, OrderType } from './codes'

interface NewOrder {
  ordertype: OrderType
  /** The goods: a course, or the `youhuigou_id` of a snap-up offer. */
  id: number | string
  /** A course when it is missing. */
  goods_type?: GoodsType
  /** The group to join. */
  tuan_id?: number | string
  /** How many make a group, where one is opened. */
  pintuanNumber?: number
  issue_id?: number | string
  pageType?: 'snapUp' | ''
}
interface UnpaidOrder {
  orderObj: Partial<PurchaseOrder>
  pageType?: 'snapUp' | ''
}
interface MembershipOrder {
  vipobj: MemberPlan | PurchaseOrder
  /** The order page asks for it when it is missing. */
  memberInfo?: MembershipStatus
}
/** What the order page is opened with: goods to buy, an order to pay, or a year of membership. */
export type OrderPageQuery = NewOrder | UnpaidOrder | MembershipOrder

/** What stands in the address, so that the page finds the order again after a reload. Only goods that are ordered now have an `ordertype`. */
function ids(query: OrderPageQuery) {
  if ('orderObj' in query && query.orderObj?.order_sn) {
    const { order_sn, goods_type, goods_id: id } = query.orderObj
    return { order_sn, goods_type, id, ordertype: undefined }
  }
  if (!('vipobj' in query)) return {}
  const { vipobj } = query
  return { ordertype: OrderType.normal, goods_type: GoodsType.membership, id: ('id' in vipobj && vipobj.id) || vipobj.goods_id }
}

/** The one door to the order page. Resolves when that page is closed. */
export const openOrder = (query: OrderPageQuery): Promise<void> => openPage('/pages/index/order/order', { ...query, ...ids(query) })
