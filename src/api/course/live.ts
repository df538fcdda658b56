import type { Call } from '../types'
import type { CourseRecord } from './records'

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

/** A broadcast as its own page shows it. */
export interface LiveDetail {
  title: string
  intro: string
  /** A wide cover. */
  cover2: string
  /** Shown as it is; 0 is free of charge. */
  price: number
  sign_count?: number
  /** When it begins, for people and as Y-M-D H:m:s. */
  datetime: string
  live_time?: string
  live_state: LiveState
  /** Where the recording is shown; empty until there is one. */
  playback: string
  /** The QR code of the service account. */
  group_qrcode: string
  /** HTML */
  content: string
  /** The lecturer. */
  userinfo?: {
    head_img: string
    nick_name: string
    slogan: string
    profile: string
    is_follow: boolean
    account_id: number
  }
}

export interface LiveApi {
  /** The broadcast that the home tab shows. */
  '/edudata/liveData': Call<object, Partial<LiveRecord>>
  /** `live_state` 1: still to end; 2: ended. */
  '/edudata/liveList': Call<{ live_state: 1 | 2; page: number }, { list?: LiveRecord[] }>
  '/edudata/liveRemind': Call<{ live_id: number }>
  '/edudata/liveDetail': Call<{ live_id: number | string }, LiveDetail>
  /** The courses that belong to it. */
  '/edudata/liveRelationEdu': Call<{ live_id: number | string }, CourseRecord[]>
}
