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

/** A period of membership that the user has bought or was given. The price is in fen, times are in Unix seconds. */
export interface MemberTradeRecord {
  title: string
  price: number
  time_start: number
  time_end: number
  pay_time: number
  order_sn: string
}

/** What `haoping` and `zixun` hold is shown as it is sent. */
export interface AdviserRecord {
  img: string
  name: string
  zhiwei_name: string
  describe: string
  haoping: string
  zixun: string
}

export interface FreeTrialStatus {
  /** Seven days of membership can be claimed now. */
  buy_status: boolean
  /** 1: the user registered more than seven days ago. */
  cause: number
}

export interface MembershipApi {
  '/usersdata/ismember': Call<object, MembershipStatus>
  '/usersdata/memberorder': Call<object, MemberTradeRecord[]>
  /** The reply's `msg` is for the user, also when the code was taken. Who has used the code himself hears again that it has worked. */
  '/my/exchangemember': Call<{ exchange_code: string }>
  '/Usersdata/membergoods': Call<object, { list?: MemberPlan[] }>
  '/Usersdata/guwen': Call<{ limit_number: number }, { list?: AdviserRecord[] }>
  '/order/buymember7status': Call<object, FreeTrialStatus>
  '/order/buymember7': Call
}
