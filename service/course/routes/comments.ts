import type { CommentReply, CourseComment, CourseCommentsApi } from '@/api/course/comments'
import { paged, type Routes } from '../../call'
import { profiles } from '../../find/items'
import { courseOf, findTeacher } from '../catalog'
import { courseComments } from '../comments'

/** A lesson's comments are those of its course. */
const subject = (edu_id: string | number) => courseOf(Number(edu_id))?.edu_id ?? Number(edu_id)

type Stored = ReturnType<typeof courseComments.find>
const teacherOf = ({ on }: Stored) => findTeacher(courseOf(on ?? 0)?.teacher_id ?? 0)
/** A comment or an answer; `author` teaches the course. The first ones know only the name of whom they answer. */
function remark(comment: Stored, author?: ReturnType<typeof teacherOf>, viewer?: number): CommentReply {
  const { isLiked: like_status, ...rest } = courseComments.remark(comment, viewer)
  return {
    ...rest,
    like_status,
    attestation: !!(findTeacher(comment.uid) ?? profiles.get(comment.uid))?.attestation,
    is_author: comment.uid === author?.uid,
    parent_is_author: !!author && comment.parent_nick_name === author.nick_name,
  }
}
function listAnswers(comment: Stored, viewer?: number): CommentReply[] {
  const author = teacherOf(comment)
  return courseComments.answers(comment.id).map((answer) => remark(answer, author, viewer))
}
function thread(comment: Stored, viewer?: number): CourseComment {
  const reply = listAnswers(comment, viewer)
  return { ...remark(comment, teacherOf(comment), viewer), total: reply.length, reply }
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
