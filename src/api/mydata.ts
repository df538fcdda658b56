import type { NotifyType } from '@/common/codes'
import type { UserInfo } from './records'
import type { OrderInfo, PurchaseOrder } from './order'
import type { Call, PagedList, PageFields } from './types'

export interface NotifyRecord {
  type: NotifyType
  title: string
  /** Unix seconds. */
  crt_time: number
  /** 0: unread. */
  state: number
  /** Who caused the message; empty when the app did. */
  nick_name: string
}

export interface MydataApi {
  /** The latest message of each type. */
  '/mydata/notify': Call<object, { list?: NotifyRecord[] }>
  /** Gives the user's record with its new `last_time`. `passwd` is the password's MD5 digest. */
  '/mydata/updatepassword': Call<{ passwd: string; code: string }, UserInfo>
  /** Proves that the user still holds the present number; then the new one can follow. */
  '/mydata/checkmobile': Call<{ code: string }>
  '/mydata/checknewmobile': Call<{ mobile: string; code: string }>
  /** The account that earnings are paid to. `code` was sent to `alipay_mobile`. */
  '/mydata/bindalipay': Call<{ alipay_name: string; alipay: string; alipay_mobile: string; code: string }>
  /** `number` is the size of the group in a group purchase. */
  '/mydata/orderInfo': Call<{ order_sn: string }, { info: OrderInfo & { number?: number } }>
  '/mydata/myorderlist': Call<PageFields, PagedList<PurchaseOrder>>
}
