import type { CourseRecord, MorningReadingItem } from '../course/records'
import type { FindItem } from '../find/items'
import type { Call, PagedList, PageFields } from '../types'

export interface SearchChannel {
  /** 1 to 10; says what the results are. */
  channel_id: number
  name: string
}

export interface SearchUser {
  uid: number
  nick_name: string
  head_img: string
  slogan: string
  profile: string
  attestation: boolean
  isFollow: boolean
}

export interface SearchMoneyItem {
  ths_convertible_debt_short_name_cbond: string
  type: string
  bond_type: string
  code: string
  /** What the detail page asks for. */
  codes: string
}

/** A broadcast among the courses. */
type LiveEntry = Pick<CourseRecord, 'edu_id' | 'live_id' | 'type' | 'sort_id' | 'title' | 'introduce' | 'img_list' | 'click_num'>

export type SearchResult = LiveEntry | CourseRecord | MorningReadingItem | FindItem | SearchUser | SearchMoneyItem

export interface SearchApi {
  '/search/tags': Call<object, { list?: { name: string }[] }>
  /** What the signed-in user has searched for, the latest first. */
  '/search/log': Call<object, { list?: string[] }>
  '/search/logdel': Call
  '/Search/channel': Call<object, { list?: SearchChannel[] }>
  '/search/data': Call<PageFields & { channel_id: number; str: string }, PagedList<SearchResult>>
}
