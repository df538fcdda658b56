import { users } from '../account/users'
import { commentsAbout, type CommentSeed } from '../app/comments'
import { LikeType } from '../app/marks'
import { content, day } from '../content'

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
function* crowd(on: number, count: number): Iterable<CommentSeed> {
  const all = users.all()
  for (let i = 0; i < count; i++) {
    const { uid } = all[(i * 7) % all.length]!
    yield { id: 100_000 + i, on, uid, content: opinions[(i * 3) % opinions.length]!, like_num: i % 13, ago: day + i * 5000 }
  }
}

type Seed = CommentSeed & { edu_id: number; reply: CommentSeed[] }
export const courseComments = commentsAbout('courseComments', LikeType.courseComment, () => [
  ...content<Seed[]>('comments').flatMap(({ edu_id: on, reply, ...comment }) => [
    { ...comment, on },
    ...reply.map((answer) => ({ ...answer, thread: comment.id })),
  ]),
  ...crowd(148, 1000),
])
