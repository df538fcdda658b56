import type { GoodsType } from '@/common/codes'
import type { Call } from '../types'

export interface MembershipStatus {
  ismember: 0 | 1
  /** Unix seconds. */
  time_end?: number
}

/** A year of membership, as it is sold. */
export interface MemberPlan {
  id: number
  goods_id: number
  goods_type: GoodsType
  title: string
  price: number
  /** What the price buys, such as 年. */
  unit: string
  /** The in-app product that an iPhone buys; empty where the balance pays. */
  apple_id: string
}

export interface MembershipApi {
  '/usersdata/ismember': Call<object, MembershipStatus>
  '/Usersdata/membergoods': Call<object, { list?: MemberPlan[] }>
}
