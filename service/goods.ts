import type { MemberPlan } from '@/api/usersdata'
import { GoodsType } from '@/common/codes'

export const plans: MemberPlan[] = [
  { id: 1, goods_id: 1, goods_type: GoodsType.membership, title: 'Korvani会员年卡', price: 51800, unit: '年', apple_id: 'vvip_388' },
]
