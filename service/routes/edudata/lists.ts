import type { CourseListsApi } from '@/api/edudata/lists'
import { CourseSort } from '@/common/codes'
import { paged, type Routes } from '../../call'
import { courseRecord, courses, isClub, type Course } from '../../catalog'
import { pictureAddress } from '../../pictures/address'

/** Lists show the wide cover with its title; a course's own page has the title beside it. */
const listed = (course: Course) => ({
  ...courseRecord(course),
  img_info: pictureAddress(course.edu_id, { ...course.picture, kind: 'cover' }),
})
const find = (fields: { page: string; page_number?: string }, wanted: (course: Course) => boolean) =>
  paged(courses.filter((course) => !isClub(course) && wanted(course)).map(listed), fields)

export const courseLists: Routes<CourseListsApi> = {
  '/edudata/hot': (fields) => find(fields, ({ hot }) => !!hot),
  '/edudata/sort': (fields) =>
    find(fields, ({ sort_id, recommend }) => (!fields.sort_id || sort_id === Number(fields.sort_id)) && (!fields.recommend || !!recommend)),
  '/edudata/shipinleixingshuju': (fields) =>
    find(fields, ({ sort_id, recommend }) => sort_id === CourseSort.video && (!fields.recommend || !!recommend)),
  '/edudata/mianfeizhuanqu': (fields) => find(fields, ({ sort_id, price }) => sort_id !== CourseSort.video && price === 0),
}
