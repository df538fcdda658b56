import { now } from './content'
import { table, type Table } from './data'

/** What users have liked or collected, and when. */
type Marks = Table<{ time: number }, [uid: number, type: number, id: number]>
export const likes: Marks = table('likes')
export const collections: Marks = table('collections')

/** Sets the mark, or takes it back. */
export function toggle(marks: Marks, ...key: [uid: number, type: number, id: number]): void {
  if (marks.get(key)) marks.remove(key)
  else marks.put(key, { time: now() })
}
