import type { LessonContent, LessonsApi } from '@/api/course/lessons'
import { CollectionType, CourseType, PointsTask } from '@/common/codes'
import { collections, likes, LikeType, toggle } from '../../app/marks'
import { Refusal, type Routes } from '../../call'
import { award } from '../../order/points'
import { owns } from '../../order/purchases'
import { withPictures } from '../../pictures/address'
import { campDays } from '../camps'
import { courseComments } from '../comments'
import {
  courseOf,
  courseRecord,
  findLesson,
  findReading,
  lessonTexts,
  readingItem,
  soundAddress,
  trialTime,
  videoAddress,
} from '../catalog'

type Item = Omit<LessonContent, 'collection_status' | 'like_status'>

/** The beginning of a text, up to the end of a paragraph. */
const beginning = (html: string) => html.slice(0, html.indexOf('</p>', html.length / 4) + 4)

const counts = ({ edu_id, collection_num, like_num }: Record<'edu_id' | 'collection_num' | 'like_num', number>) => ({
  comment_num: courseComments.count(edu_id),
  collection_num,
  like_num,
})

/** A lesson with its course, and what keeps this user from having all of it. */
function lessonFor(edu_id: number, uid?: number) {
  const course = courseOf(edu_id)
  if (!course) throw new Refusal('内容不存在')
  const lesson = findLesson(edu_id) ?? course
  const waits = course.type === CourseType.camp && lesson.type !== 1 && !campDays(course, uid).isOpen(edu_id)
  return { course, lesson, barrier: !owns(uid, course) ? '请先购买课程' : waits ? '暂未开营，请先试听哦~' : undefined }
}

function findItem(edu_id: number, uid?: number): Item {
  const reading = findReading(edu_id)
  if (reading) {
    const { title, img, content_audio, content_time } = readingItem(reading)
    return { auth: true, title, img, content: '', content_audio, content_time, ...counts(reading) }
  }
  const { course, lesson, barrier } = lessonFor(edu_id, uid)
  const { type, title, trial, content_time } = lesson
  const auth = !barrier
  const given = auth || trial
  const text = withPictures(lessonTexts.get(edu_id)?.content ?? '')
  return {
    auth,
    title,
    img: courseRecord(course).img_info, // players show it round, with no room for a title
    content: auth ? text : beginning(text),
    content_audio: !given ? '' : type === 2 ? soundAddress(edu_id, !auth) : type === 3 ? videoAddress(edu_id, !auth) : '',
    content_time: auth ? content_time : Math.min(trialTime, content_time),
    ...counts(course),
  }
}

export const lessonsRoutes: Routes<LessonsApi> = {
  '/edudata/content': (fields, { user }) => {
    const edu_id = Number(fields.edu_id)
    const item = findItem(edu_id, user?.uid)
    const collection_status = !!user && !!collections.get([user.uid, CollectionType.course, edu_id])
    const like_status = !!user && !!likes.get([user.uid, LikeType.course, edu_id])
    return {
      ...item,
      collection_num: item.collection_num + Number(collection_status),
      like_num: item.like_num + Number(like_status),
      collection_status,
      like_status,
    }
  },
  '/edudata/wengao': (fields, { user }) => {
    const edu_id = Number(fields.edu_id)
    const reading = findReading(edu_id)
    if (reading) return { wengao: withPictures(reading.wengao) }
    const { barrier } = lessonFor(edu_id, user?.uid)
    if (barrier) throw new Refusal(barrier)
    return { wengao: withPictures(lessonTexts.get(edu_id)?.wengao ?? '') }
  },
  '/edudata/like': ({ edu_id, type }, { me }) => {
    toggle(likes, me().uid, Number(type), Number(edu_id))
    return {}
  },
  '/edudata/xuexijilu': (_, { user }) => {
    if (user) award(user.uid, PointsTask.learn)
    return {}
  },
}
