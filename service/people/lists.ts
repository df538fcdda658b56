import type { CourseRecord, MorningReadingItem } from '@/api/course/records'
import type { FindItem } from '@/api/find/items'
import type { CollectedPath, PeopleApi, SeenUser, TopicEntry } from '@/api/people'
import { BrowsingType, CollectionType, CourseSort, CourseType, FindType } from '@/common/codes'
import { collectedIds, visitsOf } from '../app/marks'
import { paged, type Caller, type Page, type Routes } from '../call'
import { courseOf, courseRecord, findReading, readingItem } from '../course/catalog'
import { findItem, isPublic, items, topics } from '../find/items'
import { findKnown, findUser } from './users'

// What a user has collected and opened. Everybody sees only his own, the latest first, without what is gone.

/** Finds what the ids stand for, as lists show it. */
type Show<Item> = (ids: number[], viewer: number) => Item[]

/** A lesson brings its course, which is what can be bought. */
const showCourses: Show<CourseRecord> = (ids) => [...new Set(ids.flatMap((id) => courseOf(id) ?? []))].map(courseRecord)
const showReadings: Show<MorningReadingItem> = (ids) => ids.flatMap((id) => findReading(id) ?? []).map(readingItem)
const showItems: Show<FindItem> = (ids, viewer) =>
  ids
    .flatMap((id) => items.get(id) ?? [])
    .filter(isPublic)
    .map((item) => findItem(item, viewer))
const showTopics: Show<TopicEntry> = (ids) =>
  ids.flatMap((id) => topics.get(id) ?? []).map(({ tag_id, name, join_num, browse_num }) => ({ tag_id, name, join_num, browse_num }))
const showUsers: Show<SeenUser> = (ids, viewer) =>
  ids
    .flatMap((id) => findKnown(id) ?? [])
    .map((user) => findUser(user, viewer))
    .map(({ profile: _, follow_status: isfollow, ...user }) => ({ ...user, isfollow }))

const collected =
  <Item>(kind: CollectionType, show: Show<Item>, fits: (item: Item) => boolean = () => true) =>
  (page: Page, { user }: Caller) =>
    paged(user ? show(collectedIds(user.uid, kind), user.uid).filter(fits) : [], page)

const isBook = ({ sort_id }: CourseRecord) => sort_id === CourseSort.book
const isVideo = (course: CourseRecord) => course.type === CourseType.video && !isBook(course)
/** One that is a video is found under both. */
const isCourse = (course: CourseRecord) => course.sort_id !== CourseSort.video && !isBook(course)
const isOf = (type: FindType) => (item: FindItem) => item.type === type

const opened: Partial<Record<number, Show<CourseRecord | MorningReadingItem | FindItem | SeenUser | TopicEntry>>> = {
  [BrowsingType.course]: showCourses,
  [BrowsingType.listeningBook]: showCourses,
  [BrowsingType.video]: showCourses,
  [BrowsingType.morningReading]: showReadings,
  [BrowsingType.post]: showItems,
  [BrowsingType.article]: showItems,
  [BrowsingType.answer]: showItems,
  [BrowsingType.question]: showItems,
  [BrowsingType.user]: showUsers,
  [BrowsingType.topic]: showTopics,
}

export const ownListsRoutes: Pick<Routes<PeopleApi>, CollectedPath | '/mydata/browsing'> = {
  '/Usersdata/collectionkc': collected(CollectionType.course, showCourses, isCourse),
  '/Usersdata/collectionts': collected(CollectionType.course, showCourses, isBook),
  '/Usersdata/collectionsp': collected(CollectionType.course, showCourses, isVideo),
  '/Usersdata/collectioncd': collected(CollectionType.course, showReadings),
  '/Usersdata/collectiontz': collected(CollectionType.item, showItems, isOf(FindType.post)),
  '/Usersdata/collectionwz': collected(CollectionType.item, showItems, isOf(FindType.article)),
  '/Usersdata/collectionhd': collected(CollectionType.item, showItems, isOf(FindType.answer)),
  '/Usersdata/collectionwt': collected(CollectionType.item, showItems, isOf(FindType.question)),
  '/Usersdata/collectionht': collected(CollectionType.topic, showTopics),
  '/mydata/browsing': ({ type, ...page }, { user }) => {
    const show = opened[Number(type)]
    const ids = (user ? visitsOf(user.uid) : []).filter((visit) => visit.type === Number(type)).map(({ obj_id }) => Number(obj_id))
    return paged(show && user ? show(ids, user.uid) : [], page)
  },
}
