import type { CourseDetailReply } from '@/api/edudata/courses'
import { ask } from './ajax'
import { CourseType } from './codes'
import type { Catalog, CatalogChapter } from './lessons'

export interface BuiltCatalog {
  catalog: Catalog
  /** Whether the user may study, where the catalogue tells it itself. */
  auth?: boolean
}

/** Asks for the lessons of one chapter after another; a chapter that fails stays empty. */
async function fillChapters<Chapter>(
  chapters: Chapter[],
  name: (chapter: Chapter) => string,
  ask: (chapter: Chapter) => Promise<{ list: CatalogChapter['taks'] }>,
): Promise<CatalogChapter[]> {
  const filled: CatalogChapter[] = []
  for (const chapter of chapters) {
    const { list } = await ask(chapter).catch(() => ({ list: [] }))
    filled.push({ name: name(chapter), taks: list })
  }
  return filled
}

type Builder = (detail: CourseDetailReply) => Promise<BuiltCatalog>
/** The course is the lesson. */
const buildSingle: Builder = async ({ details }) => {
  const { list } = await ask('/edudata/course', { edu_id: details.edu_id })
  return { catalog: list.length ? [] : [{ ...details, type: details.type as 1 | 2 | 3 }] }
}
const builders: { [Type in CourseType]?: Builder } = {
  async [CourseType.column]({ details }) {
    const { auth, list } = await ask('/edudata/zhuanlancatalog', { zhuanlan_id: details.edu_id })
    const lessonsOf = ({ catalog_id }: { catalog_id: number }) => ask('/edudata/zhuanlancontent', { catalog_id })
    return { auth, catalog: await fillChapters(list, ({ name }) => name, lessonsOf) }
  },
  async [CourseType.camp]({ details }) {
    const { list } = await ask('/edudata/xunlianyingcatalog', { edu_id: details.edu_id })
    const lessonsOf = ({ course_id }: { course_id: number }) => ask('/edudata/xunlianyingtask', { course_id })
    return { catalog: await fillChapters(list, ({ course_name }) => course_name, lessonsOf) }
  },
}

/** The lessons of a course, empty when they can't be had. */
export const buildCatalog: Builder = (detail) => (builders[detail.details.type] ?? buildSingle)(detail).catch(() => ({ catalog: [] }))
