import type { Call } from '../types'
import type { CourseRecord } from './records'

/** What somebody studies, with his `LearningProgress` as JSON text. */
export type StudiedCourse = Omit<CourseRecord, 'content'> & { content?: string }

export interface ProgressApi {
  /**
   * `type`: 1 all courses, 2 bought ones, 3 bought books, 4 morning readings. `buy_status`: 0 the last learned stand first, and buying
   * counts as learning; 1 the last bought.
   */
  '/edudata/xuexizhongxin': Call<{ type: number; buy_status: number }, { list?: StudiedCourse[] }>
  /** `content` is the `LearningProgress` of a course as JSON text; without one the user hasn't begun. */
  '/edudata/record': Call<{ edu_id: number | string }, { info?: { content: string } }>
  '/edudata/storagerecord': Call<{ edu_id: number | string; content: string }>
}
