import type { CommentReply, CourseComment, CourseCommentsApi } from '@/api/course/comments'
import { paged, type Routes } from '../../call'
import { profiles } from '../../people/profiles'
import { courseOf, findReading, findTeacher, readingItem } from '../catalog'
import { courseComments } from '../comments'

/** A lesson's comments are those of its course. */
const subject = (edu_id: string | number) => courseOf(Number(edu_id))?.edu_id ?? Number(edu_id)

type Stored = ReturnType<typeof courseComments.find>
/** A comment or an answer; `about` is the course or reading. The first ones know only the name of whom they answer. */
function remark(comment: Stored, about = 0, viewer?: number): CommentReply {
  const author = findTeacher(courseOf(about)?.teacher_id ?? 0)
  const reading = findReading(about)
  const { isLiked: like_status, create_time, ...rest } = courseComments.remark(comment, viewer)
  return {
    ...rest,
    create_time: Math.max(create_time, reading ? readingItem(reading).create_time : 0), // a reading's day moves on, and what was said with it
    like_status,
    attestation: !!(findTeacher(comment.uid) ?? profiles.get(comment.uid))?.attestation,
    is_author: comment.uid === author?.uid,
    parent_is_author: !!author && comment.parent_nick_name === author.nick_name,
  }
}
const listAnswers = (comment: Stored, viewer?: number): CommentReply[] =>
  courseComments.answers(comment.id).map((answer) => remark(answer, comment.on, viewer))
function thread(comment: Stored, viewer?: number): CourseComment {
  const reply = listAnswers(comment, viewer)
  return { ...remark(comment, comment.on, viewer), total: reply.length, reply }
}

export const courseCommentsRoutes: Routes<CourseCommentsApi> = {
  '/edudata/comment': ({ edu_id, ...page }, { user }) => {
    const { list, total } = paged(courseComments.list(subject(edu_id)), page)
    return { total, list: list.map((comment) => thread(comment, user?.uid)) }
  },
  '/edudata/reply': ({ comment_id, ...page }, { user }) => paged(listAnswers(courseComments.find(comment_id), user?.uid), page),
  '/edudata/commentlike': ({ comment_id }, { me }) => {
    courseComments.like(comment_id, me().uid)
    return {}
  },
  '/edudata/commentdel': ({ comment_id }, { me }) => {
    if (courseComments.has(comment_id)) courseComments.remove(comment_id, me().uid)
    return {}
  },
  '/edudata/commentpublish': ({ content = '', edu_id, level, parent_id }, { me }) => {
    courseComments.add(me().uid, subject(edu_id), content, level === '2' ? courseComments.find(parent_id) : undefined)
    return {}
  },
}
