import type { CourseDetailReply } from '@/api/course/courses'
import { ask } from '@/common/ajax'
import { CourseType } from '@/common/codes'
import type { Catalog, CatalogChapter } from './lessons'

interface BuiltCatalog {
  catalog: Catalog
  /** Whether the user may study, where the catalogue tells it itself. */
  auth?: boolean
}

const chapter = (name: string, lessons: Promise<{ list?: CatalogChapter['taks'] }>): Promise<CatalogChapter> =>
  lessons.then(
    ({ list = [] }) => ({ name, taks: list }),
    () => ({ name, taks: [], isLost: true }),
  )

type Builder = (detail: CourseDetailReply) => Promise<BuiltCatalog>
/** The course is the lesson. */
const buildSingle: Builder = async ({ details }) => {
  const { list } = await ask('/edudata/course', { edu_id: details.edu_id })
  return { catalog: list?.length ? [] : [{ ...details, type: details.type as 1 | 2 | 3 }] }
}
const builders: { [Type in CourseType]?: Builder } = {
  async [CourseType.column]({ details }) {
    const { auth, list = [] } = await ask('/edudata/zhuanlancatalog', { zhuanlan_id: details.edu_id })
    const chapters = list.map(({ catalog_id, name }) => chapter(name, ask('/edudata/zhuanlancontent', { catalog_id })))
    return { auth, catalog: await Promise.all(chapters) }
  },
  async [CourseType.camp]({ details }) {
    const { list = [] } = await ask('/edudata/xunlianyingcatalog', { edu_id: details.edu_id })
    const chapters = list.map(({ course_id, course_name }) => chapter(course_name, ask('/edudata/xunlianyingtask', { course_id })))
    return { catalog: await Promise.all(chapters) }
  },
}

const nothingOnOffer = { type: 0, price: 0, number: 0, time_end: 0 } as const
/** Asks for a course, or for the one that a lesson belongs to. */
export async function askCourse(edu_id: number | string): Promise<CourseDetailReply> {
  const reply = await ask('/edudata/videodetails', { edu_id })
  if (!reply.details) throw new Error(`Nothing is told about course ${edu_id}`)
  return { ...reply, activity: { ...nothingOnOffer, ...reply.activity }, teacher_info: { ...reply.teacher_info } }
}
/** Asks for the lessons of a course. */
export const buildCatalog: Builder = (detail) => (builders[detail.details.type] ?? buildSingle)(detail)
