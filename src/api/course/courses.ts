import type { Call } from '../types'
import type { CourseRecord } from './records'

interface TeacherInfo {
  uid: number
  nick_name: string
  head_img: string
  slogan: string
  profession: string
  profile?: string
  fans: number
  /** Whether the user follows the teacher. */
  follow_status?: boolean
}

/** What is on offer: 0 nothing, 1 a flash sale, 2 a group purchase of `number` people. */
export interface CourseActivity {
  type: 0 | 1 | 2
  price: number
  number: number
  time_end: number
}

export interface CourseDetailReply {
  details: CourseRecord & {
    details: string
    channel_id: number
    banban_id: number
    like_num: number
    /** The name of its category. */
    sort?: string
    /** The whole video, for who may see all of it. */
    content_video: string
  }
  teacher_info: TeacherInfo
  isbuy: 0 | 1
  /** The user may study every lesson. */
  auth: boolean
  is_collection: boolean
  like_status: boolean
  activity: CourseActivity
  buynumber?: number
  /** The user's class in a camp; empty until there is one. */
  banji_id: number | ''
  banji_name: string
  /** The class-teacher group of that class. */
  banban_id: number
  /** The user's group of a group purchase. */
  tuan_id: number
  /** Shown in place of a camp's price. */
  xunlianying_status: string
  yingqi_time_start: number
  yingqi_time_end: number
  /** Topics, featured topics and the term of a club. */
  faxian_num?: number
  good_faxian_num?: number
  update_state: string
  issue_id: number
}

/** A lesson of a column or camp. */
export interface CatalogTask {
  edu_id: number
  task_name?: string
  title?: string
  /** 1 text, 2 sound, 3 video. */
  type: 1 | 2 | 3
  content_time: number
  content_trial: string
  /** The trial of a sound or a video; empty when there is none. */
  content_audio_trial: string
  content_video_trial: string
}

export interface CampTask extends CatalogTask {
  task_id: number
  /** Its homework; 0 without one. */
  shijuan_id: number
  /** 0: its day has not come. */
  unlock_status: 0 | 1
  /** When its day comes, in Unix seconds. */
  unlock_time: number
}

export interface CoursesApi {
  /** `edu_id` of a course, or of a lesson: then its course answers. */
  '/edudata/videodetails': Call<{ edu_id: number | string }, CourseDetailReply>
  /** What a group page shows of its course. */
  '/edudata/details': Call<{ edu_id: number | string }, { details: CourseRecord; activity?: Partial<CourseActivity> }>
  '/edudata/coursehelp': Call<{ use: 'help' }, { list?: { describe: string }[] }>
  '/edudata/zhuanlancatalog': Call<{ zhuanlan_id: number | string }, { auth: boolean; list?: { catalog_id: number; name: string }[] }>
  '/edudata/zhuanlancontent': Call<{ catalog_id: number }, { list?: CatalogTask[] }>
  '/edudata/xunlianyingcatalog': Call<{ edu_id: number | string }, { list?: { course_id: number; course_name: string }[] }>
  '/edudata/xunlianyingtask': Call<{ course_id: number }, { list?: CampTask[] }>
  /** Empty for a course that is itself one lesson. */
  '/edudata/course': Call<{ edu_id: number | string }, { list?: [] }>
  /** Whether the exam and the diploma of a camp are open, and when the user has passed out; that is missing until then. */
  '/edudata/unlockstatus': Call<{ edu_id: number | string }, { huikao: boolean; biyezheng: boolean; biye_time?: number }>
  /** Joins a camp, or takes a course that costs this user nothing. */
  '/edudata/xunlianyingxuexi': Call<{ xunlianying_id: number | string }, { banban_id: number }>
  /** What a new member of a camp tells of himself; `birthday` is midnight UTC. */
  '/edudata/xunlianyingruxuexuzhi': Call<{
    wxname: string
    mobile: string
    gender: 1 | 2
    birthday: number
    province_id: number
    city_id: number
    banji_id: number | string
  }>
  '/edudata/banbanqr': Call<{ banban_id: number }, { qrcode: string }>
}
