import { BrowsingType } from '@/common/codes'
import { content, day, now } from '../content'
import { table, type Table } from '../data'

// What users have liked, collected and followed, and when. `likes.by('uid')` finds all of a user, `follows.by('id')` all who follow one.

interface Mark {
  uid: number
  /** What it is on: 1 courses and lessons, 2 community items, 3 comments on courses; a follow has none. */
  type?: number
  id: number
  time: number
}
type Marks<Key extends number[]> = Table<Mark, Key>
type OfThings = Marks<[uid: number, type: number, id: number]>
export const likes: OfThings = table('likes')
/** Of community items; a vote is one or the other. */
export const dislikes: OfThings = table('dislikes')
export const collections: OfThings = table('collections')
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
  content<{ visit: number[] }>('channels').visit.map((id, i) => {
    const visit = { uid: 60001, type: BrowsingType.user, obj_id: String(id), time: now() - i * day, times: 9 - i }
    return [[visit.uid, visit.type, visit.obj_id], visit]
  }),
)
export const visitsOf = visits.by('uid')

/** Sets the mark, or takes it back; gives whether it is set now. */
export function toggle<Key extends number[]>(marks: Marks<Key>, ...key: Key): boolean {
  const isNew = !marks.get(key)
  const [uid = 0, ...on] = key
  if (isNew) marks.put(key, { uid, type: on.at(-2), id: on.at(-1)!, time: now() })
  else marks.remove(key)
  return isNew
}
