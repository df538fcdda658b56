import { BrowsingType, CollectionType } from '@/common/codes'
import { day, now } from '../content'

// What the first sample user has collected and opened, the latest first.

/** So many ids one after the other. */
const row = (first: number, count = 25) => Array.from({ length: count }, (_, i) => first + i)

const collected: Record<number, number[]> = {
  /** Courses, a lesson, listening books, videos and readings. */
  [CollectionType.course]: [102, 10605, 104, 116, 121, 127, 133, 139, 142, 145, 9003, 9007, 9012, 9018],
  /** Posts, articles, answers and questions. */
  [CollectionType.item]: [...row(2013), 1003, 1007, 1012, 1020, 4002, 4011, 4033, 3004, 3009, 3021],
  [CollectionType.topic]: [1, 2, 9, 14],
}
const visited: Record<number, number[]> = {
  [BrowsingType.course]: [102, 101, 109, 115, 134],
  [BrowsingType.listeningBook]: [121, 126, 133],
  [BrowsingType.video]: [139, 144, 146],
  [BrowsingType.morningReading]: row(9001, 12),
  [BrowsingType.post]: [2001, 2005, 2019],
  [BrowsingType.article]: [1002, 1003, 1010],
  [BrowsingType.answer]: [4002, 4008, 4015],
  [BrowsingType.question]: [3002, 3004, 3030],
  [BrowsingType.user]: [60003, 60002, 60005, 60007, 60010, 60017, ...row(60018, 19)],
  [BrowsingType.topic]: [1, 3, 5],
}

const marks = (kinds: Record<number, number[]>) =>
  Object.entries(kinds).flatMap(([type, ids]) => ids.map((id, i) => ({ uid: 60001, type: Number(type), id, time: now() - i * day })))
export const sampleCollections = () => marks(collected)
export const sampleVisits = () => marks(visited)
