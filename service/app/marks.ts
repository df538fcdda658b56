import type { BrowsingType, CollectionType } from '@/common/codes'
import { content, now } from '../content'
import { table, type Table } from '../data'
import { sampleCollections, sampleVisits } from './sampleMarks'

// What users have liked, collected and followed, and when. `likes.by('uid')` finds all of a user, `follows.by('id')` all who follow one.

/** Finer than seconds, so that the latest stands first however quickly one follows another. */
export const moment = () => Date.now() / 1000
export const latestFirst = (a: { time: number }, b: { time: number }) => b.time - a.time

/** What a like is on; a course can be a lesson, too. */
export const LikeType = { course: 1, item: 2, courseComment: 3, itemComment: 4 } as const

interface Mark {
  uid: number
  /** A `LikeType` or a `CollectionType`; a follow has none. */
  type?: number
  id: number
  time: number
}
type Marks<Key extends number[]> = Table<Mark, Key>
type OfThings = Marks<[uid: number, type: number, id: number]>
export const likes: OfThings = table('likes')
/** Of community items; a vote is one or the other. */
export const dislikes: OfThings = table('dislikes')
export const collections: OfThings = table('collections', () =>
  sampleCollections().map((mark): [[number, number, number], Mark] => [[mark.uid, mark.type, mark.id], mark]),
)
const collectionsOf = collections.by('uid')
/** What a user has collected of one kind, the latest first. */
export const collectedIds = (uid: number, kind: CollectionType): number[] =>
  collectionsOf(uid)
    .filter(({ type }) => type === kind)
    .sort(latestFirst)
    .map(({ id }) => id)
/** Of what a user wants to see less. */
export const dismissals: Table<{ time: number }, [uid: number, fid: number]> = table('dismissals')
export const follows: Marks<[uid: number, of: number]> = table('follows', () =>
  content<{ uid: number; follow: number[] }[]>('users').flatMap(({ uid, follow }) =>
    follow.map((id): [[number, number], Mark] => [[uid, id], { uid, id, time: now() }]),
  ),
)

interface Visit {
  uid: number
  type: BrowsingType
  obj_id: string
  time: number
  /** How often. */
  times: number
}
export const visits = table<Visit, [uid: number, type: number, id: string]>('visits', () =>
  sampleVisits().map(({ uid, type, id, time }) => [
    [uid, type, String(id)],
    { uid, type: type as BrowsingType, obj_id: String(id), time, times: 2 },
  ]),
)
const visitsBy = visits.by('uid')
/** What a user has opened, the latest first. */
export const visitsOf = (uid: number): Visit[] => visitsBy(uid).sort(latestFirst)

/** Sets the mark, or takes it back; gives whether it is set now. */
export function toggle<Key extends number[]>(marks: Marks<Key>, ...key: Key): boolean {
  const isNew = !marks.get(key)
  const [uid = 0, ...on] = key
  if (isNew) marks.put(key, { uid, type: on.at(-2), id: on.at(-1)!, time: moment() })
  else marks.remove(key)
  return isNew
}
