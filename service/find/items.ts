import type { CampItem, FindItem } from '@/api/find/items'
import { CollectionType, FindState, FindType } from '@/common/codes'
import { Refusal } from '../call'
import { content, when, type Moment } from '../content'
import { findCourse } from '../course/catalog'
import { table } from '../data'
import { collectedIds, collections, dismissals, likes, LikeType } from '../app/marks'
import { pictureAddress, withPictures, type PictureSpec } from '../pictures/address'
import { users } from '../account/users'
import { profiles } from '../people/profiles'
import { samplePosts } from './samplePosts'

// What people write in the community.

export interface StoredItem {
  fid: number
  type: FindType
  uid: number
  /** An answer has that of its question. */
  title: string
  state: FindState
  publish_time: number
  content: string
  content_words: string
  content_imgs: string[]
  channel_id?: number
  /** Channels and their classes that show the item. */
  channels?: number[]
  /** Of a question. */
  class_id?: number
  tags?: number[]
  /** Topics that its text names. */
  marked?: number[]
  /** Of an answer: its question. */
  parent_id?: number
  is_vip?: 0 | 1
  /** What others than members see of an article for members. */
  try_content?: string
  is_original?: boolean
  /** The course that the item belongs to; with `is_hide_content` only its learners see all. */
  edu_id?: number
  is_hide_content?: boolean
  /** Marked as good by the course's teacher. */
  is_good?: 0 | 1
  view_num?: number
  like_num?: number
  collection_num?: number
  reprint_num?: number
  comment_num?: number
  answer_num?: number
}

interface Topic {
  tag_id: number
  name: string
  /** 3 is a stock. */
  type: 1 | 3
  description: string
  browse_num: number
  join_num: number
  recommend: boolean
}

export type SeedItem = Omit<StoredItem, 'publish_time' | 'content_imgs'> & Moment & { content_imgs: PictureSpec[] }

export const items = table<StoredItem>('items', () => {
  const seeds = [...['articles', 'posts', 'asks', 'answers', 'camps'].flatMap((name) => content<SeedItem[]>(name)), ...samplePosts()]
  const question = new Map(seeds.map((seed) => [seed.fid, seed]))
  return seeds.map(({ ago, content, content_imgs, ...seed }) => [
    seed.fid,
    {
      ...seed,
      title: seed.title ?? question.get(seed.parent_id!)?.title ?? '',
      publish_time: when({ ago }),
      content: withPictures(content),
      content_imgs: content_imgs.map((picture) => pictureAddress(seed.fid, picture)),
    },
  ])
})

export const topics = table<Topic>('topics', () => content<Topic[]>('topics').map((topic) => [topic.tag_id, topic]))

/** What an item is filed under. */
export const topicsOf = ({ tags = [], marked = [] }: Pick<StoredItem, 'tags' | 'marked'>): number[] => [...new Set([...tags, ...marked])]
export const answersTo = items.by('parent_id')

export function itemOf(fid: number | string): StoredItem {
  const item = items.get(Number(fid))
  if (!item) throw new Refusal('内容不存在')
  return item
}
export function topicOf(id: number | string): Topic {
  const topic = topics.get(Number(id))
  if (!topic) throw new Refusal('话题不存在')
  return topic
}
export const changeItem = (item: StoredItem, change: Partial<StoredItem>): void => items.put(item.fid, { ...item, ...change })
export const isTeacherOf = ({ edu_id = 0 }: StoredItem, uid: number): boolean => findCourse(edu_id)?.teacher_id === uid

/** What everybody may see; of a changed item the old text stays until the review is done. */
export const isPublic = ({ state }: StoredItem): boolean => state === FindState.published || state === FindState.reviewingEdit
export const isShownTo = (item: StoredItem, viewer: number): boolean => isPublic(item) || item.uid === viewer || isTeacherOf(item, viewer)
/** An item that this user can still do something with. */
export function liveItem(fid: number | string, uid: number): StoredItem {
  const item = itemOf(fid)
  if (item.state === FindState.deleted || !isShownTo(item, uid)) throw new Refusal('内容不存在')
  return item
}

export function findItem(item: StoredItem, viewer = 0): FindItem {
  const { fid, type, title, content, content_words, content_imgs, uid, publish_time, state } = item
  const { nick_name = '', head_img = '', profile = '' } = users.get(uid) ?? {}
  const { view_num = 0, answer_num = 0, comment_num = 0, reprint_num = 0, like_num = 0 } = item
  return {
    ...{ fid, type, title, content_words, content_imgs, publish_time, state },
    ...{ uid, nick_name, head_img, profile },
    ...{ view_num, answer_num, comment_num, reprint_num, like_num, like_status: !!likes.get([viewer, LikeType.item, fid]) },
    // Lists show that of posts alone; what a course keeps for its learners doesn't go out.
    content: type !== FindType.post ? '' : item.is_hide_content ? content_words : content,
  }
}

export const itemsOf = items.by('uid')
/** What a user has written, the newest first. His own list holds every state; others get what is public and they haven't dismissed. */
export const writtenBy = (uid: number, viewer = 0): StoredItem[] =>
  itemsOf(uid)
    .filter((item) => uid === viewer || (isPublic(item) && !dismissals.get([viewer, item.fid])))
    .sort((a, b) => b.publish_time - a.publish_time || b.fid - a.fid)

const ofCourse = items.by('edu_id')
/** What belongs to a course, as its own community shows it; the newest first. */
export const campItems = (edu_id: number, viewer?: number): CampItem[] =>
  ofCourse(edu_id)
    .filter(isPublic)
    .sort((a, b) => b.publish_time - a.publish_time)
    .map((item) => ({
      ...findItem(item, viewer),
      slogan: profiles.get(item.uid)?.slogan ?? '',
      introduce: item.content_words,
      img_list: item.content_imgs[0] ?? '',
      channel_id: item.channel_id ?? 0,
      is_good: item.is_good ?? 0,
      collection: !!collections.get([viewer ?? 0, CollectionType.item, item.fid]),
    }))

/** The items that a user has collected, the latest first. */
export const collectedBy = (uid: number): StoredItem[] =>
  collectedIds(uid, CollectionType.item)
    .flatMap((id) => items.get(id) ?? [])
    .filter(isPublic)

/** What a user collects counts it: items (2) and topics (3). */
export function countCollection(uid: number, type: number, id: number, change: 1 | -1): void {
  if (type === CollectionType.item) {
    const item = liveItem(id, uid)
    changeItem(item, { collection_num: (item.collection_num ?? 0) + change })
  } else if (type === CollectionType.topic) {
    const topic = topicOf(id)
    topics.put(id, { ...topic, join_num: topic.join_num + change })
  }
}
