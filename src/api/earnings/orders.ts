import type { CommissionState, GoodsType } from '@/common/codes'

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
