import type { CourseListsApi } from '@/api/course/lists'
import { CourseSort } from '@/common/codes'
import { paged, type Page, type Routes } from '../../call'
import { pictureAddress } from '../../pictures/address'
import { type Course, courseRecord, courses, isClub } from '../catalog'

/** Lists show the wide cover with its title; a course's own page has the title beside it. */
const listed = (course: Course) => ({
  ...courseRecord(course),
  img_info: pictureAddress(course.edu_id, { ...course.picture, kind: 'cover' }),
})

const find = (fields: Page & { recommend?: string }, wanted: (course: Course) => boolean) => {
  const found = courses.filter((course) => !isClub(course) && wanted(course) && (!fields.recommend || course.recommend))
  // The hot ones stand at the front of the catalogue: recommendations begin at its end, so that the home tab shows more of it.
  return paged((fields.recommend ? found.reverse() : found).map(listed), fields)
}

export const courseListsRoutes: Routes<CourseListsApi> = {
  '/edudata/hot': (fields) => find(fields, ({ hot }) => !!hot),
  '/edudata/sort': (fields) =>
    find(
      fields,
      ({ type, sort_id, edu_id }) =>
        (!fields.type || type === Number(fields.type)) &&
        (!fields.sort_id || sort_id === Number(fields.sort_id)) &&
        edu_id !== Number(fields.edu_id),
    ),
  '/edudata/shipinleixingshuju': (fields) => find(fields, ({ sort_id }) => sort_id === CourseSort.video),
  '/edudata/mianfeizhuanqu': (fields) => find(fields, ({ sort_id, price }) => sort_id !== CourseSort.video && price === 0),
}
