import type { CourseType, GoodsType, OrderState, OrderType } from '@/common/codes'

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
  apple_id: string
  /** A snap-up offer is one course (1) or a bundle (2). */
  youhuigou_type: 0 | 1 | 2
  youhuigou_edu_id: number
  youhuigou_edu_type: CourseType | 0
  youhuigou_issue_id: number
}
