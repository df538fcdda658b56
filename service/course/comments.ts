import type { CommentReply, CourseComment } from '@/api/course/comments'
import { users } from '../account/users'
import { likes } from '../app/marks'
import { Refusal } from '../call'
import { content, day, now, when, type Moment } from '../content'
import { table } from '../data'
import { pictureAddress } from '../pictures/address'

// What people say about courses and readings.

interface StoredComment {
  id: number
  /** What a comment is on. */
  edu_id?: number
  /** The comment that an answer stands under. */
  thread?: number
  uid: number
  /** Of those who have no account here. */
  nick_name?: string
  /** Whom an answer answers. */
  parent_nick_name?: string
  content: string
  create_time: number
  like_num: number
}
type Seed = Omit<StoredComment, 'create_time'> & Moment & { reply?: Seed[] }

const opinions = [
  '听了两遍，第二遍才明白为什么要先看支出。',
  '例子都是身边的事，很好懂。',
  '第三节的表格太有用了，已经打印出来贴在冰箱上。',
  '原来我一直买贵了，谢谢老师。',
  '建议配合练习一起做，光听容易忘。',
  '地铁上刚好一节，通勤时间没有白费。',
  '讲得不快不慢，我妈妈也能听懂。',
  '结尾那句话记下来了：先活下来，再谈收益。',
]
/** A course that everybody has something to say about. */
function* crowd(edu_id: number, count: number): Iterable<Seed> {
  const all = users.all()
  for (let i = 0; i < count; i++)
    yield {
      id: 100_000 + i,
      edu_id,
      uid: all[(i * 7) % all.length]!.uid,
      content: opinions[(i * 3) % opinions.length]!,
      like_num: i % 13,
      ago: day + i * 5000,
    }
}

const comments = table<StoredComment>('comments', () =>
  [...content<Seed[]>('comments'), ...crowd(148, 1000)].flatMap(({ reply = [], ...comment }) =>
    [comment, ...reply.map((answer) => ({ ...answer, thread: comment.id }))].map(({ ago, ...rest }): [number, StoredComment] => [
      rest.id,
      { ...rest, create_time: when({ ago }) },
    ]),
  ),
)
const commentsOn = comments.by('edu_id')
const answersTo = comments.by('thread')

export const countComments = (edu_id: number): number => commentsOn(edu_id).length

function remark(
  { id, uid, nick_name = '', parent_nick_name = '', content, create_time, like_num }: StoredComment,
  viewer: number,
): CommentReply {
  const { nick_name: name = nick_name, head_img = pictureAddress(uid, { kind: 'avatar' }) } = users.get(uid) ?? {}
  const like_status = !!likes.get([viewer, 3, id])
  return { id, uid, nick_name: name, parent_nick_name, head_img, content, create_time, like_num, like_status }
}
const newestFirst = (a: StoredComment, b: StoredComment) => b.create_time - a.create_time || b.id - a.id

export const listAnswers = (id: number, viewer = 0): CommentReply[] =>
  answersTo(id)
    .sort(newestFirst)
    .map((answer) => remark(answer, viewer))
/** A page of the comments, without their answers yet. */
export const listComments = (edu_id: number): StoredComment[] => commentsOn(edu_id).sort(newestFirst)
export function courseComment(comment: StoredComment, viewer = 0): CourseComment {
  const { parent_nick_name: _, ...rest } = remark(comment, viewer)
  const reply = listAnswers(comment.id, viewer)
  return { ...rest, total: reply.length, reply }
}

export function findComment(id: string | number): StoredComment {
  const comment = comments.get(Number(id))
  if (!comment) throw new Refusal('评论已删除')
  return comment
}

/** `answered` is the comment or answer that is answered; without one it is a new comment. */
export function addComment(uid: number, edu_id: number, content: string, answered?: StoredComment): void {
  if (!content.trim()) throw new Refusal('内容不能为空!')
  const id = comments.newId()
  const common = { id, uid, content, create_time: now(), like_num: 0 }
  if (!answered) return comments.put(id, { ...common, edu_id })
  const parent_nick_name = users.get(answered.uid)?.nick_name ?? answered.nick_name
  comments.put(id, { ...common, thread: answered.thread ?? answered.id, parent_nick_name })
}

/** Takes its answers along. */
export function deleteComment(id: string, uid: number): void {
  const comment = findComment(id)
  if (comment.uid !== uid) throw new Refusal('只能删除自己的评论')
  for (const answer of answersTo(comment.id)) comments.remove(answer.id)
  comments.remove(comment.id)
}

export function countLike(comment: StoredComment, change: 1 | -1): void {
  comments.put(comment.id, { ...comment, like_num: comment.like_num + change })
}
