import type { FindUser } from '@/api/people'
import { readRecord, writeRecord } from '@/platform/storage'

export type Person = Omit<FindUser, 'follow_status'>

/** Who was chosen before, the last one first. */
export function readLatelySelect(): Person[] {
  const people = readRecord<Person[]>('latelySelect')
  return Array.isArray(people) ? people : []
}
export const writeLatelySelect = (person: Person): boolean =>
  writeRecord('latelySelect', [person, ...readLatelySelect().filter(({ uid }) => uid !== person.uid)])
