import type { FindState, FindType } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'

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
  profile?: string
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

/** An item of a camp's own community. */
export interface CampItem extends FindItem {
  slogan: string
  introduce: string
  img_list: string
  channel_id: number
  is_good: 0 | 1
  /** The user has collected it. */
  collection: boolean
}

/** Something of the community that the user has looked at. */
export interface HistoryEntry {
  type: '回答' | '问题' | '个人主页' | '文章' | '信息'
  /** Of the item, or the user. */
  info_id: number
  title: string
  cont?: string
  /** Of questions and homepages: how many follow, and how many answers there are. */
  likeNum?: number
  askNum?: number
}
/** What was looked at on one day. */
export interface HistoryGroup {
  time: string
  list: HistoryEntry[]
}

export interface FindItemsApi {
  /** `course_detail_type`: 0 all, 1 good ones, 2 the teacher's, 3 those with pictures, 4 unanswered questions. */
  '/Faxiandata/projectFaxian': Call<
    PageFields & { edu_id: number | string; sort: 1; type: 2 | 3; course_detail_type: 0 | 1 | 2 | 3 | 4 },
    PagedList<CampItem>
  >
  /** What a user has written, the newest first; `type` 0 is everything. Only he himself gets what isn't public. */
  '/Usersdata/content': Call<PageFields & { type: 0 | FindType; seeuid: number }, PagedList<FindItem>>
  /** What the user has collected: articles, answers, questions, or without `tab` all of it. Ten a page. */
  '/?s=Faxian/faxianList': Call<{ p: number; tab?: 'news' | 'ask' | 'answer'; token: '' }, FindItem[]>
  '/?s=Faxian/communityBrowse': Call<{ p: number; token: '' }, HistoryGroup[]>
  /** Likes the item, or takes the like back. */
  '/faxian/like': OfItem
  /** Not interested: less of this is recommended. */
  '/faxian/unlike': OfItem
  /** Counts that the item was shared. */
  '/faxian/reprint': OfItem
  '/faxian/faxiandel': OfItem
  /** Complains about what `type` says: an item, a user or a comment. `images`: JSON list of addresses, one to six. */
  '/faxian/tousu': Call<{ fid: string; system_id: string; images: string; content: string; type: string; source: 'AN' | 'IOS' }>
  /** The teacher of the item's course marks it as good, or takes that back. */
  '/faxian/setGood': OfItem
}
