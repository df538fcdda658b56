import type { CourseType, GoodsType, OrderState, OrderType } from '@/common/codes'
import type { CourseRecord } from '../course/records'
import type { Call, PagedList, PageFields } from '../types'

/** An order as it is confirmed and paid. Amounts are in fen. */
export interface OrderInfo {
  order_sn: string
  goods_id: number
  title: string
  img: string
  introduce: string
  /** What is to be paid: the list price less the discount. */
  price: number
  price_system: number
  price_yh: number
  type: OrderType
  state: OrderState
}

/** An order as the user's purchase list gives it. Amounts are in fen, times in Unix seconds. */
export interface PurchaseOrder {
  order_sn: string
  goods_id: number
  goods_type: GoodsType
  goods_sort_name: string
  title: string
  introduce: string
  img: string
  price: number
  type: OrderType
  state: OrderState
  /** Whether the group of a group purchase is complete. */
  tuan_state: 0 | 1
  tuan_id: number
  /** Until when it can be paid; 0 without a deadline. */
  time_pay_end: number
  apple_id?: string | number
  /** A snap-up offer is one course (1) or a bundle (2). */
  youhuigou_type: 0 | 1 | 2
  youhuigou_edu_id: number
  youhuigou_edu_type: CourseType | 0
  youhuigou_issue_id: number
}

/** A bundle of courses that is sold at one price for a while. */
export interface SnapUpOffer {
  price: number
  original_price: number
  time_start: number
  time_end: number
  /** Places left. */
  number: number
}

export interface OrdersApi {
  /** Gives the user's open order when he has asked for the same before. `tuan_id` is the group to join. */
  '/order/create': Call<
    { goods_type: GoodsType; goods_id: number | string; type?: OrderType; tuan_id?: number | string; issue_id?: number | string },
    { info: OrderInfo }
  >
  '/order/isBuyYouhuigou': Call<{ youhuigou_id: number | string }, { buy_state?: boolean }>
  /** The in-app products that an iPhone can buy. */
  '/order/appleporderlist': Call<object, { list?: string[] }>
  '/order/cancel': Call<{ order_sn: string }>
  '/order/del': Call<{ order_sn: string }>
  /** `number` is the size of the group in a group purchase. An unpaid order past its time has expired. */
  '/mydata/orderInfo': Call<{ order_sn: string }, { info: OrderInfo & { number?: number } }>
  '/mydata/myorderlist': Call<PageFields, PagedList<PurchaseOrder>>
  '/html/youhuigou': Call<{ issue_id: number | string; youhuigou_id: number | string }, { info?: SnapUpOffer; list?: CourseRecord[] }>
}
