import { ref, watch } from 'vue'
import type { FindComment } from '@/api/find/comments'
import { ask } from '@/common/ajax'
import { InfoType, PointsTask, ReportType } from '@/common/codes'
import { setMark } from '@/common/marks'
import { earn } from '@/common/points'
import { useComments, type CommentSource, type Thread } from '@/components/comment/useComments'
import { usePagedList } from '@/composables/usePagedList'
import { openPage } from '@/platform/page-stack'
import { lastChange } from './lastChange'

/** A comment of the community as all lists of comments take it. */
const toThread = ({ isGood, reply = [], ...comment }: FindComment): Thread => ({
  ...comment,
  like_status: isGood,
  reply: reply.map(toThread),
})

/** How the service is asked about the comments on a community item. */
const findSource = (fid: number | string): Omit<CommentSource, 'changed'> => ({
  isCommunity: true,
  report: ReportType.comment,
  like: ({ id, like_status }) =>
    setMark(like_status ? '/faxian/cancelcommentaction' : '/faxian/commentlike', { comment_id: id }, like_status),
  remove: ({ id }) => ask('/faxian/commentdel', { comment_id: id }),
  openThread: ({ id }) => openPage('/pages/find/my/commentDetails/commentDetails', { id, fid }),
  publish: (content, thread, target) => {
    const place = { level: thread ? 2 : 1, comment_id: thread?.id ?? 0, parent_id: target?.id ?? 0 } as const
    return ask('/faxian/comment', { page: 1, page_number: 10, content, fid, ...place })
  },
})

/** The comments on a community item, page by page, with what can be done with them. */
export function useFindComments(fid: number | string, kind: keyof typeof InfoType) {
  const feed = usePagedList<'/Faxiandata/comment', Thread>(
    '/Faxiandata/comment',
    { fid, ...(kind !== 'post' && { parent_id: 0 }) },
    { map: toThread },
  )
  async function refresh(): Promise<void> {
    await feed.refresh()
    if (feed.reply) lastChange.value = { fid: Number(fid), comment_num: feed.reply.show_total }
  }
  const comments = useComments({
    ...findSource(fid),
    emptyText: kind === 'post' ? '内容不能为空!' : '内容不能为空',
    changed: (_, written = '') => {
      void refresh()
      if (written.length >= 10) void earn(PointsTask.comment, fid, InfoType[kind])
    },
  })
  return { feed, comments, refresh }
}

/** A comment with all answers to it, page by page. Without `comment` it is gone, or not there yet. */
export function useFindThread(id: number | string, fid: number | string) {
  const feed = usePagedList<'/faxiandata/commentdetails', Thread>('/faxiandata/commentdetails', { comment_id: id }, { map: toThread })
  const comment = ref<Thread>()
  watch(
    () => feed.reply,
    (reply) => (comment.value = reply?.details && toThread(reply.details)),
  )
  return { feed, comment, comments: useComments({ ...findSource(fid), changed: feed.refresh }) }
}
