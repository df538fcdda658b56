import type { Call, PagedList, PageFields } from '../types'
import type { CourseRecord } from './records'

export interface CourseListsApi {
  '/edudata/hot': Call<PageFields, PagedList<CourseRecord>>
  /** `recommend` 1 asks for the recommended ones alone. */
  '/edudata/sort': Call<PageFields & { sort_id?: number | string; recommend?: 1 }, PagedList<CourseRecord>>
  /** Videos */
  '/edudata/shipinleixingshuju': Call<PageFields & { recommend?: 1 }, PagedList<CourseRecord>>
  /** The free zone */
  '/edudata/mianfeizhuanqu': Call<PageFields, PagedList<CourseRecord>>
}
