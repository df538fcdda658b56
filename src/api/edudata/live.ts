import type { Call, PageFields } from '../types'

export type LiveState = '即将开播' | '直播进行中' | '已结束'

/** A broadcast as lists show it. */
export interface LiveRecord {
  live_id: number
  title: string
  introduce: string
  /** An upright cover. */
  img_list: string
  live_state: LiveState
  /** Sign-ups; views once it has ended. */
  remind_num?: number
  /** A heading above the broadcast; none when empty. */
  datetime?: string
  /** When it begins, for the home tab; without it the home tab shows no broadcast. */
  live_time?: string
}

export interface LiveApi {
  /** The broadcast that the home tab shows. */
  '/edudata/liveData': Call<object, Partial<LiveRecord>>
  /** `live_state` 1: still to end; 2: ended. */
  '/edudata/liveList': Call<PageFields & { live_state: 1 | 2 }, { list?: LiveRecord[] }>
  '/edudata/liveRemind': Call<{ live_id: number }>
}
