import type { Course } from '../course/catalog'
import { content, day, now } from '../content'
import { table } from '../data'

// What users have bought, and what that opens to them.

export const purchases = table<{ uid: number; edu_id: number; time: number }, [uid: number, edu_id: number]>('purchases')
export const purchasesOf = purchases.by('uid')
/** Opens a course to a user, from now on or since `time`. */
export const openCourse = (uid: number, edu_id: number, time = now()): void => purchases.put([uid, edu_id], { uid, edu_id, time })
/** Until when a user is a member, in Unix seconds. */
export const memberships = table<{ time_end: number }>('memberships', () =>
  content<{ uid: number; ismember: number }[]>('users')
    .filter(({ ismember }) => ismember)
    .map(({ uid }) => [uid, { time_end: now() + 200 * day }]),
)

export const isMember = (uid = 0): boolean => (memberships.get(uid)?.time_end ?? 0) > now()
/** Whether a user may learn all of a course: bought, or free of charge. */
export const owns = (uid = 0, { edu_id, price }: Course): boolean => price === 0 || !!purchases.get([uid, edu_id])
