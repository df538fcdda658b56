import type { FindState, FindType } from '@/common/codes'
import type { Call } from './types'

type OfItem = Call<{ fid: number }>

/** A community item as lists give it. */
export interface FindItem {
  fid: number
  type: FindType
  /** Posts have none. */
  title: string
  /** HTML with labels; `toFindItem` makes it ready to show. */
  content: string
  /** The beginning of the text without markup. */
  content_words: string
  content_imgs?: string[]
  uid: number
  nick_name: string
  /** Empty without a picture. */
  head_img: string
  profile: string
  publish_time: number
  view_num: number
  answer_num: number
  comment_num: number
  reprint_num: number
  like_num: number
  /** Whether the signed-in user likes it. */
  like_status: boolean
  state: FindState
}

export interface FindApi {
  /** Likes the item, or takes the like back. */
  '/faxian/like': OfItem
  /** Not interested: less of this is recommended. */
  '/faxian/unlike': OfItem
  /** Counts that the item was shared. */
  '/faxian/reprint': OfItem
  '/faxian/faxiandel': OfItem
  /** The teacher of the item's course marks it as good, or takes that back. */
  '/faxian/setGood': OfItem
}
