import { users } from '../account/users'
import { isSentAgain, Refusal } from '../call'
import { now, when, type Moment } from '../content'
import { table } from '../data'
import { pictureAddress } from '../pictures/address'
import { likes, toggle } from './marks'

interface StoredComment {
  id: number
  /** What a comment is on; an answer has its comment instead. */
  on?: number
  thread?: number
  uid: number
  /** Of those who have no account here. */
  nick_name?: string
  /** What an answer answers, and whom. */
  parent_id?: number
  parent_uid?: number
  parent_nick_name?: string
  content: string
  create_time: number
  like_num: number
}
export type CommentSeed = Omit<StoredComment, 'create_time'> & Moment

const newestFirst = (a: StoredComment, b: StoredComment) => b.create_time - a.create_time || b.id - a.id

/** What people say about things of one kind. `kind` tells their likes from others. */
export function commentsAbout(name: string, kind: number, seed: () => Iterable<CommentSeed>) {
  const comments = table<StoredComment>(name, () =>
    [...seed()].map(({ ago, ...comment }): [number, StoredComment] => [comment.id, { ...comment, create_time: when({ ago }) }]),
  )
  const on = comments.by('on')
  const under = comments.by('thread')
  const toUser = comments.by('parent_uid')
  const ofUser = comments.by('uid')

  function find(id: string | number): StoredComment {
    const comment = comments.get(Number(id))
    if (!comment) throw new Refusal('评论已删除')
    return comment
  }
  return {
    find,
    has: (id: string): boolean => !!comments.get(Number(id)),
    /** The newest first, without their answers. */
    list: (id: number): StoredComment[] => on(id).sort(newestFirst),
    answers: (id: number): StoredComment[] => under(id).sort(newestFirst),
    /** What others have answered this user. */
    received: (uid: number): StoredComment[] =>
      toUser(uid)
        .filter((answer) => answer.uid !== uid)
        .sort(newestFirst),
    count: (id: number): number => on(id).length,

    /** `answered` is the comment or answer that is answered; without one it is a new comment. False when it was only sent again. */
    add(uid: number, about: number, content: string, answered?: StoredComment): boolean {
      if (!content.trim()) throw new Refusal('内容不能为空!')
      const thread = answered && (answered.thread ?? answered.id)
      const place = answered ? { thread, parent_id: answered.id, parent_uid: answered.uid } : { on: about }
      const [last] = ofUser(uid, 1)
      if (isSentAgain({ content, ...place }, last, last?.create_time)) return false
      const id = comments.newId()
      const parent_nick_name = answered && (users.get(answered.uid)?.nick_name ?? answered.nick_name)
      comments.put(id, { id, uid, content, ...place, parent_nick_name, create_time: now(), like_num: 0 })
      return true
    },
    /** Only its author may. A comment takes its answers along; gives how many are gone. */
    remove(id: string, uid: number): number {
      const comment = find(id)
      if (comment.uid !== uid) throw new Refusal('只能删除自己的评论')
      const gone = [comment, ...under(comment.id)]
      for (const each of gone) comments.remove(each.id)
      return gone.length
    },
    /** Turns a like round; `wanted` says how it is to stand then. */
    like(id: string, uid: number, wanted?: boolean): void {
      const comment = find(id)
      if (wanted === !!likes.get([uid, kind, comment.id])) return
      const isLiked = toggle(likes, uid, kind, comment.id)
      comments.put(comment.id, { ...comment, like_num: comment.like_num + (isLiked ? 1 : -1) })
    },
    /** A comment as both kinds of lists show it. */
    remark(comment: StoredComment, viewer = 0) {
      const { id, uid, parent_uid = 0, content, create_time, like_num } = comment
      const { nick_name = comment.nick_name ?? '', head_img = pictureAddress(uid, { kind: 'avatar' }) } = users.get(uid) ?? {}
      const parent_nick_name = users.get(parent_uid)?.nick_name ?? comment.parent_nick_name ?? ''
      const remark = { id, uid, nick_name, parent_nick_name, head_img, content, create_time, like_num }
      return { ...remark, isLiked: !!likes.get([viewer, kind, id]) }
    },
  }
}
