import type { TopicOrder } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'
import type { FindItem } from './items'

/** What community items are filed under: a topic (`tag_type` 1) or a stock (2). */
export interface FindTopic {
  name: string
  join_num: number
  browse_num: number
  info_num: number
  /** The user has collected it. */
  is_collect: boolean
}

export interface TopicsApi {
  '/Faxiandata/topicInfo': Call<{ topic_id: number | string; tag_type: 1 | 2 }, FindTopic>
  /** A topic goes by its id or by its name. */
  '/Faxiandata/topicInfoList': Call<
    PageFields & { topic_id?: number | string; topic?: string; sort: (typeof TopicOrder)[keyof typeof TopicOrder] },
    PagedList<FindItem>
  >
}
