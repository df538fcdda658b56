import type { CommissionState, GoodsType } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'

/** An order that brings the user a commission. Amounts are in fen. */
export interface CommissionOrder {
  img: string
  goods_sort_name: string
  title: string
  order_sn: string
  state: CommissionState
  /** What was paid. */
  price: number
  /** What it brings the user; `subsidy` is the part that the platform adds. */
  total: number
  subsidy: number
  /** Unix seconds. */
  time_order: number
  goods_type: GoodsType
  goods_id: number
}

/** Which orders are asked for. What is missing narrows nothing. */
export interface OrderFilter {
  /** A `CommissionState`; -1 is all. */
  state: number
  /** Unix seconds, both within; 0 is no bound. */
  start_time: number
  end_time: number
  /** Numbers the goods in a way of its own: 0 all, 1 memberships, 2 courses, 3 listening books. */
  order_type: number
  /** 0 all, 1 the user's own, 2 those of his fans. */
  income_type: number
  /** The number of an order, or a part of the goods' title. */
  search: string
}

export interface CommissionOrdersApi {
  /** With what was paid for all of them, and what they bring. */
  '/mydata/orderlist': Call<PageFields & Partial<OrderFilter>, PagedList<CommissionOrder> & { total_price: number; income_price: number }>
  /** Gives an order of an outside shop to the first who knows its number. */
  '/?s=Ucenter/findSearchOrder': Call<{ order_sn: string; token: '' }>
}
