import type { Call } from '../types'

/** A lesson, course or morning reading as its own page shows it. */
export interface LessonContent {
  /** The user may have all of it; otherwise it is the trial. */
  auth: boolean
  title: string
  img: string
  /** HTML */
  content: string
  /** The address of the sound or the video; empty where there is none to have. */
  content_audio: string
  /** In seconds. */
  content_time: number
  comment_num: number
  collection_num: number
  like_num: number
  collection_status: boolean
  like_status: boolean
}

export interface LessonsApi {
  '/edudata/content': Call<{ edu_id: number }, LessonContent>
  /** The transcript, as HTML. */
  '/edudata/wengao': Call<{ edu_id: number }, { wengao: string }>
  /** Likes, or takes the like back. */
  '/edudata/like': Call<{ edu_id: number; type: 1; action: 1 }>
  /** A lesson has been heard to its end; `task_id` names one of a training camp. */
  '/edudata/xuexijilu': Call<{ task_id?: number | string }>
}
