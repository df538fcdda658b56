import type { Message, NotifyRecord } from '@/api/messages'
import { FindType, NotifyType } from '@/common/codes'
import { users } from '../account/users'
import { content, day, now } from '../content'
import { table } from '../data'
import { items, type StoredItem } from '../find/items'

/** What a message tells. One that is dated ahead waits until then. */
export type Told = Partial<Omit<Message, 'id' | 'type' | 'uid' | 'nick_name' | 'head_img'>> & { son_type?: number }
interface StoredMessage extends Told {
  id: number
  type: NotifyType
  /** Whom it is for, and who caused it. */
  uid: number
  from?: number
  title: string
  crt_time: number
  state: number
}

const kindNames = { [FindType.article]: '文章', [FindType.post]: '帖子', [FindType.question]: '问题', [FindType.answer]: '回答' }
export const kindName = ({ type }: Pick<StoredItem, 'type'>): string => kindNames[type]

const hour = 3600
type Seed = Told & Pick<StoredMessage, 'type' | 'title'> & { from?: number; son_type?: number; ago: number; state?: 0 | 1 }
/** What the first sample user has been told, of every type. */
function samples(): Seed[] {
  const own = content<{ fid: number; uid: number }[]>('asks').find(({ uid }) => uid === 60001)!.fid
  const likes = Array.from({ length: 25 }, (_, i) => ({
    ...{ type: NotifyType.like, title: '赞同了你的文章', from: 60002 + i, fid: 1001 },
    ...({ ago: (5 + i * 7) * hour, state: i < 2 ? 0 : 1 } as const),
  }))
  return [
    ...likes,
    { type: NotifyType.comment, title: '评论了你的文章：“先存再花”，抄到手机壁纸上了', from: 60006, fid: 1001, ago: 2 * hour, state: 0 },
    { type: NotifyType.fans, title: '通过你的邀请码注册，成为了你的粉丝', from: 60006, ago: 9 * day },
    { type: NotifyType.fans, title: '关注了你', from: 60013, ago: 3 * day },
    { type: NotifyType.answer, title: '回答了你的问题', from: 60007, fid: own, ago: 2 * day },
    { type: NotifyType.invite, title: '邀请你回答问题', from: 60014, fid: 3025, ago: 3 * day },
    {
      type: NotifyType.mention,
      title: '在帖子中提到了你',
      from: 60005,
      fid: 2066,
      content: '<p>谢谢 @米粒在存钱 的表格，照着做真的清楚了。</p>',
      ago: 4 * day,
    },
    { type: NotifyType.station, title: '你的文章已通过审核，大家可以看到了', fid: 1001, content: '审核通过', ago: 6 * day },
    { type: NotifyType.system, title: '欢迎来到Korvani', content: '从每天五分钟晨读开始吧。', ago: 9 * day },
  ]
}

const messages = table<StoredMessage>('messages', () => {
  const many = Array.from({ length: 1000 }, (_, i) => ({
    ...{ uid: 60060, type: NotifyType.like, title: '赞同了你的帖子', from: 60001 + (i % 59), fid: 2003, ago: (i + 1) * hour },
  }))
  const welcome = users
    .all()
    .filter(({ uid }) => uid !== 60001 && uid !== 60051)
    .map(({ uid }) => ({ uid, type: NotifyType.system, title: '欢迎来到Korvani', content: '从每天五分钟晨读开始吧。', ago: 9 * day }))
  const first = samples().map((sample) => ({ ...sample, uid: 60001 }))
  return [...first, ...welcome, ...many].map(({ ago, ...message }: Seed & { uid: number }, id) => [
    id + 1,
    { state: 1, ...message, id: id + 1, crt_time: now() - ago },
  ])
})
const messagesByUser = messages.by('uid')
const messagesOf = (uid: number) => messagesByUser(uid).filter(({ crt_time }) => crt_time <= now())
const newestFirst = (a: StoredMessage, b: StoredMessage) => b.crt_time - a.crt_time || b.id - a.id

/** Tells somebody what another has done; nobody hears of his own doings. Who takes it back and does it again is told of once. */
export function notify(uid: number, type: NotifyType, from: number, title: string, about: Told = {}): void {
  if (uid === from || !users.get(uid)?.mobile) return
  const isSame = (old: StoredMessage) => old.type === type && old.from === from && old.title === title && old.fid === about.fid
  for (const old of from ? messagesByUser(uid).filter(isSame) : []) messages.remove(old.id)
  const id = messages.newId()
  messages.put(id, { crt_time: now(), state: 0, ...about, id, uid, type, from, title })
}

/** The newest message of each type. */
export function latestMessages(uid: number): NotifyRecord[] {
  const latest = new Map<NotifyType, StoredMessage>()
  const unread = new Set<NotifyType>()
  for (const message of messagesOf(uid).sort(newestFirst)) {
    if (!latest.has(message.type)) latest.set(message.type, message)
    if (!message.state) unread.add(message.type)
  }
  return [...latest.values()].map(({ type, title, crt_time, from }) => {
    const nick_name = users.get(from ?? 0)?.nick_name ?? ''
    return { type, title, crt_time, nick_name, state: unread.has(type) ? 0 : 1 }
  })
}

export const listMessages = (uid: number, type: number, son_type?: number): StoredMessage[] =>
  messagesOf(uid)
    .filter((message) => message.type === type && (!son_type || message.son_type === son_type))
    .sort(newestFirst)

/** Without `type` all of them. */
export function readMessages(uid: number, type?: number): void {
  for (const message of messagesOf(uid))
    if (!message.state && (!type || message.type === type)) messages.put(message.id, { ...message, state: 1 })
}

/** With who has caused it, and what it is about. */
export function message({ from = 0, ...told }: StoredMessage): Message {
  const { nick_name = '', head_img = '' } = users.get(from) ?? {}
  const item = items.get(told.fid ?? 0)
  const about = item && {
    ...{ faxian_type: item.type, faxian_title: item.title || item.content_words, faxian_content_words: item.content_words },
    ...{ publish_time: item.publish_time, askNum: item.answer_num ?? 0 },
  }
  return { ...told, ...about, uid: from || undefined, nick_name, head_img }
}
