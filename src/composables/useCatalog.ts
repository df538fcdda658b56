import { computed, ref, shallowRef, toValue, type MaybeRefOrGetter } from 'vue'
import type { CourseDetailReply } from '@/api/edudata/courses'
import type { LearningProgress, LessonProgress } from '@/api/records'
import { ask } from '@/common/ajax'
import { CourseType } from '@/common/codes'
import type { CourseVariant } from '@/common/course-variant'
import {
  chaptersOf,
  lessonRow,
  lockText,
  markLesson,
  mergeProgress,
  progressOf,
  type Catalog,
  type CatalogChapter,
  type LessonRow,
} from '@/common/lessons'
import { $judgeLogin, $showTips, isLogin } from '@/common/methods'
import { store } from '@/common/store'
import { openPage } from '@/platform/page-stack'

interface Built {
  catalog: Catalog
  /** Whether the user may study, where the catalogue tells it itself. */
  auth?: boolean
}

/** Asks for the lessons of one chapter after another; a chapter that fails stays empty. */
async function fillChapters(
  names: string[],
  lessonsOf: (index: number) => Promise<{ list: CatalogChapter['taks'] }>,
): Promise<CatalogChapter[]> {
  const chapters: CatalogChapter[] = []
  for (const [i, name] of names.entries()) {
    const taks = await lessonsOf(i).then(
      ({ list }) => list,
      () => [],
    )
    chapters.push({ name, taks })
  }
  return chapters
}

async function buildLesson({ details }: CourseDetailReply): Promise<Built> {
  const { list } = await ask('/edudata/course', { edu_id: details.edu_id })
  return { catalog: list.length ? [] : [{ ...details, type: details.type as 1 | 2 | 3 }] }
}
async function buildColumn({ details }: CourseDetailReply): Promise<Built> {
  const { auth, list } = await ask('/edudata/zhuanlancatalog', { zhuanlan_id: details.edu_id })
  const lessonsOf = (i: number) => ask('/edudata/zhuanlancontent', { catalog_id: list[i]!.catalog_id })
  return {
    auth,
    catalog: await fillChapters(
      list.map(({ name }) => name),
      lessonsOf,
    ),
  }
}
async function buildCamp({ details }: CourseDetailReply): Promise<Built> {
  const { list } = await ask('/edudata/xunlianyingcatalog', { edu_id: details.edu_id })
  const lessonsOf = (i: number) => ask('/edudata/xunlianyingtask', { course_id: list[i]!.course_id })
  return {
    catalog: await fillChapters(
      list.map(({ course_name }) => course_name),
      lessonsOf,
    ),
  }
}
const builders: { [Type in CourseType]?: (detail: CourseDetailReply) => Promise<Built> } = {
  [CourseType.column]: buildColumn,
  [CourseType.camp]: buildCamp,
}

/** What a lesson page gets from the page that opens it; after a reload it builds the same from the service. */
export interface OpenedCatalog {
  courseInfo: CourseDetailReply
  catalogList: Catalog
  /** Missing while it couldn't be read. */
  speed?: LearningProgress
}

/** The lessons of a course with the user's progress. */
export function useCatalog(variant: MaybeRefOrGetter<CourseVariant>) {
  const detail = shallowRef<CourseDetailReply>()
  const catalog = shallowRef<Catalog>([])
  const auth = ref(false)
  const progress = ref<LearningProgress>([])
  /** Only what has been read may be stored again, or a failed request would cost the user his progress. */
  let isRead = false

  const isSingle = computed(() => !catalog.value.some((entry) => 'taks' in entry))
  const chapters = computed(() =>
    !catalog.value.length || !detail.value
      ? []
      : chaptersOf(catalog.value).map(({ name, taks }, i) => ({
          name,
          taks: taks.map((task, j): LessonRow => {
            const mark = markLesson(task, auth.value, detail.value!.details.type, toValue(variant))
            return lessonRow(task, mark, progressOf(progress.value, i, j), isSingle.value, store.playinfo.edu_id)
          }),
        })),
  )
  const count = computed(() => chapters.value.reduce((sum, { taks }) => sum + taks.length, 0))

  async function readProgress(edu_id: number): Promise<LearningProgress> {
    isRead = false
    if (!$judgeLogin(false)) return []
    try {
      const { info } = await ask('/edudata/record', { edu_id })
      isRead = true
      const stored: unknown = JSON.parse(info?.content ?? '[]')
      return Array.isArray(stored) ? stored : []
    } catch {
      return []
    }
  }

  let turn = 0
  /** Builds anew what a course's reply says; what is there stays until all is here. */
  async function build(next: CourseDetailReply): Promise<void> {
    const mine = ++turn
    const built = await (builders[next.details.type] ?? buildLesson)(next).catch((): Built => ({ catalog: [] }))
    const stored = await readProgress(next.details.edu_id)
    if (mine !== turn) return
    detail.value = next
    auth.value = built.auth ?? next.auth
    catalog.value = built.catalog
    progress.value = mergeProgress(built.catalog, stored)
  }
  function adopt({ courseInfo, catalogList, speed }: OpenedCatalog): void {
    detail.value = courseInfo
    auth.value = courseInfo.auth
    catalog.value = catalogList
    isRead = !!speed
    progress.value = mergeProgress(catalogList, speed)
  }

  async function setProgress(i: number, j: number, change: LessonProgress): Promise<void> {
    const { edu_id } = detail.value!.details
    if (!isRead) progress.value = mergeProgress(catalog.value, await readProgress(edu_id))
    const entry = progressOf(progress.value, i, j)
    if (!entry) return
    Object.assign(entry, change)
    if (isRead) ask('/edudata/storagerecord', { edu_id, content: JSON.stringify(progress.value) }).catch(() => {})
  }

  function openLesson(i: number, j: number): void {
    const row = chapters.value[i]?.taks[j]
    if (!row || !isLogin()) return
    const { auth, details } = detail.value!
    if (row.islock || (isSingle.value && !auth && !row.try))
      return $showTips(lockText(auth, details.type === CourseType.camp && !i && !j), 1000)
    void setProgress(i, j, { jindu: row.type === 1 ? 2 : 1 })
    const { edu_id, type } = row
    if (type === 1) {
      void openPage('/pages/index/courseDetail/tuwenDetail/tuwenDetail', {
        edu_id,
        channel_id: isSingle.value ? details.channel_id : undefined,
      })
      return
    }
    const opened: OpenedCatalog = { courseInfo: detail.value!, catalogList: catalog.value, speed: isRead ? progress.value : undefined }
    void openPage('/pages/index/audioDetail/audioDetail', { edu_id, type, ...opened })
  }

  return { detail, chapters, count, isSingle, build, adopt, setProgress, openLesson }
}
