import type { BrowsingType } from '@/common/codes'
import { content, now } from '../content'
import { table, type Table } from '../data'

// What users have liked, collected and followed, and when.

type Marks<Key extends number[]> = Table<{ time: number }, Key>
/** `type` is 1 for courses and lessons, 2 for community items, 3 for comments on courses. */
type OfThings = Marks<[uid: number, type: number, id: number]>
export const likes: OfThings = table('likes')
export const collections: OfThings = table('collections')
/** Of what a user wants to see less. */
export const dismissals: Marks<[uid: number, fid: number]> = table('dismissals')
export const follows: Marks<[uid: number, of: number]> = table('follows', () =>
  content<{ uid: number; follow: number[] }[]>('users').flatMap(({ uid, follow }) =>
    follow.map((of): [[number, number], { time: number }] => [[uid, of], { time: now() }]),
  ),
)

interface Visit {
  uid: number
  type: BrowsingType
  obj_id: string
  time: number
}
export const visits = table<Visit, [uid: number, type: number, id: string]>('visits')
export const visitsOf = visits.by('uid')

/** Sets the mark, or takes it back; gives whether it is set now. */
export function toggle<Key extends number[]>(marks: Marks<Key>, ...key: Key): boolean {
  const isNew = !marks.get(key)
  if (isNew) marks.put(key, { time: now() })
  else marks.remove(key)
  return isNew
}
