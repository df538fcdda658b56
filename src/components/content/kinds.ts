import type { Component } from 'vue'
import type { SearchUser } from '@/api/app/search'
import type { FindItem } from '@/api/find/items'
import type { SeenUser } from '@/api/people'
import ClubVideoList from '@/components/course/ClubVideoList.vue'
import ListenList from '@/components/course/ListenList.vue'
import ComfindList from '@/components/find/ComfindList.vue'
import { toFindItem } from '@/components/find/find'
import MoneyList from './MoneyList.vue'
import ReadingList from './ReadingList.vue'
import TopicList from './TopicList.vue'
import UserList from './UserList.vue'

/** How a kind of content is listed, wherever a page has one kind at a time. */
export interface ContentKind {
  /** Draws the rows; a tap on one does what such rows do everywhere. */
  list: Component
  props?: Record<string, unknown>
  /** The rows are cards and need room around them. */
  cards?: true
  /** What an item needs before it is shown. */
  map?: (item: any) => unknown
}

export const courses: ContentKind = { list: ListenList, cards: true }
export const videoLessons: ContentKind = { list: ListenList, props: { showtime: true, toflag: 2 }, cards: true }
export const clubVideos: ContentKind = { list: ClubVideoList, cards: true }
export const readings: ContentKind = { list: ReadingList, cards: true }
export const findItems: ContentKind = { list: ComfindList, map: (item: FindItem) => toFindItem(item) }
export const topics: ContentKind = { list: TopicList }
export const users: ContentKind = { list: UserList }
/** Whom the user has visited. Following one of them asks for the rows again. */
export const seenUsers: ContentKind = {
  list: UserList,
  props: { done: '操作成功' },
  map: ({ isfollow, ...user }: SeenUser): Omit<SearchUser, 'profile'> => ({ ...user, isFollow: isfollow }),
}
export const money: ContentKind = { list: MoneyList }
