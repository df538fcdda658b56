import type { StudiedCourse } from '@/api/course/progress'
import { BrowsingType, CourseSort, CourseType } from '@/common/codes'
import { visitsOf } from '../app/marks'
import { purchasesOf } from '../order/purchases'
import { courseRecord, findCourse, findReading, isClub, readingItem, type Course } from './catalog'
import { progressOf } from './progress'

// What users study, for the learning centre.

interface Studied {
  course: StudiedCourse
  studied: number
  bought: number
}

function studies(uid: number): (Studied & { source: Course })[] {
  const begun = new Map(progressOf(uid).map((entry) => [entry.edu_id, entry]))
  const bought = new Map(purchasesOf(uid).map(({ edu_id, time }) => [edu_id, time]))
  return [...new Set([...begun.keys(), ...bought.keys()])].flatMap((edu_id) => {
    const source = findCourse(edu_id)
    const { content, time = 0 } = begun.get(edu_id) ?? {}
    const timeBought = bought.get(edu_id) ?? 0
    return source ? { source, course: { ...courseRecord(source), content }, studied: Math.max(time, timeBought), bought: timeBought } : []
  })
}
/** A morning reading in the form of a course of one lesson. */
function readingCourse(edu_id: number): StudiedCourse[] {
  const reading = findReading(edu_id)
  if (!reading) return []
  const { title, topic, img, content_time, click_num } = readingItem(reading)
  const record = { edu_id, type: CourseType.audio, sort_id: CourseSort.free, title, introduce: topic, img_info: img, img_list: img }
  const prices = {
    price: 0,
    price_original: 0,
    price_vip: 0,
    pintuan: 0,
    xianshigou: 0,
    is_youhuigou: 0,
    issue_id: 0,
    youhuigou_id: 0,
  } as const
  const trial = { content_trial: '', content_audio_trial: '', content_video_trial: '' }
  const counts = { content_time, click_num, comment_num: 0, collection_num: 0, teacher_id: 0 }
  return [{ ...record, ...prices, ...trial, ...counts, content: '[{"jindu":2}]' }]
}
const readings = (uid: number): Studied[] =>
  visitsOf(uid)
    .filter(({ type }) => type === BrowsingType.morningReading)
    .flatMap(({ obj_id, time }) => readingCourse(Number(obj_id)).map((course) => ({ course, studied: time, bought: time })))

/** By the number of the learning centre's tab. */
const kinds: Record<number, (uid: number) => Studied[]> = {
  1: studies,
  2: (uid) => studies(uid).filter(({ bought, source }) => bought && source.sort_id !== CourseSort.book && !isClub(source)),
  3: (uid) => studies(uid).filter(({ bought, source }) => bought && source.sort_id === CourseSort.book),
  4: readings,
}
/** The latest first. */
export const studiedBy = (uid: number, kind: number, order: 'studied' | 'bought'): StudiedCourse[] =>
  (kinds[kind]?.(uid) ?? []).sort((a, b) => b[order] - a[order]).map(({ course }) => course)
