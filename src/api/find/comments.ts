import type { FindType } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'

/** What somebody says about a community item, or an answer to that. */
export interface FindComment {
  id: number
  uid: number
  nick_name: string
  head_img: string
  attestation: boolean
  /** Has written the item. */
  is_author: boolean
  content: string
  create_time: number
  like_num: number
  /** The user likes it. */
  isGood: boolean
  /** How many answers there are, and the newest of them. */
  total: number
  reply?: FindComment[]
  parent_nick_name?: string
  parent_is_author?: boolean
}

/** What somebody has said about an item of the user's, or has answered him. */
export interface ReceivedComment {
  id: number
  fid: number
  /** Of the item; a post has the beginning of its text. */
  title: string
  type: FindType
  nick_name: string
  content: string
  create_time: number
}

export interface FindCommentsApi {
  '/mydata/comment': Call<PageFields, PagedList<ReceivedComment>>
  '/mydata/reply': Call<PageFields, PagedList<ReceivedComment>>
  /** A comment with its answers; the id of an answer stands for its whole thread. Without `details` it is gone. */
  '/faxiandata/commentdetails': Call<{ comment_id: number | string } & PageFields, PagedList<FindComment> & { details?: FindComment }>
  '/Faxiandata/comment': Call<
    { fid: number | string; parent_id?: 0 } & PageFields,
    /** Counts the answers too. */
    PagedList<FindComment> & { show_total: number }
  >
  /** An answer (`level` 2) names the comment that it stands under and, as `parent_id`, what it answers. */
  '/faxian/comment': Call<{ content: string; fid: number | string; level: 1 | 2; comment_id: number; parent_id: number } & PageFields>
  '/faxian/commentlike': Call<{ comment_id: number }>
  '/faxian/cancelcommentaction': Call<{ comment_id: number }>
  '/faxian/commentdel': Call<{ comment_id: number }>
}
