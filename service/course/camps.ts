import type { CourseDetailReply } from '@/api/course/courses'
import { CourseType } from '@/common/codes'
import { isClub, type Course } from './catalog'
import { day, now } from '../content'
import { purchases } from '../order/purchases'

/** The days of a camp for one user: it begins when he joins, or some days later, and opens a lesson a day. A club opens at once, for a year. */
export function campDays(course: Course, uid = 0) {
  const joined = new Date((purchases.get([uid, course.edu_id])?.time ?? now()) * 1000)
  const start = joined.setHours(0, 0, 0, 0) / 1000 + (course.wait_days ?? 0) * day
  const lessons = course.catalog.flatMap((chapter) => chapter.lessons)
  /** When a lesson opens. */
  const opens = (edu_id: number) => start + (isClub(course) ? 0 : lessons.findIndex((lesson) => lesson.edu_id === edu_id) * day)
  return {
    start,
    end: start + (isClub(course) ? 365 : lessons.length) * day - 1,
    opens,
    /** To its teacher every lesson always is. */
    isOpen: (edu_id: number) => course.teacher_id === uid || opens(edu_id) <= now(),
  }
}

type CampClass = Pick<CourseDetailReply, 'banji_id' | 'banji_name' | 'xunlianying_status' | 'yingqi_time_start' | 'yingqi_time_end'>
/** The class of a user's camp. There is none before the camp begins. */
export function campClass(found: Course, uid = 0): CampClass {
  if (found.type !== CourseType.camp || !purchases.get([uid, found.edu_id]))
    return { banji_id: '', banji_name: '', xunlianying_status: '', yingqi_time_start: 0, yingqi_time_end: 0 }
  const { start, end } = campDays(found, uid)
  const first = new Date(start * 1000)
  return {
    banji_id: start <= now() ? found.edu_id * 10 + 1 : '',
    banji_name: `${first.getFullYear()}年${first.getMonth() + 1}月1班`,
    xunlianying_status: now() < start ? '等待开营' : now() > end ? '已结营' : '',
    yingqi_time_start: start,
    yingqi_time_end: end,
  }
}
