import type { Component } from 'vue'
import type { FindItem } from '@/api/find/items'
import type { SearchResult } from '@/api/app/search'
import { toFindItem } from '@/components/find/find'
import ComfindList from '@/components/find/ComfindList.vue'
import ListenList from '@/components/course/ListenList.vue'
import MoneyList from './MoneyList.vue'
import ReadingList from './ReadingList.vue'
import UserList from './UserList.vue'

interface Channel {
  /** Draws the results; a tap on one does what such rows do everywhere. */
  list: Component
  props?: Record<string, unknown>
  /** The rows are cards and need room around them. */
  cards?: true
  /** What a result needs before it is shown. */
  map?: (item: SearchResult) => SearchResult
}

const courses: Channel = { list: ListenList, cards: true }
const community: Channel = { list: ComfindList, map: (item) => toFindItem(item as FindItem) }

/** By `channel_id`. */
export const channels: Record<number, Channel | undefined> = {
  1: courses,
  2: courses,
  3: { list: ListenList, props: { showtime: true, toflag: 2 }, cards: true },
  4: { list: ReadingList, cards: true },
  5: community,
  6: community,
  7: community,
  8: community,
  9: { list: UserList },
  10: { list: MoneyList },
}
