import { GoodsType } from '@/common/codes'

/** The kinds of earnings. Reports take the `type` of the goods, questions for orders have codes of their own. */
export const earningKinds = [
  { title: '全部', type: 0, order_type: 0 },
  { title: '会员', type: GoodsType.membership, order_type: 1 },
  { title: '课程', type: GoodsType.course, order_type: 2 },
  { title: '听书', type: GoodsType.listeningBook, order_type: 3 },
] as const
