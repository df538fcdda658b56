import type { CourseCommentsApi } from '@/api/course/comments'
import { likes, toggle } from '../../app/marks'
import { paged, type Routes } from '../../call'
import { courseOf } from '../catalog'
import { addComment, countLike, courseComment, deleteComment, findComment, listAnswers, listComments } from '../comments'

/** A lesson's comments are those of its course. */
const subject = (edu_id: string) => courseOf(Number(edu_id))?.edu_id ?? Number(edu_id)

export const courseCommentsRoutes: Routes<CourseCommentsApi> = {
  '/edudata/comment': ({ edu_id, ...page }, { user }) => {
    const { list, total } = paged(listComments(subject(edu_id)), page)
    return { total, list: list.map((comment) => courseComment(comment, user?.uid)) }
  },
  '/edudata/reply': ({ comment_id, ...page }, { user }) => paged(listAnswers(Number(comment_id), user?.uid), page),
  '/edudata/commentlike': ({ comment_id }, { me }) => {
    const comment = findComment(comment_id)
    countLike(comment, toggle(likes, me().uid, 3, comment.id) ? 1 : -1)
    return {}
  },
  '/edudata/commentdel': ({ comment_id }, { me }) => {
    deleteComment(comment_id, me().uid)
    return {}
  },
  '/edudata/commentpublish': ({ content = '', edu_id, level, parent_id }, { me }) => {
    addComment(me().uid, subject(edu_id), content, level === '2' ? findComment(parent_id) : undefined)
    return {}
  },
}
