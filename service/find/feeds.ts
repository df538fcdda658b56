import type { FeedItem } from '@/api/find/channels'
import type { PagedList } from '@/api'
import type { FeaturedItem } from '@/api/wealth/clubs'
import { BrowsingType, FindState, FindType } from '@/common/codes'
import { dismissals, follows, visitsOf } from '../app/marks'
import { paged, type Page } from '../call'
import { content, when, type Moment } from '../content'
import type { Ranked } from '../data'
import { profiles } from '../people/profiles'
import { findKnown } from '../people/users'
import { pictureAddress, type PictureSpec } from '../pictures/address'
import { findItem, isPublic, items, topics, topicsOf, type StoredItem } from './items'

// What the channels list. The items of a feed are found by their ids: only those of the page that is asked for are read.

/** What is written in a camp stays there, unless a channel has it too. */
const isListed = (item?: StoredItem) => !!item && isPublic(item) && (!item.edu_id || !!item.channel_id)
const newestBy = (field: 'type' | 'uid') =>
  items.ranked(`newest of ${field}`, (item) => (isListed(item) ? [[item[field], -item.publish_time]] : []))
const newestOf = newestBy('type')
const newestFrom = newestBy('uid')
/** Of what came in the same second, the last stands first. */
const merge = (lists: Iterable<Ranked>[]): number[] =>
  lists
    .flatMap((list) => [...list])
    .sort((a, b) => a.rank - b.rank || b.id - a.id)
    .map(({ id }) => id)

const underTopic = (name: string, rank: (item: StoredItem) => number) =>
  items.ranked(`${name} under topic`, (item) => (isPublic(item) ? topicsOf(item).map((topic) => [topic, item.type, rank(item)]) : []))
const newestUnder = underTopic('newest', ({ publish_time }) => -publish_time)
const bestUnder = underTopic('best', ({ like_num = 0, publish_time }) => -like_num - publish_time / 1e10) // of two with as many likes, the newer one
/** What stands under a topic, with its author as the rank. */
export const authorsUnder = underTopic('authors', ({ uid }) => uid)
/** What stands under any of these topics. */
export const listUnder = (topics: number[], isByLikes = false): number[] => [
  ...new Set(merge(topics.map((topic) => (isByLikes ? bestUnder : newestUnder)(topic)))),
]

/** Others of the same kind: first those with most topics in common, then the newest. */
export function* similarTo(item: StoredItem): Iterable<number> {
  const shared = new Map<number, number>()
  for (const id of merge(topicsOf(item).map((topic) => newestUnder(topic, item.type)))) shared.set(id, (shared.get(id) ?? 0) + 1)
  shared.delete(item.fid)
  yield* [...shared.keys()].sort((a, b) => shared.get(b)! - shared.get(a)!)
  for (const { id } of newestOf(item.type)) if (id !== item.fid && !shared.has(id)) yield id
}

function feedItem(item: StoredItem, viewer?: number): FeedItem {
  const listed = findItem(item, viewer)
  return { ...listed, slogan: profiles.get(item.uid)?.slogan ?? '', like_state: listed.like_status }
}
/** One page, without what the viewer has dismissed. */
function feed(ids: number[], page: Page, viewer = 0): PagedList<FeedItem> {
  const dismissed = new Set([...dismissals.idsUnder(viewer)].map(([, fid]) => fid))
  const { list, total } = paged(
    ids.filter((fid) => !dismissed.has(fid)),
    page,
  )
  return { list: list.map((fid) => feedItem(items.get(fid)!, viewer)), total }
}

export const posts = (page: Page, viewer?: number) => feed(merge([newestOf(FindType.post)]), page, viewer)

/** The first class, "综合", holds them all. */
export function questions(class_id: number, page: Page, viewer?: number) {
  const all = merge([newestOf(FindType.question)])
  return feed(class_id > 1 ? all.filter((fid) => items.get(fid)!.class_id === class_id) : all, page, viewer)
}

/** Questions that still wait for an answer. */
export const unanswered = (): StoredItem[] =>
  merge([newestOf(FindType.question)])
    .map((fid) => items.get(fid)!)
    .filter(({ answer_num }) => !answer_num)

const { recommend } = content<{ recommend: number[] }>('channels')
/** What was chosen by hand stands first. */
export function recommendations(page: Page, viewer?: number) {
  const chosen = recommend.filter((fid) => isListed(items.get(fid)))
  const others = merge([newestOf(FindType.article), newestOf(FindType.question)])
  return feed([...new Set([...chosen, ...others])], page, viewer)
}
const newestIn = items.ranked('newest in channel', (item) =>
  isListed(item) ? (item.channels ?? []).map((channel) => [channel, -item.publish_time]) : [],
)
export const inChannel = (channel: number, page: Page, viewer?: number) => feed(merge([newestIn(channel)]), page, viewer)

/** The channel of cards to pass on. They have no page of their own. */
export const calendarChannel = 5
type Card = Pick<StoredItem, 'fid' | 'uid' | 'title' | 'content_words' | 'reprint_num'> & Moment & { content_imgs: PictureSpec[] }
const cards = content<{ calendar: Card[] }>('channels').calendar
export function calendar(page: Page): PagedList<FeedItem> {
  const { list, total } = paged(cards, page)
  const common = { type: FindType.article, state: FindState.published, content: '' }
  return {
    list: list.map(({ ago, content_imgs, ...card }) =>
      feedItem({
        ...common,
        ...card,
        publish_time: when({ ago }),
        content_imgs: content_imgs.map((picture) => pictureAddress(card.fid, picture)),
      }),
    ),
    total,
  }
}

const featuredItems = items.ranked('featured', (item) => (item.is_good && isPublic(item) ? [[1, -item.publish_time]] : []))
/** What teachers have featured, the newest first. An answer has the topic of its question. */
export function featured(page: Page, viewer?: number): PagedList<FeaturedItem> {
  const { list = [], total } = feed(merge([featuredItems(1)]), page, viewer)
  const topicOf = (fid?: number): string | undefined => {
    const item = items.get(fid!)
    return item && (topics.get(item.tags?.[0] ?? 0)?.name ?? topicOf(item.parent_id))
  }
  return { list: list.map((item) => ({ ...item, tag_name: topicOf(item.fid) ?? '' })), total }
}

const followsOf = follows.by('uid')
export const byFollowed = (page: Page, uid: number) => feed(merge(followsOf(uid).map(({ id }) => newestFrom(id))), page, uid)

export const mostVisited = (uid: number) =>
  visitsOf(uid)
    .filter(({ type, obj_id }) => type === BrowsingType.user && Number(obj_id) !== uid)
    .sort((a, b) => b.times - a.times || b.time - a.time)
    .flatMap(({ obj_id }) => findKnown(Number(obj_id)) ?? [])
    .map(({ uid, nick_name, head_img }) => ({ uid, nick_name, head_img }))
