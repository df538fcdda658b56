import { reactive, toValue, watch, type MaybeRefOrGetter } from 'vue'
import type { LessonContent } from '@/api/course/lessons'
import { ask } from '@/common/ajax'
import { setMark } from '@/common/marks'
import { isLogin } from '@/common/user'
import { openPage } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'
import { useOnce } from '@/composables/useOnce'

/** All of it is there once the service has told it. */
export interface LessonCounts {
  comment_num?: number
  collection_num?: number
  like_num?: number
  is_collection?: boolean
  like_status?: boolean
}

interface LessonOptions {
  /** The channel that a collected course is filed under. */
  channel_id?: MaybeRefOrGetter<number | string | undefined>
  /** Guests may read the comments. */
  guests?: boolean
}

/** The counts of a lesson page and what its footer does. `edu_id` is the lesson's, or that of its course. */
export function useLesson(edu_id: MaybeRefOrGetter<number>, { channel_id, guests }: LessonOptions = {}) {
  const con = reactive<LessonCounts>({})
  watch(
    () => toValue(edu_id),
    () => (con.is_collection = con.like_status = undefined), // those were the last one's
    { flush: 'sync' },
  )

  /** Goes up when a tap is sent, and when it is done. */
  let taps = 0
  /** Takes the counts of an answer. Those that were asked for before a tap would undo it: they are asked for anew. */
  async function count(answer = ask('/edudata/content', { edu_id: toValue(edu_id) })): Promise<LessonContent> {
    const asked = { id: toValue(edu_id), taps }
    const content = await answer
    if (asked.id !== toValue(edu_id)) return content // the page has moved on
    const { comment_num, collection_num, like_num, collection_status, like_status } = content
    if (asked.taps === taps) Object.assign(con, { comment_num, collection_num, like_num, is_collection: collection_status, like_status })
    else void count()
    return content
  }

  function step(name: 'collection_num' | 'like_num', up: boolean): void {
    const number = con[name]
    if (number !== undefined) con[name] = Math.max(0, number + (up ? 1 : -1))
  }
  /** One tap, one request; when it fails, nothing changes. */
  const act = (run: (id: number) => Promise<void>) =>
    useOnce(async () => {
      if (!isLogin()) return
      taps++
      await run(toValue(edu_id))
      taps++
    }).start
  return {
    con,
    count,
    comment: useOnce(async () => {
      if (!guests && !isLogin()) return
      await openPage('/pages/index/comment/comment', { eduid: toValue(edu_id) })
      void count()
    }).start,
    collect: act(async (id) => {
      const before = con.is_collection
      await setMark('/users/collection', { id, type: 1, channel_id: toValue(channel_id) }, before)
      con.is_collection = !before
      step('collection_num', !before)
      $showTips(before ? '取消收藏' : '收藏成功', 1000)
    }),
    like: act(async (id) => {
      const before = con.like_status
      await setMark('/edudata/like', { edu_id: id, type: 1, action: 1 }, before)
      con.like_status = !before
      step('like_num', !before)
    }),
  }
}
