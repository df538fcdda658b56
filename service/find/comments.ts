import type { FindComment } from '@/api/find/comments'
import { users } from '../account/users'
import { commentsAbout, type CommentSeed } from '../app/comments'
import { LikeType } from '../app/marks'
import { content } from '../content'
import { profiles } from '../people/profiles'
import { itemOf, writtenBy } from './items'
import { sampleComments } from './samplePosts'

type Seed = Omit<CommentSeed, 'on'> & { fid: number; level: 1 | 2; comment_id: number; parent_id: number }

const talk = content<Seed[]>('talk')
const authors = new Map(talk.map(({ id, uid }) => [id, uid]))
export const findComments = commentsAbout('findComments', LikeType.itemComment, () => [
  ...talk.map(({ fid, level, comment_id, parent_id, ...comment }) => {
    const parent_uid = authors.get(parent_id)
    const parent_nick_name = users.get(parent_uid ?? 0)?.nick_name
    return level === 1 ? { ...comment, on: fid } : { ...comment, thread: comment_id, parent_uid, parent_nick_name }
  }),
  ...sampleComments(),
])

type Stored = ReturnType<typeof findComments.find>
/** A comment or an answer; `author` has written the item. */
export function remark(comment: Stored, author: number, viewer?: number): FindComment {
  const { isLiked, ...rest } = findComments.remark(comment, viewer)
  const is_author = comment.uid === author
  const parent_is_author = !!comment.parent_uid && comment.parent_uid === author
  const attestation = !!profiles.get(comment.uid)?.attestation
  return { ...rest, attestation, is_author, parent_is_author, isGood: isLiked, total: 0, reply: [] }
}
/** With its two newest answers: the list counts the others. */
export function findComment(comment: Stored, author: number, viewer?: number): FindComment {
  const answers = findComments.answers(comment.id)
  const reply = answers.slice(0, 2).map((answer) => remark(answer, author, viewer))
  return { ...remark(comment, author, viewer), total: answers.length, reply }
}

/** What others have said about the items of this user that the viewer sees; the newest first. */
export const commentsFor = (uid: number, viewer?: number) =>
  writtenBy(uid, viewer)
    .flatMap(({ fid }) => findComments.list(fid).filter((comment) => comment.uid !== uid))
    .sort((a, b) => b.create_time - a.create_time)

/** The comment that this one stands under, or itself, with what it is about. */
export function threadOf(id: string) {
  const found = findComments.find(id)
  const comment = found.thread ? findComments.find(found.thread) : found
  return { comment, item: itemOf(comment.on!) }
}
