import type { CourseListsApi } from '@/api/edudata/lists'
import { CourseSort } from '@/common/codes'
import { paged, type Routes } from '../../call'
import { courseRecord, courses, isClub, type Course } from '../../catalog'

const find = (fields: { page: string; page_number?: string }, wanted: (course: Course) => boolean) =>
  paged(courses.filter((course) => !isClub(course) && wanted(course)).map(courseRecord), fields)

export const courseLists: Routes<CourseListsApi> = {
  '/edudata/hot': (fields) => find(fields, ({ hot }) => !!hot),
  '/edudata/sort': (fields) =>
    find(fields, ({ sort_id, recommend }) => (!fields.sort_id || sort_id === Number(fields.sort_id)) && (!fields.recommend || !!recommend)),
  '/edudata/shipinleixingshuju': (fields) =>
    find(fields, ({ sort_id, recommend }) => sort_id === CourseSort.video && (!fields.recommend || !!recommend)),
  '/edudata/mianfeizhuanqu': (fields) => find(fields, ({ sort_id, price }) => sort_id !== CourseSort.video && price === 0),
}
