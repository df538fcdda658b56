import type { ProjectForm } from '@/common/project'
import type { CourseRecord } from '../course/records'
import type { FindItem } from '../find/items'
import type { Call, PagedList, PageFields } from '../types'

/** A channel of the Quorrel tab. Its id says what it shows: 1 club videos, 2 clubs, 3 people. */
export interface WealthChannel {
  id: number | string
  name: string
}

/** A club, which is a course of type 5. */
export interface WealthProject extends Pick<CourseRecord, 'edu_id' | 'title' | 'introduce' | 'img_info'> {
  /** Pictures of some members. */
  join_headimg: string[]
  /** How many members there are. */
  buynumber: number
  recommend: 0 | 1
  teacher_info: { nick_name: string }
}

export interface ProjectCategory {
  /** Empty for all clubs. */
  sort_id: number | ''
  name: string
}

/** An item that a teacher has featured, with its topic. */
export interface FeaturedItem extends FindItem {
  tag_name: string
}

export interface ClubsApi {
  '/system/vantelChannel': Call<object, PagedList<WealthChannel>>
  /** `recommend` 1: the recommended ones alone; `interested` 1: what the user might want to join. */
  '/edudata/project': Call<PageFields & { recommend?: number; sort_id?: number | ''; interested?: 1 }, PagedList<WealthProject>>
  '/edudata/projectCate': Call<object, ProjectCategory[]>
  '/edudata/applyProject': Call<ProjectForm>
  '/Faxiandata/goodFaxian': Call<PageFields, PagedList<FeaturedItem>>
}
