import type { CourseType } from '@/common/codes'
import type { Call, PagedList, PageFields } from '../types'
import type { CourseRecord } from './records'

export interface CourseListsApi {
  '/edudata/hot': Call<PageFields, PagedList<CourseRecord>>
  /** `recommend` 1 asks for the recommended ones alone; `edu_id` is a course to leave out. */
  '/edudata/sort': Call<
    PageFields & { type?: CourseType; sort_id?: number | string; recommend?: 1; recommend_sp?: 1; edu_id?: number },
    PagedList<CourseRecord>
  >
  /** Videos */
  '/edudata/shipinleixingshuju': Call<PageFields & { recommend?: 1 }, PagedList<CourseRecord>>
  /** The free zone */
  '/edudata/mianfeizhuanqu': Call<PageFields, PagedList<CourseRecord>>
}
