import type { CommentReply, CourseComment, CourseCommentsApi } from '@/api/course/comments'
import { paged, type Routes } from '../../call'
import { content, type Moment, when } from '../../content'
import { pictureAddress } from '../../pictures/address'

type Seed<Remark> = Omit<Remark, 'create_time' | 'head_img' | 'like_status' | 'total' | 'reply'> & Moment

const comments = content<(Seed<CourseComment> & { edu_id: number; reply: Seed<CommentReply>[] })[]>('comments')

const remark = <Remark extends { uid: number } & Moment>({ ago, ...rest }: Remark) => ({
  ...rest,
  create_time: when({ ago }),
  head_img: pictureAddress(rest.uid, { kind: 'avatar' }),
  like_status: false,
})

export const courseCommentsRoutes: Routes<CourseCommentsApi> = {
  '/edudata/comment': ({ edu_id, ...page }) => {
    const { list, total } = paged(
      comments.filter((comment) => comment.edu_id === Number(edu_id)),
      page,
    )
    return { total, list: list.map(({ reply, ...comment }) => ({ ...remark(comment), total: reply.length, reply: reply.map(remark) })) }
  },
}
