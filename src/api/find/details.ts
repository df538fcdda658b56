import type { CourseRecord } from '../course/records'
import type { Call, PagedList, PageFields } from '../types'
import type { FindItem } from './items'

/** A community item as its own page shows it. */
export interface FindDetail {
  info: Omit<FindItem, 'like_status'> & {
    slogan: string
    collection_num: number
    channel_id: number
    /** Of a question. */
    class_id?: number
    class_name?: string
    /** Of an answer: its question. */
    parent_id?: number
    /** 1: only members read all of it, others `try_content`. */
    is_vip: 0 | 1
    try_content: string
    is_good: 0 | 1
  }
  /** The user's vote: 1 likes it, 2 dislikes it. */
  islike: 0 | 1 | 2
  collection: boolean
  /** Whether the user follows the author. */
  follow: 'Y' | 'N'
  tags?: { tag_id: number; name: string }[]
  /** Written by its author, not taken from elsewhere. */
  is_original: boolean
  /** Only who learns in this course sees all of it. */
  is_hide_content: boolean
  project_info?: Pick<CourseRecord, 'edu_id' | 'title' | 'introduce' | 'img_info'> & { buynumber: number }
  /** The user's own answer to this question; 0 without one. */
  answer_id: number
}

export interface FindDetailsApi {
  '/Faxiandata/details': Call<{ fid: number | string }, FindDetail>
  /** Further items of the same kind. */
  '/faxiandata/related': Call<{ fid: number | string } & Partial<PageFields>, PagedList<FindItem & { collection_num: number }>>
  /** Dislikes the item, or takes that back. */
  '/faxian/dislike': Call<{ fid: number }>
}
