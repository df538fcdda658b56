import type { CourseCommentsApi } from '@/api/course/comments'
import { paged, type Routes } from '../../call'
import { courseOf } from '../catalog'
import { courseComment, courseComments, listAnswers } from '../comments'

/** A lesson's comments are those of its course. */
const subject = (edu_id: string) => courseOf(Number(edu_id))?.edu_id ?? Number(edu_id)

export const courseCommentsRoutes: Routes<CourseCommentsApi> = {
  '/edudata/comment': ({ edu_id, ...page }, { user }) => {
    const { list, total } = paged(courseComments.list(subject(edu_id)), page)
    return { total, list: list.map((comment) => courseComment(comment, user?.uid)) }
  },
  '/edudata/reply': ({ comment_id, ...page }, { user }) => paged(listAnswers(Number(comment_id), user?.uid), page),
  '/edudata/commentlike': ({ comment_id }, { me }) => {
    courseComments.like(comment_id, me().uid)
    return {}
  },
  '/edudata/commentdel': ({ comment_id }, { me }) => {
    courseComments.remove(comment_id, me().uid)
    return {}
  },
  '/edudata/commentpublish': ({ content = '', edu_id, level, parent_id }, { me }) => {
    courseComments.add(me().uid, subject(edu_id), content, level === '2' ? courseComments.find(parent_id) : undefined)
    return {}
  },
}
