import { ask } from '@/common/ajax'
import { ReportType } from '@/common/codes'
import { setMark } from '@/common/marks'
import { usePagedList } from '@/composables/usePagedList'
import { onShow, openPage } from '@/platform/page-stack'
import { useComments, type CommentSource, type Thread } from './useComments'

/** How the service is asked about the comments on a course. */
export const courseSource = (edu_id: number | string): Omit<CommentSource, 'changed'> => ({
  report: ReportType.courseComment,
  like: ({ id, like_status }) =>
    setMark('/edudata/commentlike', { comment_id: id }, like_status, async () => {
      const { list = [] } = await ask('/edudata/comment', { edu_id, page: 1, page_number: 100 }) // none is told alone
      const found = list.flatMap((comment) => [comment, ...(comment.reply ?? [])]).find((remark) => remark.id === id)
      return found && !!found.like_status
    }),
  remove: ({ id }) => ask('/edudata/commentdel', { comment_id: id }),
  openThread: ({ reply: _, ...comment }) =>
    openPage('/pages/index/commentDetails/commentDetails', { item: JSON.stringify(comment), eduId: edu_id }),
  publish: (content, thread, target) =>
    ask('/edudata/commentpublish', { content, level: thread ? 2 : 1, edu_id, comment_id: thread?.id ?? 0, parent_id: target?.id ?? 0 }),
})

/** The first comments on a club video; `recount` brings their number up to date. */
export function useVideoComments(edu_id: number, recount: () => unknown) {
  const feed = usePagedList<'/edudata/comment', Thread>('/edudata/comment', { edu_id }, { single: true })
  const changed = () => Promise.all([feed.refresh(), recount()])
  return { feed, comments: useComments({ ...courseSource(edu_id), isCommunity: true, isExcerpt: true, changed }) }
}

/** All comments on a course or lesson, page by page, with what can be done with them. */
export function useCourseComments(edu_id: number | string, share?: CommentSource['share']) {
  const feed = usePagedList<'/edudata/comment', Thread>('/edudata/comment', { edu_id })
  onShow(() => void feed.refresh()) // the page of a comment may have changed it
  return { feed, comments: useComments({ ...courseSource(edu_id), share, changed: feed.refresh }) }
}
