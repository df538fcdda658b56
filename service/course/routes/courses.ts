import type { FieldsOf } from '@/api'
import type { CatalogTask, CourseDetailReply, CoursesApi } from '@/api/course/courses'
import { CollectionType, CourseType } from '@/common/codes'
import { collections, follows, likes, LikeType } from '../../app/marks'
import { Refusal, type Routes, type Texts } from '../../call'
import { content } from '../../content'
import { table } from '../../data'
import { waitingGroup } from '../../order/groups'
import { isMember, learnersOf, openCourse, owns, purchases } from '../../order/purchases'
import { pictureAddress, withPictures } from '../../pictures/address'
import { announced } from '../announced'
import { campClass, campDays } from '../camps'
import { type Course, courseOf, courseRecord, findCourse, findTeacher, type Lesson, soundAddress, videoAddress } from '../catalog'
import { examOf, examResult, isExamOpen } from '../exams'
import '../sampleMembers'

/** What new members have told of themselves, by their class. */
const enrolments = table<Omit<Texts<FieldsOf<'/edudata/xunlianyingruxuexuzhi'>>, 'banji_id'>, [uid: number, banji_id: number]>('enrolments')

const { coursehelp } = content<{ coursehelp: { describe: string }[] }>('questions')

function course(edu_id: string): Course {
  const found = courseOf(Number(edu_id))
  if (!found) throw new Refusal('课程不存在')
  return found
}

/** Chapters count from 1 within their course. */
const chapterId = (edu_id: number, index: number) => edu_id * 100 + index + 1

function chapter(id: string): { course: Course; lessons: Lesson[] } {
  const found = findCourse(Math.floor(Number(id) / 100))
  const lessons = found?.catalog[(Number(id) % 100) - 1]?.lessons
  if (!found || !lessons) throw new Refusal('章节不存在')
  return { course: found, lessons }
}

/** The app locks a lesson when it has some trial, but no sound or video to try; so each has its title to read. */
function task({ edu_id, title, type, content_time, trial }: Lesson): CatalogTask {
  const address = type === 3 ? videoAddress : soundAddress
  return {
    edu_id,
    task_name: title,
    type,
    content_time,
    content_trial: title,
    content_audio_trial: trial && type !== 1 ? address(edu_id, true) : '',
    content_video_trial: trial && type === 3 ? address(edu_id, true) : '',
  }
}

function detail(found: Course, uid = 0): CourseDetailReply {
  const { edu_id, activity, faxian_num = 0, good_faxian_num = 0, update_state = '' } = found
  const { uid: teacher_id, nick_name, slogan, profession, profile, fans } = findTeacher(found.teacher_id)!
  const record = courseRecord(found)
  const group = waitingGroup(uid, edu_id)
  const isbuy = group || purchases.get([uid, edu_id]) ? 1 : 0
  const runs = record.pintuan || record.xianshigou
  const { price = 0, number = 0 } = activity
  const auth = owns(uid, found)
  const is_collection = !!collections.get([uid, CollectionType.course, edu_id])
  const like_status = !!likes.get([uid, LikeType.course, edu_id])
  return {
    details: {
      ...record,
      details: withPictures(found.details),
      channel_id: found.sort_id,
      banban_id: edu_id,
      collection_num: found.collection_num + Number(is_collection),
      like_num: found.like_num + Number(like_status),
      sort: found.category,
      content_video: auth && found.type === CourseType.video ? videoAddress(edu_id) : '',
    },
    teacher_info: {
      uid: teacher_id,
      nick_name,
      head_img: pictureAddress(teacher_id, { kind: 'avatar' }),
      slogan,
      profession,
      profile,
      fans,
      follow_status: !!follows.get([uid, teacher_id]),
    },
    isbuy,
    auth,
    is_collection,
    like_status,
    activity: runs
      ? { type: activity.type, price, number, time_end: announced(activity.in!) }
      : { type: 0, price: 0, number: 0, time_end: 0 },
    buynumber: learnersOf(found),
    banban_id: edu_id,
    tuan_id: group?.tuan_id ?? 0,
    faxian_num,
    good_faxian_num,
    update_state,
    issue_id: record.issue_id,
    ...campClass(found, uid),
  }
}

export const coursesRoutes: Routes<CoursesApi> = {
  '/edudata/videodetails': ({ edu_id }, { user }) => detail(course(edu_id), user?.uid),
  '/edudata/details': ({ edu_id }) => {
    const { details, activity } = detail(course(edu_id))
    return { details, activity }
  },
  '/edudata/coursehelp': () => ({ list: coursehelp }),
  '/edudata/zhuanlancatalog': ({ zhuanlan_id }, { user }) => {
    const found = course(zhuanlan_id)
    return {
      auth: owns(user?.uid, found),
      list: found.catalog.map(({ name }, i) => ({ catalog_id: chapterId(found.edu_id, i), name })),
    }
  },
  '/edudata/zhuanlancontent': ({ catalog_id }) => ({ list: chapter(catalog_id).lessons.map(task) }),
  '/edudata/xunlianyingcatalog': ({ edu_id }) => {
    const found = course(edu_id)
    return { list: found.catalog.map(({ name }, i) => ({ course_id: chapterId(found.edu_id, i), course_name: name })) }
  },
  '/edudata/xunlianyingtask': ({ course_id }, { user }) => {
    const { course, lessons } = chapter(course_id)
    const { opens, isOpen } = campDays(course, user?.uid)
    return {
      list: lessons.map((lesson) => ({
        ...task(lesson),
        task_id: lesson.edu_id,
        shijuan_id: lesson.shijuan_id ?? 0,
        unlock_status: isOpen(lesson.edu_id) ? 1 : 0,
        unlock_time: opens(lesson.edu_id),
      })),
    }
  },
  '/edudata/course': () => ({ list: [] }),
  '/edudata/unlockstatus': ({ edu_id }, { me }) => {
    const found = course(edu_id)
    const { finished } = examResult(me().uid, examOf(found)?.shijuan_id) ?? {}
    return { huikao: isExamOpen(me().uid, found), biyezheng: !!finished, biye_time: finished }
  },
  '/edudata/xunlianyingxuexi': ({ xunlianying_id }, { me }) => {
    const found = course(xunlianying_id)
    const { uid } = me()
    if (!purchases.get([uid, found.edu_id])) {
      if (!owns(uid, found) && (found.price_vip || !isMember(uid))) throw new Refusal('请先购买课程')
      openCourse(uid, found.edu_id)
    }
    return { banban_id: found.edu_id }
  },
  '/edudata/xunlianyingruxuexuzhi': ({ banji_id, wxname, mobile, gender, birthday, province_id, city_id }, { me }) => {
    if (!wxname || !mobile) throw new Refusal('请填写微信昵称和手机号码')
    enrolments.put([me().uid, Number(banji_id)], { wxname, mobile, gender, birthday, province_id, city_id })
    return {}
  },
  '/edudata/banbanqr': ({ banban_id }) => ({ qrcode: `/picture/qr/korvani-class-${Number(banban_id)}.svg` }),
}
