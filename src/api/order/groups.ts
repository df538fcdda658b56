import type { GoodsType } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'

/** A group that can be joined, shown by its leader. */
export interface OpenGroup {
  tuan_id: number
  head_img: string
  nick_name: string
  /** How many make the group, and how many have come. */
  number: number
  count: number
  time_end: number
}

export interface GroupMember {
  uid: number
  head_img?: string
  nick_name: string
  /** 1 leads the group. */
  role: number
}
export interface GroupRecord {
  /** As in an `OpenGroup`; `total` have come. */
  info: { number: number; total: number; time_end: number }
  list: GroupMember[]
}

export interface GroupsApi {
  '/order/ptlistgoods': Call<{ goods_id: number | string; goods_type: GoodsType } & PageFields, PagedList<OpenGroup>>
  '/order/ptinfo': Call<{ tuan_id: number | string }, GroupRecord>
  /** The group that an order has opened or joined. */
  '/faxiandata/tuanid': Call<{ order_sn: string }, { tuan_id: number }>
}
