import type { Call, PagedList, PageFields } from '../types'

interface Remark {
  id: number
  uid: number
  nick_name: string
  head_img: string
  content: string
  create_time: number
  like_num: number
  like_status: boolean
  /** Verified. */
  attestation?: boolean
  /** Teaches the course. */
  is_author?: boolean
}

/** An answer to a comment, or to another answer under it. */
export interface CommentReply extends Remark {
  parent_nick_name: string
  parent_is_author?: boolean
}

/** What a user has written on a course; `total` counts the replies. */
export interface CourseComment extends Remark {
  total: number
  reply?: CommentReply[]
}

export interface CourseCommentsApi {
  '/edudata/comment': Call<{ edu_id: number | string } & PageFields, PagedList<CourseComment>>
  '/edudata/reply': Call<{ comment_id: number } & PageFields, PagedList<CommentReply>>
  /** Likes a comment or an answer, or takes the like back. */
  '/edudata/commentlike': Call<{ comment_id: number }>
  '/edudata/commentdel': Call<{ comment_id: number }>
  /** An answer (`level` 2) names the comment that it stands under and, as `parent_id`, what it answers; a comment names neither. */
  '/edudata/commentpublish': Call<{ content: string; level: 1 | 2; edu_id: number | string; comment_id: number; parent_id: number }>
}
