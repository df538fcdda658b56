import type { CourseType } from '@/common/codes'

/** A course as lists and detail replies give it. Amounts are in fen, lengths in seconds. */
export interface CourseRecord {
  edu_id: number
  type: CourseType
  /** A `CourseSort`, or a category of the service's own. */
  sort_id: number
  /** 16 for clubs. */
  top_sort_id?: number
  title: string
  introduce: string
  img_info: string
  img_list: string
  price: number
  /** The regular price while an offer runs; otherwise 0. */
  price_original: number
  /** 0: free for members. */
  price_vip: number
  content_time: number
  /** What a guest may read, hear or see; empty without a trial. */
  content_trial: string
  content_audio_trial: string
  content_video_trial: string
  click_num: number
  comment_num: number
  collection_num: number
  teacher_id: number
  /** Group buying and a flash sale are on. */
  pintuan: 0 | 1
  xianshigou: 0 | 1
  /** The course belongs to a snap-up bundle. */
  is_youhuigou: 0 | 1
  issue_id: number
  youhuigou_id: number
  /** The broadcast, for the types live and replay. */
  live_id?: number
  /** The learning progress, where a list shows it. */
  content?: LearningProgress
}

/** How far a user has come: an entry for each lesson, in columns and camps inside an entry for each chapter. */
export type LearningProgress = (LessonProgress | { taks: LessonProgress[] })[]

export interface LessonProgress {
  /** 0 not started, 1 started, 2 finished. */
  jindu: 0 | 1 | 2
  /** How much of a video has been seen, as text. */
  study?: string
}

export interface MorningReadingItem {
  id: number
  edu_id: number
  topic: string
  title: string
  img: string
  /** The sound's address. */
  content_audio: string
  content_time: number
  create_time: number
  online_time: number
  click_num: number
  /** A short text such as 最新; usually empty. */
  status: string
}
