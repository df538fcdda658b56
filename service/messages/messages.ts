import type { NotifyRecord } from '@/api/messages'
import { NotifyType } from '@/common/codes'
import { day, now } from '../content'
import { table } from '../data'
import { users } from '../account/users'

interface Message extends NotifyRecord {
  id: number
  /** Whom it is for. */
  uid: number
}

const hour = 3600
const samples: [type: NotifyType, title: string, ago: number, state: 0 | 1][] = [
  [NotifyType.comment, '评论了你的帖子：“记账第三个月，终于知道钱去哪了，谢谢分享”', 2 * hour, 0],
  [NotifyType.like, '赞同了你的回答', 5 * hour, 0],
  [NotifyType.earnings, '你推荐的好友购买了课程，佣金已记入待结算收益', 9 * hour, 1],
  [NotifyType.fans, '有新朋友通过你的邀请码注册，成为了你的粉丝', day, 1],
  [NotifyType.answer, '每月结余两千，先还房贷还是先定投？', 2 * day, 1],
  [NotifyType.invite, '邀请你回答：第一次买基金，应该先看什么？', 3 * day, 1],
  [NotifyType.mention, '在帖子中提到了你', 4 * day, 1],
  [NotifyType.station, '你的帖子已通过审核，大家可以看到了', 6 * day, 1],
  [NotifyType.system, '欢迎来到Korvani，从每天五分钟晨读开始吧', 9 * day, 1],
]
const fromTheApp: NotifyType[] = [NotifyType.earnings, NotifyType.station, NotifyType.system]

const messages = table<Message>('messages', () => {
  const all = users.all()
  return all
    .flatMap(({ uid }, u) =>
      samples.map(([type, title, ago, state], i) => ({
        uid,
        type,
        title,
        state,
        crt_time: now() - ago,
        nick_name: fromTheApp.includes(type) ? '' : all[(u + i + 1) % all.length]!.nick_name,
      })),
    )
    .map((message, id) => [id, { id, ...message }])
})

const messagesOf = messages.by('uid')

/** The newest message of each type. */
export function latestMessages(uid: number): NotifyRecord[] {
  const mine = messagesOf(uid).sort((a, b) => b.crt_time - a.crt_time)
  return mine.filter((message, i) => i === mine.findIndex(({ type }) => type === message.type))
}
