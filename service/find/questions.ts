import type { Answerer } from '@/api/find/questions'
import { NotifyType } from '@/common/codes'
import { users } from '../account/users'
import { Refusal } from '../call'
import { now } from '../content'
import { table } from '../data'
import { notify } from '../messages/messages'
import { profiles } from '../people/profiles'
import { authorsUnder } from './feeds'
import { answersTo, findItem, isPublic, itemOf, liveItem } from './items'

/** Who has been invited to which question. */
const invitations = table<{ time: number }, [fid: number, uid: number]>('invitations')

/** By what readers think of them, or the newest first. */
export const listAnswers = (question: number, byTime: boolean, viewer?: number) =>
  answersTo(question)
    .filter(isPublic)
    .sort((a, b) => (byTime ? 0 : (b.like_num ?? 0) - (a.like_num ?? 0)) || b.publish_time - a.publish_time)
    .map((answer) => findItem(answer, viewer))

/** Who has written most about these topics stands first, then who has most fans. */
export function suggestAnswerers(fid: string, tags: number[], viewer?: number): Answerer[] {
  const question = itemOf(fid)
  const without = new Set([viewer, question.uid, ...answersTo(question.fid).map(({ uid }) => uid)])
  const authors = new Map(tags.flatMap((tag) => [...authorsUnder(tag)]).map(({ id, rank }) => [id, rank]))
  const written = new Map<number, number>()
  for (const uid of authors.values()) written.set(uid, (written.get(uid) ?? 0) + 1)
  return profiles
    .all()
    .filter(({ uid }) => !without.has(uid) && users.get(uid)?.mobile) // who has left has none
    .sort((a, b) => (written.get(b.uid) ?? 0) - (written.get(a.uid) ?? 0) || b.fansnum - a.fansnum)
    .map(({ uid, post }) => {
      const { nick_name, head_img = '' } = users.get(uid)!
      return { uid, nick_name, head_img, post, yaoqing_state: !!invitations.get([question.fid, uid]) }
    })
}

export function invite(fid: string, uid: number, from: number): void {
  const question = liveItem(fid, from)
  if (!users.get(uid)) throw new Refusal('用户不存在')
  if (uid === question.uid) throw new Refusal('不能邀请提问者本人')
  if (!invitations.get([question.fid, uid])) notify(uid, NotifyType.invite, from, '邀请你回答问题', { fid: question.fid })
  invitations.put([question.fid, uid], { time: now() })
}
