import type { TopicsApi } from '@/api/find/topics'
import { CollectionType, TopicOrder } from '@/common/codes'
import { collections } from '../../app/marks'
import { paged, type Routes } from '../../call'
import { findItem, isPublic, items, topicOf, topics, topicsOf } from '../items'
import { topicsNamed } from '../publishing'

const itemsUnder = (...topics: number[]) =>
  items.all().filter((item) => isPublic(item) && topicsOf(item).some((topic) => topics.includes(topic)))

export const topicsRoutes: Routes<TopicsApi> = {
  '/Faxiandata/topicInfo': ({ topic_id }, { user }) => {
    const topic = topicOf(topic_id)
    const { tag_id, name, join_num } = topic
    const browse_num = topic.browse_num + 1
    topics.put(tag_id, { ...topic, browse_num })
    const is_collect = !!collections.get([user?.uid ?? 0, CollectionType.topic, tag_id])
    return { name, join_num, browse_num, info_num: itemsUnder(tag_id).length, is_collect }
  },
  '/Faxiandata/topicInfoList': ({ topic_id, topic = '', sort, ...page }, { user }) => {
    const wanted = topic_id ? [Number(topic_id)] : topicsNamed(topic).map(({ tag_id }) => tag_id)
    const found = itemsUnder(...wanted).sort((a, b) => b.publish_time - a.publish_time || b.fid - a.fid)
    if (Number(sort) === TopicOrder.quality) found.sort((a, b) => (b.like_num ?? 0) - (a.like_num ?? 0))
    const { list, total } = paged(found, page)
    return { list: list.map((item) => findItem(item, user?.uid)), total }
  },
}
