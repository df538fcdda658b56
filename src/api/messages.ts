import type { NotifyType } from '@/common/codes'
import type { Call } from './types'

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

export interface MessagesApi {
  /** The latest message of each type. */
  '/mydata/notify': Call<object, { list?: NotifyRecord[] }>
}
