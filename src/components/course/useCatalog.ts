import { computed, ref, shallowRef, watch } from 'vue'
import type { CourseDetailReply } from '@/api/course/courses'
import type { LearningProgress, LessonProgress } from '@/api/course/records'
import { ask } from '@/common/ajax'
import { CourseType } from '@/common/codes'
import { buildCatalog } from './catalog'
import { percentSeen } from './lists'
import { chaptersOf, lessonRow, lockText, markLesson, mergeProgress, progressOf, type Catalog, type LessonRow } from './lessons'
import { variantOf } from './variant'
import { store } from '@/common/store'
import { recordStudy } from '@/common/study'
import { $judgeLogin, isLogin } from '@/common/user'
import { openPage, useRecord, type QueryValues } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'

/** Pages read and store progress one after the other: each must see what the last one has stored. */
let last: Promise<unknown> = Promise.resolve()
function inTurn<Result>(run: () => Promise<Result>): Promise<Result> {
  const mine = last.then(run)
  last = mine.catch(() => {})
  return mine
}

/** The lessons of a course with the user's progress. */
export function useCatalog() {
  const detail = shallowRef<CourseDetailReply>()
  const catalog = shallowRef<Catalog>([])
  /** The user may study: the course says so, or a column's catalogue. */
  const auth = ref(false)
  const stored = shallowRef<LearningProgress>([])
  const progress = computed(() => mergeProgress(catalog.value, stored.value))
  // The lessons go with their course: no tap may reach those of the last one.
  watch(
    () => detail.value?.details.edu_id,
    () => (catalog.value = stored.value = []),
    { flush: 'sync' },
  )

  const isSingle = computed(() => !catalog.value.some((entry) => 'taks' in entry))
  const chapters = computed(() => {
    if (!catalog.value.length || !detail.value) return []
    const { type } = detail.value.details
    const variant = variantOf(detail.value)
    return chaptersOf(catalog.value).map(({ name, taks, isLost }, i) => ({
      name,
      isLost,
      taks: taks.map((task, j): LessonRow => {
        const mark = markLesson(task, auth.value, type, variant)
        return lessonRow(task, mark, progressOf(progress.value, i, j), isSingle.value, store.playinfo.edu_id)
      }),
    }))
  })
  const count = computed(() => chapters.value.reduce((sum, { taks }) => sum + taks.length, 0))

  /** Nothing when it can't be had; what can't be understood counts as empty. */
  async function readProgress(edu_id: number): Promise<LearningProgress | undefined> {
    const reply = $judgeLogin(false) && (await ask('/edudata/record', { edu_id }).catch(() => undefined))
    if (!reply) return
    try {
      const content: unknown = JSON.parse(reply.info?.content ?? '[]')
      return Array.isArray(content) ? content : []
    } catch {
      return []
    }
  }

  let turn = 0
  /** Takes a course's reply, and asks for its lessons anew; those that are there stay until all is here. */
  async function build(next: CourseDetailReply): Promise<void> {
    const mine = ++turn
    detail.value = next
    auth.value = next.auth // who has just bought the course needn't wait for its lessons
    const read = inTurn(async () => {
      const latest = await readProgress(next.details.edu_id)
      if (mine === turn) stored.value = latest ?? []
    })
    const [built] = await Promise.all([buildCatalog(next).catch(() => undefined), read])
    if (mine !== turn) return
    if (built?.auth) auth.value = true
    if (built) catalog.value = built.catalog
    else if (!catalog.value.length) catalog.value = [{ name: '', taks: [], isLost: true }]
  }
  /** Takes what the page was opened with, if it is whole. */
  function takeGiven(): void {
    const [courseInfo, catalogList, speed] = [useRecord('courseInfo'), useRecord('catalogList'), useRecord('speed')] as Partial<
      [CourseDetailReply, Catalog, LearningProgress]
    >
    if (!courseInfo?.details || !courseInfo.teacher_info || !Array.isArray(catalogList)) return
    detail.value = courseInfo
    auth.value = courseInfo.auth
    catalog.value = catalogList
    if (Array.isArray(speed)) stored.value = speed
  }

  /** Where a lesson stands. A camp can have the same one on two days: then it is the one at `i` and `j`, if they name it. */
  function find(edu_id: number, i = -1, j = -1) {
    const meant = chaptersOf(catalog.value)[i]?.taks[j]
    if (meant?.edu_id === edu_id) return { i, j, task: meant }
    for (const [i, { taks }] of chaptersOf(catalog.value).entries()) {
      const j = taks.findIndex((task) => task.edu_id === edu_id)
      if (j >= 0) return { i, j, task: taks[j]! }
    }
  }

  /**
   * Changes this lesson alone: another phone may have stored more since, and what can't be read isn't written over.
   * A finished lesson counts for the points of the day, too.
   */
  async function setProgress(i: number, j: number, change: LessonProgress): Promise<void> {
    const course = detail.value!.details.edu_id
    const task = chaptersOf(catalog.value)[i]!.taks[j]!
    if (change.jindu === 2 && auth.value) recordStudy(task) // a trial is never the whole
    const { uid } = store.userinfo
    function put(latest: LearningProgress): LearningProgress {
      const changed = mergeProgress(catalog.value, latest)
      const lesson = progressOf(changed, i, j)!
      const most = Math.max(percentSeen(lesson), percentSeen(change))
      Object.assign(lesson, change)
      if (task.type === 3) lesson.study = `已学${most}%` // what has been seen of a video stays seen
      if (change.study && most === 100) lesson.jindu = 2
      return (stored.value = changed)
    }
    put(stored.value)
    await inTurn(async () => {
      const latest = await readProgress(course)
      if (latest && uid === store.userinfo.uid)
        await ask('/edudata/storagerecord', { edu_id: course, content: JSON.stringify(put(latest)) })
    })
  }

  /** `open` may put a lesson page in the place of the one that is there. */
  function openLesson(i: number, j: number, open: (path: string, query: QueryValues) => unknown = openPage): void {
    const row = chapters.value[i]?.taks[j]
    if (!row || !isLogin()) return
    const { details } = detail.value!
    if (row.islock || (isSingle.value && !auth.value && !row.try))
      return $showTips(lockText(auth.value, details.type === CourseType.camp && !i && !j), 1000)
    const { edu_id, type } = row
    void setProgress(i, j, { jindu: type === 1 ? 2 : 1, study: row.try && '已学0%' }) // a trial is never the whole
    if (type === 1) {
      const channel_id = isSingle.value ? details.channel_id : undefined
      void openPage('/pages/index/courseDetail/tuwenDetail/tuwenDetail', { edu_id, channel_id })
      return
    }
    // After a reload the lesson's page asks for these records itself.
    const records = { courseInfo: detail.value, catalogList: catalog.value, speed: progress.value }
    void open('/pages/index/audioDetail/audioDetail', { edu_id, type, i, j, ...records })
  }

  return { detail, chapters, count, build, takeGiven, find, setProgress, openLesson }
}
