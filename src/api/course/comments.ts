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
}

export interface CommentReply extends Remark {
  parent_nick_name: string
}

/** What a user has written on a course; `total` counts the replies. */
export interface CourseComment extends Remark {
  total: number
  reply: CommentReply[]
}

export interface CourseCommentsApi {
  '/edudata/comment': Call<{ edu_id: number | string } & PageFields, PagedList<CourseComment>>
}
