import { reactive, toValue, watch, type MaybeRefOrGetter } from 'vue'
import type { LessonContent } from '@/api/course/lessons'
import { ask } from '@/common/ajax'
import { CollectionType } from '@/common/codes'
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

  /** One tap, one request; when it fails, nothing changes. Where the page has moved on meanwhile, it was about another lesson. */
  const mark = (
    flag: 'is_collection' | 'like_status',
    number: 'collection_num' | 'like_num',
    send: (id: number, before?: boolean) => Promise<unknown>,
  ) =>
    useOnce(async () => {
      if (!isLogin()) return
      const id = toValue(edu_id)
      const before = con[flag]
      taps++
      await send(id, before)
      taps++
      if (id !== toValue(edu_id)) return
      con[flag] = !before
      const known = con[number]
      if (known !== undefined) con[number] = Math.max(0, known + (before ? -1 : 1))
    }).start
  return {
    con,
    count,
    comment: useOnce(async () => {
      if (!guests && !isLogin()) return
      await openPage('/pages/index/comment/comment', { eduid: toValue(edu_id) })
      void count()
    }).start,
    collect: mark('is_collection', 'collection_num', async (id, before) => {
      await setMark('/users/collection', { id, type: CollectionType.course, channel_id: toValue(channel_id) }, before)
      $showTips(before ? '取消收藏' : '收藏成功', 1000)
    }),
    like: mark('like_status', 'like_num', (id, before) => setMark('/edudata/like', { edu_id: id, type: 1, action: 1 }, before)),
  }
}
