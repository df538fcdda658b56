import type { Course } from './catalog'
import { isClub, purchases } from './catalog'
import { now } from './content'

const day = 24 * 60 * 60

/** The days of a camp for one user: it begins when he joins, or some days later, and opens a lesson a day. A club opens at once. */
export function campDays(course: Course, uid = 0) {
  const joined = new Date((purchases.get([uid, course.edu_id])?.time ?? now()) * 1000)
  const start = joined.setHours(0, 0, 0, 0) / 1000 + (course.wait_days ?? 0) * day
  const lessons = course.catalog.flatMap((chapter) => chapter.lessons)
  return {
    start,
    end: start + lessons.length * day - 1,
    /** When a lesson opens. */
    opens: (edu_id: number) => start + (isClub(course) ? 0 : lessons.findIndex((lesson) => lesson.edu_id === edu_id) * day),
  }
}
