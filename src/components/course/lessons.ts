import type { CampTask, CatalogTask } from '@/api/course/courses'
import type { LearningProgress, LessonProgress } from '@/api/course/records'
import { CourseType } from '@/common/codes'
import { getMmSs } from '@/common/filters'
import type { CourseVariant } from './variant'

// What a catalogue says of its lessons: which can be tried, which are locked, and how far the user has come.

export interface CatalogChapter {
  name: string
  taks: (CatalogTask | CampTask)[]
  /** Its lessons couldn't be had. */
  isLost?: true
}
/** Chapters, or the one lesson that the course is. */
export type Catalog = CatalogChapter[] | CatalogTask[]

export interface LessonMark {
  try?: '试读' | '试听' | '试看'
  islock?: true
}

interface Lesson {
  task: CatalogTask & Partial<CampTask>
  auth: boolean
  isText: boolean
  isSingle: boolean
  isCamp: boolean
  hasTrial: boolean
  /** There is something to hear or see. */
  hasSound: boolean
  trialUnlocks: boolean
}
/** The first rule that fits decides. */
const marks: [mark: LessonMark, fits: (lesson: Lesson) => boolean][] = [
  [{}, ({ isText, auth }) => isText && auth],
  [{ try: '试读' }, ({ isText, isSingle, hasTrial, task }) => isText && (isSingle ? !!task.content_trial : hasTrial)],
  [{}, ({ isText }) => isText],
  [{ try: '试看' }, ({ isSingle, auth, hasSound, task }) => isSingle && !auth && task.type === 3 && hasSound],
  [
    { try: '试听' },
    ({ isSingle, auth, hasSound, task }) => isSingle && !auth && task.type === 2 && (hasSound || !!task.content_video_trial),
  ],
  [{}, ({ isSingle }) => isSingle], // the tap asks for the purchase
  [{}, ({ isCamp, auth, hasTrial }) => !isCamp && (auth || !hasTrial)],
  [{}, ({ isCamp, auth, task }) => isCamp && auth && task.unlock_status !== 0],
  [{ try: '试听' }, ({ auth, hasSound, trialUnlocks }) => hasSound && (!auth || trialUnlocks)],
  [{ islock: true }, () => true],
]
/** `courseType` is that of the course; a course of one lesson is its own lesson. */
export function markLesson(
  task: Lesson['task'],
  auth: boolean,
  courseType: CourseType,
  { trialUnlocks }: Pick<CourseVariant, 'trialUnlocks'>,
): LessonMark {
  const { type, content_trial, content_audio_trial, content_video_trial } = task
  const lesson: Lesson = {
    task,
    auth,
    isText: type === 1,
    isSingle: courseType !== CourseType.column && courseType !== CourseType.camp,
    isCamp: courseType === CourseType.camp,
    hasTrial: !!(content_trial || content_audio_trial || content_video_trial),
    hasSound: !!content_audio_trial,
    trialUnlocks,
  }
  return marks.find(([, fits]) => fits(lesson))![0]
}

/** What a tap on a locked lesson answers. */
export const lockText = (auth: boolean, isFirstOfCamp: boolean): string =>
  !auth ? '购买后才可以播放' : isFirstOfCamp ? '暂未开营，请耐心等待或立即加群' : '此章节尚未解锁'

/** A chapter as the catalogue shows it. */
export interface ChapterRow extends Pick<CatalogChapter, 'name' | 'isLost'> {
  taks: LessonRow[]
}
/** A lesson as the catalogue shows it. */
export interface LessonRow extends LessonMark {
  edu_id: number
  type: 1 | 2 | 3
  title: string
  time: string
  study?: string
  status?: '已学习'
  /** The player holds it; false for one that was begun before. */
  isActive?: boolean
  /** When its day comes, in Unix seconds. */
  opens?: number
}

export function lessonRow(
  task: CatalogTask & Partial<CampTask>,
  mark: LessonMark,
  progress: LessonProgress | undefined,
  isSingle: boolean,
  playing?: number,
): LessonRow {
  const { edu_id, type, content_time, task_name, title = '' } = task
  const { jindu = 0, study } = progress ?? {}
  const isRead = jindu === 2 && (type === 1 || isSingle)
  return {
    ...mark,
    edu_id,
    type,
    opens: task.unlock_time,
    title: task_name || title,
    time: isRead ? '已阅读' : type === 1 ? '未阅读' : getMmSs(content_time),
    ...(jindu && { status: '已学习' }),
    ...(jindu === 1 && { study: '学习中', isActive: edu_id === playing }),
    ...(jindu === 2 && isSingle && type !== 1 && { study }),
  }
}

const isChapter = (entry: Catalog[number]): entry is CatalogChapter => 'taks' in entry
/** The chapters; the one lesson of a course stands in a chapter without a name. */
export const chaptersOf = (catalog: Catalog): CatalogChapter[] =>
  catalog.some(isChapter) ? (catalog as CatalogChapter[]) : [{ name: '', taks: catalog as CatalogTask[] }]

/**
 * The progress as it is stored: an entry for each lesson, in the catalogue's order. What is stored already stays whole,
 * that of a chapter too whose lessons couldn't be had.
 */
export function mergeProgress(catalog: Catalog, stored: LearningProgress = []): LearningProgress {
  return catalog.map((entry, i) => {
    const kept = stored[i]
    if (!isChapter(entry)) return kept && !('taks' in kept) ? kept : { jindu: 0 }
    const lessons = kept && 'taks' in kept ? kept.taks : []
    return { taks: entry.taks.length ? entry.taks.map((_, j) => lessons[j] ?? { jindu: 0 }) : lessons }
  })
}
export function progressOf(progress: LearningProgress, i: number, j: number): LessonProgress | undefined {
  const entry = progress[i]
  return entry && 'taks' in entry ? entry.taks[j] : (progress[j] as LessonProgress | undefined)
}
