import type { CourseRecord, MorningReadingItem } from '@/api/course/records'
import type { CourseType } from '@/common/codes'
import { announced, firstStart } from './announced'
import { courseComments } from './comments'
import { content, day, daysAgo, now } from '../content'
import { pictureAddress, type PictureSpec } from '../pictures/address'

// Courses, lessons, readings and teachers: read from the seed content, never changed by users.

export interface Lesson {
  edu_id: number
  title: string
  type: 1 | 2 | 3
  content_time: number
  trial: boolean
  shijuan_id?: number
}
export interface Course {
  edu_id: number
  type: CourseType
  sort_id: number
  top_sort_id?: number
  category?: string
  title: string
  introduce: string
  details: string
  picture: PictureSpec
  teacher_id: number
  price: number
  price_original: number
  price_vip: number
  /** 1 flash sale, 2 group purchase of `number`. */
  activity: { type: 0 | 1 | 2; price?: number; number?: number; in?: number }
  youhuigou_id?: number
  content_time: number
  trial: boolean
  recommend: 0 | 1
  hot: 0 | 1
  buynumber: number
  /** How long after joining a camp begins. */
  wait_days?: number
  click_num: number
  collection_num: number
  like_num: number
  faxian_num?: number
  good_faxian_num?: number
  update_state?: string
  catalog: { name: string; lessons: Lesson[] }[]
}
interface Teacher {
  uid: number
  nick_name: string
  slogan: string
  profession: string
  profile: string
  fans: number
  attestation: 0 | 1
}
interface Reading {
  id: number
  edu_id: number
  topic: string
  title: string
  category: string
  content_time: number
  click_num: number
  collection_num: number
  like_num: number
  status?: string
  wengao: string
}
/** A bundle of courses at one price. */
export interface SnapUp {
  youhuigou_id: number
  issue_id: number
  title: string
  introduce: string
  price: number
  original_price: number
  number: number
  /** In seconds after the first start. */
  start: number
  end: number
  edu_ids: number[]
}

export const courses = content<Course[]>('courses')
const teachers = content<Teacher[]>('teachers')
export const readings = content<Reading[]>('readings')
const snapUps = content<SnapUp[]>('snapups')
/** What a lesson says: `content` for texts, `wengao` (the transcript) for sounds and videos. */
export const lessonTexts = new Map(
  content<{ edu_id: number; wengao?: string; content?: string }[]>('lessons').map((text) => [text.edu_id, text]),
)

/** Clubs have lists of their own. */
export const isClub = (course: Course): boolean => course.top_sort_id === 16
export const findCourse = (edu_id: number): Course | undefined => courses.find((course) => course.edu_id === edu_id)
/** The course that a lesson belongs to; a course of one lesson is its own. */
export const courseOf = (edu_id: number): Course | undefined => findCourse(edu_id) ?? findCourse(Math.floor(edu_id / 100))
export const findLesson = (edu_id: number): Lesson | undefined =>
  courseOf(edu_id)
    ?.catalog.flatMap(({ lessons }) => lessons)
    .find((lesson) => lesson.edu_id === edu_id)
export const findReading = (edu_id: number): Reading | undefined => readings.find((reading) => reading.edu_id === edu_id)
export const findTeacher = (uid: number): Teacher | undefined => teachers.find((teacher) => teacher.uid === uid)
export const findSnapUp = (youhuigou_id: number): SnapUp | undefined => snapUps.find((offer) => offer.youhuigou_id === youhuigou_id)
export function offerTime({ start, end }: SnapUp) {
  const time_end = announced(end)
  return { time_start: time_end - (end - start), time_end }
}

/** A trial is the first minutes of a sound or video. */
export const trialTime = 180
/** The sound or video of a lesson, course or reading. */
export const soundAddress = (edu_id: number, trial = false): string => `/sound/${edu_id}${trial ? '-trial' : ''}.wav`
export const videoAddress = (edu_id: number, trial = false): string => `/video/${edu_id}${trial ? '-trial' : ''}.mp4`

export function courseRecord(course: Course): CourseRecord {
  const { edu_id, type, sort_id, top_sort_id, title, introduce, picture, activity, trial, youhuigou_id = 0 } = course
  const runs = !!activity.type && announced(activity.in!) > now()
  return {
    edu_id,
    type,
    sort_id,
    top_sort_id,
    title,
    introduce,
    img_info: pictureAddress(edu_id, { ...picture, kind: 'cover', title: '' }),
    img_list: pictureAddress(edu_id, picture),
    price: course.price,
    price_original: course.price_original,
    price_vip: course.price_vip,
    content_time: course.content_time,
    content_trial: trial && type === 1 ? introduce : '',
    content_audio_trial: !trial ? '' : type === 2 ? soundAddress(edu_id, true) : type === 3 ? videoAddress(edu_id, true) : '',
    content_video_trial: trial && type === 3 ? videoAddress(edu_id, true) : '',
    click_num: course.click_num,
    comment_num: courseComments.count(edu_id),
    collection_num: course.collection_num,
    teacher_id: course.teacher_id,
    pintuan: runs && activity.type === 2 ? 1 : 0,
    xianshigou: runs && activity.type === 1 ? 1 : 0,
    is_youhuigou: youhuigou_id ? 1 : 0,
    issue_id: findSnapUp(youhuigou_id)?.issue_id ?? 0,
    youhuigou_id,
  }
}

/** Each morning at seven the oldest reading comes again, as the newest. */
function readingDay(reading: Reading): { age: number; time: number } {
  const hour = 7
  const latest = new Date().getHours() < hour ? 1 : 0
  const mornings = Math.ceil((daysAgo(latest, hour) - firstStart) / day)
  const age = (readings.indexOf(reading) + mornings) % readings.length
  return { age, time: daysAgo(age + latest, hour) }
}

export function readingItem(reading: Reading): MorningReadingItem {
  const { id, edu_id, topic, title, content_time, click_num, status = '' } = reading
  const { age, time } = readingDay(reading)
  const img = pictureAddress(edu_id, { kind: 'square' })
  return {
    id,
    edu_id,
    topic,
    title,
    img,
    content_audio: soundAddress(edu_id),
    content_time,
    create_time: time,
    online_time: time,
    click_num,
    status: age ? status : '最新',
  }
}
