import type { CourseRecord, LearningProgress, LessonProgress } from '@/api/course/records'
import { openPage, type QueryValues } from '@/platform/page-stack'
import { CourseSort, CourseType } from '@/common/codes'
import { getMD, memberDiscount } from '@/common/filters'

// How lists show a course, and where a tap on it leads.

const typeNames: Record<CourseType, string> = {
  [CourseType.text]: '图文',
  [CourseType.audio]: '音频',
  [CourseType.video]: '视频',
  [CourseType.column]: '专栏',
  [CourseType.camp]: '训练营',
  [CourseType.live]: '直播',
  [CourseType.replay]: '回放',
}
/** The label on a cover: the length where the list wants it and there is one, otherwise the type. */
export const coverLabel = ({ type, content_time }: CourseRecord, showtime?: boolean): string =>
  showtime && content_time ? getMD(content_time) : typeNames[type]

export interface CourseTag {
  text: string
  tone: 'red' | 'accent' | 'green' | 'member' | 'grey'
}
interface TagRule {
  tone: CourseTag['tone']
  text: string | ((course: CourseRecord) => string)
  applies: (course: CourseRecord) => boolean
}
/** In the order in which a row shows them. */
const tags = {
  group: { tone: 'accent', text: '拼团', applies: ({ pintuan }) => !!pintuan },
  offer: { tone: 'red', text: '限时优惠', applies: ({ xianshigou }) => !!xianshigou },
  free: { tone: 'green', text: '免费', applies: ({ price }) => price === 0 },
  memberFree: { tone: 'member', text: '会员免费', applies: ({ price, price_vip }) => price_vip === 0 && price !== 0 },
  memberPrice: {
    tone: 'member',
    text: ({ price, price_vip }) => `会员${memberDiscount(price_vip, price)}折`,
    applies: ({ price, price_vip }) => price_vip > 0 && price_vip < price,
  },
  /** A record without the field has a trial too. */
  trial: {
    tone: 'grey',
    text: '试听',
    applies: ({ sort_id, price, content_audio_trial }) => sort_id === CourseSort.book && price !== 0 && content_audio_trial !== '',
  },
} satisfies Record<string, TagRule>
type TagName = keyof typeof tags

const tagsOf = (course: CourseRecord, names: TagName[]): CourseTag[] =>
  names
    .map((name): TagRule => tags[name])
    .filter(({ applies }) => course.sort_id !== CourseSort.video && applies(course))
    .map(({ tone, text }) => ({ tone, text: typeof text === 'string' ? text : text(course) }))

/** All tags of a row; without `showprice` it doesn't say that a course is free. */
export function rowTags(course: CourseRecord, showprice = true): CourseTag[] {
  const names = Object.keys(tags) as TagName[]
  return tagsOf(
    course,
    names.filter((name) => showprice || name !== 'free'),
  )
}
/** A card has room for one tag, if any. */
export const cardTags = (course: CourseRecord): CourseTag[] =>
  tagsOf(course, ['free', 'offer', 'group', 'memberFree', 'memberPrice']).slice(0, 1)

const lessonsOf = (progress: LearningProgress) => progress.flatMap((entry) => ('taks' in entry ? entry.taks : entry))
/** How much of a video has been seen, in hundredths. */
export const percentSeen = ({ study = '' }: LessonProgress): number => Number(study.replace(/\D/g, ''))
/** Anything but a video counts as soon as it has been opened. */
const learned = (lesson: LessonProgress): number => (lesson.jindu === 1 && lesson.study ? percentSeen(lesson) : lesson.jindu ? 100 : 0)
/** How much of a course is learned, such as 25%. */
export function learnedShare(progress: LearningProgress = []): string {
  const lessons = lessonsOf(progress)
  return `${Math.round(lessons.reduce((sum, lesson) => sum + learned(lesson), 0) / (lessons.length || 1))}%`
}

/** 1 in the middle of it, 2 done with it. An audio book of one lesson stays in the middle: its end isn't kept. */
export function learningStage(progress: LearningProgress): number {
  const lessons = lessonsOf(progress)
  if (!lessons.some(({ jindu }) => jindu)) return 0
  const isSingle = !progress.some((entry) => 'taks' in entry)
  return (isSingle ? lessons.every(({ jindu }) => jindu === 2) : learnedShare(progress) === '100%') ? 2 : 1
}

/** What of a list decides the page that a tap opens. */
export interface CourseList {
  /** 2: the video lesson; 3: the club video; 4: the morning reading. */
  toflag?: number
  /** For cards: 1 is the course, anything else the club video. */
  gotype?: number
  pageType?: string
}

export function coursePage(course: CourseRecord, { toflag, gotype, pageType }: CourseList = {}): [path: string, query: QueryValues] {
  const { edu_id: id, live_id, type, sort_id, is_youhuigou, issue_id, youhuigou_id } = course
  if (!id && live_id) return ['/pages/index/liveDetail/liveDetail', { id: live_id }] // a broadcast that belongs to no course
  const query = { id, type }
  if (toflag === 2) return ['/pages/index/videoDetail/videoDetail', query]
  if (toflag === 4) return ['/pages/index/morningReadDetail/morningReadDetail', { edu_id: id }]
  if (toflag === 3 || (gotype !== undefined && gotype !== 1)) return ['/pages/wealth/details/videoDetail/videoDetail', query]
  if (sort_id === CourseSort.book && gotype !== 1) return ['/pages/index/tingshuDetail/courseDetail', query]
  const isOffer = pageType === 'snapUp' && is_youhuigou
  return ['/pages/index/courseDetail/courseDetail', isOffer ? { ...query, pageType, issue_id, youhuigou_id } : query]
}
export const openCourse = (course: CourseRecord, list?: CourseList): void => void openPage(...coursePage(course, list))
