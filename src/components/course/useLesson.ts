import { reactive, toValue, type MaybeRefOrGetter } from 'vue'
import type { LessonContent } from '@/api/course/lessons'
import { ask } from '@/common/ajax'
import { isLogin } from '@/common/user'
import { openPage } from '@/platform/page-stack'
import { $showTips } from '@/platform/toast'
import { useOnce } from '@/composables/useOnce'

export interface LessonCounts {
  comment_num: number
  collection_num: number
  like_num: number
  is_collection: boolean
  like_status: boolean
}

interface LessonOptions {
  /** The channel that a collected course is filed under. */
  channel_id?: MaybeRefOrGetter<number | string | undefined>
  /** Guests aren't asked to sign in; the service refuses them. */
  guests?: boolean
}

/** The counts of a lesson page and what its footer does. `edu_id` is the lesson's, or that of its course. */
export function useLesson(edu_id: MaybeRefOrGetter<number>, { channel_id, guests }: LessonOptions = {}) {
  const con = reactive<LessonCounts>({ comment_num: 0, collection_num: 0, like_num: 0, is_collection: false, like_status: false })
  const fill = ({ comment_num, collection_num, like_num, collection_status, like_status }: LessonContent) =>
    Object.assign(con, { comment_num, collection_num, like_num, is_collection: collection_status, like_status })

  /** One tap, one request; when it fails, nothing changes. */
  const act = (run: (id: number) => Promise<void>) =>
    useOnce(async () => {
      if (guests || isLogin()) await run(toValue(edu_id))
    }).start
  return {
    con,
    fill,
    comment: act(async (id) => {
      await openPage('/pages/index/comment/comment', { eduid: id })
      // Meanwhile the player may have taken the page on to the next reading.
      con.comment_num = (await ask('/edudata/content', { edu_id: toValue(edu_id) })).comment_num
    }),
    collect: act(async (id) => {
      await ask('/users/collection', { id, type: 1, channel_id: toValue(channel_id) })
      con.is_collection = !con.is_collection
      con.collection_num = Math.max(0, con.collection_num + (con.is_collection ? 1 : -1)) // it may not have come yet
      $showTips(con.is_collection ? '收藏成功' : '取消收藏', 1000)
    }),
    like: act(async (id) => {
      await ask('/edudata/like', { edu_id: id, type: 1, action: 1 })
      con.like_status = !con.like_status
      con.like_num += con.like_status ? 1 : -1
    }),
  }
}
