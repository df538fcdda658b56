import type { Component } from 'vue'
import IconAnswer from '~icons/mingcute/chat-4-fill'
import IconComment from '~icons/mingcute/chat-3-fill'
import IconEarnings from '~icons/mingcute/wallet-4-fill'
import IconFans from '~icons/mingcute/user-heart-fill'
import IconInvite from '~icons/mingcute/invite-fill'
import IconLike from '~icons/mingcute/thumb-up-2-fill'
import IconMention from '~icons/mingcute/at-fill'
import IconStation from '~icons/mingcute/announcement-fill'
import IconSystem from '~icons/mingcute/notification-fill'
import type { Message } from '@/api/messages'
import { FindType, GoodsType, NotifyType } from '@/common/codes'
import { formatTime, getFormatTime, getYMD2, regtoyuan } from '@/common/filters'
import { itemPage } from '@/components/find/find'
import type { QueryValues } from '@/platform/page-stack'

// How messages are shown is said here alone: a new kind needs its line in `kinds` and in `rows`.

interface Kind {
  /** What the centre calls it, and the page that it leads to. */
  name: string
  icon: Component
  page: string
  /** What the list of its page is called; without one there is nothing to mark as read. */
  list?: string
  /** In the centre, its text has nobody's name before it. */
  isNameless?: boolean
}
const folder = '/pages/my/newadvices'
export const kinds: Record<NotifyType, Kind> = {
  [NotifyType.earnings]: { name: '收益通知', icon: IconEarnings, page: `${folder}/earningsnotification` },
  [NotifyType.fans]: { name: '粉丝消息', icon: IconFans, page: `${folder}/fansmessage`, isNameless: true },
  [NotifyType.station]: { name: '站务通知', icon: IconStation, page: `${folder}/stationNotice`, list: '通知列表', isNameless: true },
  [NotifyType.like]: { name: '赞同', icon: IconLike, page: `${folder}/agreeWith`, list: '赞同列表' },
  [NotifyType.invite]: { name: '邀请回答', icon: IconInvite, page: `${folder}/inviteAnswers`, list: '邀请列表' },
  [NotifyType.comment]: { name: '评论', icon: IconComment, page: '/pages/find/my/comment/comment' },
  [NotifyType.system]: { name: '系统通知', icon: IconSystem, page: `${folder}/systemNotices` },
  [NotifyType.answer]: { name: '回答了问题', icon: IconAnswer, page: `${folder}/answer`, list: '回答列表' },
  [NotifyType.mention]: { name: '提到我的', icon: IconMention, page: `${folder}/mention`, list: '@列表' },
}

type Target = [path: string, query: QueryValues]
/** What a message says in the list of its kind. */
export interface Row {
  /** Whose homepage the picture opens. */
  uid?: number
  /** Of a person, who may have none; without it stands the picture of the kind. */
  image?: string
  name: string
  note?: string
  text?: string
  /** A text with markup. */
  html?: string
  foot?: string
  time?: string
  isNew?: boolean
  /** What a tap opens. */
  target?: Target
  /** Can be answered from here. */
  question?: QueryValues
}
const person = ({ uid, nick_name = '', head_img = '' }: Partial<Message>) => ({ uid, name: nick_name, image: head_img })

function toItem(type = 0, id?: number): Target | undefined {
  const page = itemPage(type as FindType)
  if (page) return [`/${page}`, { id }]
}
const toSubject = ({ faxian_type, id, fid }: Message): Target | undefined =>
  faxian_type === 5 ? ['/pages/find/listDetails/answerDetail/answerDetail', { id, fid }] : toItem(faxian_type, fid)

const places: Partial<Record<number, string>> = {
  [FindType.article]: '在文章中@了你',
  [FindType.post]: '在帖子中@了你',
  [FindType.question]: '在问题中@了你',
  [FindType.answer]: '在回答中@了你',
}

/** The kinds whose page is a `NotifyList`; the others have pages of their own. */
export type ListedType = Exclude<NotifyType, typeof NotifyType.earnings | typeof NotifyType.comment>
export const rows: Record<ListedType, (message: Message) => Row> = {
  [NotifyType.fans]: (message) => ({
    ...person(message),
    note: message.title,
    time: getYMD2(message.crt_time),
    target: ['/pages/find/homepage/homepage', { id: message.uid }],
  }),
  [NotifyType.station]: (message) => ({
    name: message.title,
    html: message.content ? message.faxian_title : '',
    foot: formatTime(message.crt_time),
    isNew: !message.state,
    target: toSubject(message),
  }),
  [NotifyType.like]: (message) => ({
    ...person(message),
    note: message.title,
    html: message.faxian_content_words,
    foot: formatTime(message.publish_time),
    time: getYMD2(message.crt_time),
    target: toSubject(message),
  }),
  [NotifyType.invite]: ({ askNum, publish_time = 0, faxian_title: title, fid: id, ...message }) => ({
    ...person(message),
    note: message.title,
    text: title,
    foot: [askNum ? `${askNum}回答 · ` : '', getFormatTime(publish_time)].join(''),
    time: formatTime(message.crt_time),
    target: toItem(FindType.question, id),
    question: { title, id },
  }),
  [NotifyType.system]: ({ title, content, crt_time }) => ({ name: title, note: String(content ?? ''), time: formatTime(crt_time) }),
  [NotifyType.answer]: (message) => ({
    ...person(message),
    note: '回答了问题',
    text: message.faxian_title,
    time: getYMD2(message.crt_time),
    isNew: !message.state,
    target: toItem(FindType.question, message.fid),
  }),
  [NotifyType.mention]: ({ content, faxian_type = 0, fid, crt_time, ...message }) => {
    const about = { note: places[faxian_type], time: getYMD2(crt_time), target: toItem(faxian_type, fid) }
    if (typeof content !== 'object') return { ...person(message), ...about, html: content }
    const { account_id: uid, nickname: nick_name, usericon: head_img } = content
    return { ...person({ uid, nick_name, head_img }), ...about }
  },
}

const goods: Partial<Record<number, string>> = {
  [GoodsType.course]: '课程',
  [GoodsType.membership]: '会员',
  [GoodsType.listeningBook]: '听书',
}
const states: Partial<Record<number, string>> = { 1: '订单已结算', 2: '订单付款', 3: '提现成功', 4: '提现失败' }
/** What is told of an order that brought a commission, or of a withdrawal. */
export function earningLines({ goods_name, goods_type = 0 as GoodsType, order_sn, order_state = 0, ...sums }: Message): string[] {
  const { money, yongjin, tixian_time } = sums
  const yuan = (fen?: number) => (fen === undefined ? '--' : `${regtoyuan(fen)}元`)
  const label = goods[goods_type]
  const state = states[order_state] ?? ''
  const common = [goods_name && `商品：${goods_name}`, order_sn && `订单编号：${order_sn}`].filter((line) => !!line) as string[]
  return label
    ? [...common, `订单类型：${label}`, `订单状态：${state}`, `获得普通佣金：${yuan(yongjin)}`]
    : [...common, `提现金额： ${yuan(money)}`, `提现时间： ${tixian_time ? formatTime(tixian_time) : '--'}`, `状态：${state}`]
}
