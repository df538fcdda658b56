import type { TopicsApi } from '@/api/find/topics'
import { CollectionType, TopicOrder } from '@/common/codes'
import { collections } from '../../app/marks'
import { paged, type Routes } from '../../call'
import { listUnder } from '../feeds'
import { findItem, items, topicOf, topics } from '../items'
import { topicsNamed } from '../publishing'

export const topicsRoutes: Routes<TopicsApi> = {
  '/Faxiandata/topicInfo': ({ topic_id }, { user }) => {
    const topic = topicOf(topic_id)
    const { tag_id, name, join_num } = topic
    const browse_num = topic.browse_num + 1
    topics.put(tag_id, { ...topic, browse_num })
    const is_collect = !!collections.get([user?.uid ?? 0, CollectionType.topic, tag_id])
    return { name, join_num, browse_num, info_num: listUnder([tag_id]).length, is_collect }
  },
  '/Faxiandata/topicInfoList': ({ topic_id, topic = '', sort, ...page }, { user }) => {
    const wanted = topic_id ? [Number(topic_id)] : topicsNamed(topic).map(({ tag_id }) => tag_id)
    const { list, total } = paged(listUnder(wanted, Number(sort) === TopicOrder.quality), page)
    return { list: list.map((fid) => findItem(items.get(fid)!, user?.uid)), total }
  },
}
